/*
 * Holds each language in languages against English, text by text, and fails with the keys that
 * differ. textsOf loads a language and flattens its entries, React elements included, to plain
 * strings; differencesOf then compares a pair by what WRITING says of that language. The first
 * test wants no difference outside the listed exceptions. The second wants those exceptions still
 * to be needed, so a translation that is brought into line must lose its entry in differs.
 */
import { Children, isValidElement, type ReactNode } from 'react';
import type { Entry, Language, Table } from '@/i18n/table';
import { languages } from '.';

/**
 * What is the same in every language: figures, names, the mark that closes a text, the spaces around it. Whether the words
 * are right, only a reader can say.
 */

interface Writing {
  /** Its letters; digits are 0 to 9. */
  letters: string;
  /** Characters without a width that it needs. */
  hidden?: string;
  /** A closing mark that it leaves out. */
  without?: string;
  /** Words that English has too. */
  shared?: string;
  /** Names that it has its own words for. */
  translated?: string;
  /** Keys that are right as they are, and why. */
  differs?: Record<string, string>;
}

/**
 * The reason that several languages give for mine_kovra. The tests never print a reason; it is
 * there for whoever edits the list.
 */
const IN_ROW = "stands in the coin's own row, where a longer one covers the amount";

/**
 * Needs an entry for each code in languages but en, or the first test throws. letters is pasted
 * into the character class of a regular expression, so ranges and Unicode properties work in it.
 * shared is split at spaces and has to be in lower case; translated is split too, but must match a
 * name's own capitals, and can't hold a name with a space in it. A key in differs is left out of
 * the first test altogether, not just for the difference that its reason tells of, and an empty
 * reason would not exempt it.
 */
const WRITING: Record<string, Writing> = {
  // Spanish
  es: {
    letters: 'a-záéíóúüñ',
    shared: 'app blog cashback chat ferry h logo min no pool pools series swap swaps total video videos',
    differs: {
      'Internal server error': 'said as a sentence',
      artuvo_date_unknown: 'said in words',
      landing_za_one_click: 'calmer than English',
      landing_za_support_title: 'calmer than English',
    },
  },
  // Persian, without the Arabic ي and ك
  fa: {
    letters: 'ءآأؤئابپتثجچحخدذرزژسشصضطظعغفقکگلمنوهیۀ\u064b-\u0655',
    hidden: '\u200c',
    shared: 'an bank desktop linh trustpilot',
    differs: {
      'Internal server error': 'said as a sentence',
      artuvo_date_unknown: 'said in words',
      landing_za_one_click: 'calmer than English',
      landing_za_support_title: 'calmer than English',
      lucky_trade_trade_more2: 'the hashtag is Persian',
      lucky_trade_trade_more3: 'the hashtag is Persian',
      lucky_trade_trade_more4: 'the hashtag is Persian',
      mine_kovra: "stands in the coin's own row, where a longer one covers the amount",
    },
  },
  // French
  fr: {
    letters: 'a-zàâæçéèêëîïôœùûüÿ',
    shared:
      'action agents album articles blog bronze cashback code commission date description discussions document ferry film forum h invitation launchpad logo max maximum menu message min minimum minute minutes mission missions notifications ok options page pages points pool pools questions swap swaps total transaction type version',
    differs: {
      'Internal server error': 'said as a sentence',
      artuvo_date_unknown: 'said in words',
      file_too_large: '"Mo" for "MB"',
      landing_za_one_click: 'calmer than English',
      landing_za_support_title: 'calmer than English',
      lucky_trade_trade_more1: 'the hashtag stands inside the sentence',
      mine_kovra: IN_ROW,
    },
  },
  // Hausa
  ha: {
    letters: 'a-zɓɗƙƴ',
    shared:
      'account active agents album app banking blog card cards cashback chart chat code coin coins comments distributor distributors email gift internet invoice invoices key launchpad level like likes link logo menu merchant network offline ok online pool pools profile rate scan studio system token trailer transaction transfer username version voucher wallet wallets website',
    differs: {
      artuvo_date_unknown: 'said in words',
      cash_deposit_submission_instruction: 'the mark on the receipt is Hausa',
      cash_deposit_verification_instruction: 'the mark on the receipt is Hausa',
      lucky_trade_good_luck_next_time13: 'the hashtag is Hausa',
      lucky_trade_good_luck_next_time2: 'the hashtag is Hausa',
      lucky_trade_trade_more1: 'the hashtag is Hausa',
      lucky_trade_trade_more2: 'the hashtag is Hausa',
      lucky_trade_trade_more3: 'the hashtag is Hausa',
      lucky_trade_trade_more4: 'the hashtag is Hausa',
      mine_kovra: IN_ROW,
    },
  },
  // Indonesian
  id: {
    letters: 'a-zé',
    shared:
      'album bank banking blog bonus cashback chat deposit distributor email film filter forum internet launchpad level limit logo menu merchant minimum offline ok online pool status total trailer transfer video voucher',
    differs: {
      'Internal server error': 'said as a sentence',
      artuvo_date_unknown: 'said in words',
      cash_deposit_submission_instruction: '"(TIDAK DAPAT DITARIK)" is Indonesian',
      cash_deposit_verification_instruction: '"(TIDAK DAPAT DITARIK)" is Indonesian',
      lucky_trade_good_luck_next_time13: 'the hashtag is Indonesian',
      lucky_trade_good_luck_next_time2: 'the hashtag is Indonesian',
      lucky_trade_trade_more1: 'the hashtag is Indonesian',
      lucky_trade_trade_more2: 'the hashtag is Indonesian',
      lucky_trade_trade_more3: 'the hashtag is Indonesian',
      lucky_trade_trade_more4: 'the hashtag is Indonesian',
      mine_kovra: IN_ROW,
      trade_fiat_wallet_when_receive_explain: 'the wallet is named without Vantorix',
    },
  },
  // Italian
  it: {
    letters: 'a-zàèéìîòóù',
    shared:
      'account album bitcoin blog card cashback chat email film forum gift h home in launchpad link logo menu min no offline ok online pool trailer video voucher wallet',
    differs: {
      'Internal server error': 'said as a sentence',
      artuvo_date_unknown: 'said in words',
      cash_deposit_submission_instruction: '"IRREVERSIBILE" for "IRREVERSIBLE"',
      cash_deposit_verification_instruction: '"IRREVERSIBILE" for "IRREVERSIBLE"',
      landing_za_one_click: 'calmer than English',
      landing_za_support_title: 'calmer than English',
    },
  },
  // Japanese
  ja: {
    letters: '\\p{Script=Han}\\p{Script=Hiragana}\\p{Script=Katakana}ー',
    shared: 'desktop id linh ok sms trustpilot',
    differs: {
      artuvo_date_unknown: 'said in words',
      authenticator_off_text: 'a figure for "two minutes"',
      ekyc_face_by_hand: 'figures for "three photos in three seconds"',
      home_fact_fast: 'a figure for "half an hour"',
      landing_za_chat_button: '"24 hours, 365 days" for "24/7"',
      landing_za_support_title: '"24 hours, 365 days" for "24/7"',
      lending_repay_note: 'a figure for "two minutes"',
      mine_kovra: IN_ROW,
      month_year_format: 'a pattern for dates',
      sell_in_may: 'the month is a figure',
      spin_about_6_text: '"24 hours, 365 days" for "24/7"',
      stop_distributors_program: 'the month is a figure',
    },
  },
  // Khmer, with digits of its own
  km: {
    letters: '\\p{Script=Khmer}',
    hidden: '\u200b',
    shared: 'an bitcoin desktop linh liquidity maker memo tag taker trustpilot',
    translated: 'Pellucor',
    differs: { artuvo_date_unknown: 'said in words' },
  },
  // Lao, without its own digits
  lo: {
    letters: 'ກ-ໍໜ-ໟ',
    hidden: '\u200b',
    shared: 'an authenticator bitcoin linh liquidity maker memo sms tag taker trustpilot',
    differs: {
      artuvo_date_unknown: 'said in words',
      lucky_trade_trade_more1: 'the hashtag closes the sentence',
    },
  },
  // Portuguese
  pt: {
    letters: 'a-záàâãçéêíóôõúü',
    shared:
      'app banking blog bronze cashback chat h internet link menu min offline ok online pool pools status total trailer',
    differs: {
      'Internal server error': 'said as a sentence',
      artuvo_date_unknown: 'said in words',
      cash_deposit_submission_instruction: '"IRREVERSÍVEL" for "IRREVERSIBLE"',
      cash_deposit_verification_instruction: '"IRREVERSÍVEL" for "IRREVERSIBLE"',
      mine_kovra: IN_ROW,
    },
  },
  // Russian
  ru: {
    letters: 'а-яё',
    shared: 'bank desktop linh memo tag trustpilot',
    translated: 'Pellucor',
    differs: {
      artuvo_date_unknown: 'said in words',
      file_too_large: '"МБ" for "MB"',
      landing_za_one_click: 'calmer than English',
      landing_za_support_title: 'calmer than English',
      mine_kovra: IN_ROW,
    },
  },
  // Swedish
  sv: {
    letters: 'a-zåäöé',
    shared:
      'album bank bonus film filter forum h information launchpad max min offline ok online order pool press silver start status text total trailer version video',
    differs: {
      artuvo_date_unknown: 'said in words',
      cash_deposit_submission_instruction: '"(OREVERSIBEL)" is Swedish',
      cash_deposit_verification_instruction: '"(OREVERSIBEL)" is Swedish',
      landing_za_one_click: 'calmer than English',
      landing_za_support_title: 'calmer than English',
    },
  },
  // Thai, without its own digits
  th: {
    letters: 'ก-ฺเ-๎',
    without: '.',
    shared:
      'authenticator bank bitcoin desktop impermanent linh liquidity loss maker memo rs sms tag taker trustpilot wholesale',
    differs: {
      artuvo_date_unknown: 'said in words',
      landing_za_one_click: 'calmer than English',
      landing_za_support_title: 'calmer than English',
    },
  },
  // Turkish
  tr: {
    letters: 'a-zçğıİöşüâîû',
    shared: 'blog coin film forum logo video',
    differs: {
      artuvo_date_unknown: 'said in words',
      cash_deposit_submission_instruction: 'the mark on the receipt is Turkish',
      cash_deposit_verification_instruction: 'the mark on the receipt is Turkish',
      landing_za_one_click: 'calmer than English',
      landing_za_support_title: 'calmer than English',
      lucky_trade_good_luck_next_time13: 'the hashtag is Turkish',
      lucky_trade_good_luck_next_time2: 'the hashtag is Turkish',
      lucky_trade_trade_more1: 'the hashtag is Turkish',
      lucky_trade_trade_more2: 'the hashtag is Turkish',
      lucky_trade_trade_more3: 'the hashtag is Turkish',
      lucky_trade_trade_more4: 'the hashtag is Turkish',
    },
  },
  // Vietnamese
  vi: {
    letters: 'a-zàáảãạăằắẳẵặâầấẩẫậđèéẻẽẹêềếểễệìíỉĩịòóỏõọôồốổỗộơờớởỡợùúủũụưừứửữựỳýỷỹỵ',
    shared: 'album app bitcoin blog chat coin email launchpad logo menu ok pool spin swap to trailer video voucher win',
    differs: {
      'Internal server error': 'said as a sentence',
      artuvo_date_unknown: 'said in words',
      artuvo_faq_15_answer: '"100 triệu" for 100,000,000',
      artuvo_news_ferry_title: 'the figure is said in words',
      artuvo_qelta_total: '"100 triệu" for 100,000,000',
      coin_wallet_instruction_description: '"100 nghìn" for 100,000',
      contact_support_slogan: 'a figure for "day and night"',
      investment_contest_banner_program_describe: 'the prize is in dong',
      investment_contest_banner_program_get_more: 'the prize is in dong',
      landing_za_one_click: 'calmer than English',
      landing_za_support_title: 'calmer than English',
      month_year_format: 'a pattern for dates',
      room_challenge_expire_at: 'a figure for "zero"',
      room_challenge_your_rank: 'English ends with the figure',
      stop_distributors_program: 'the month is a figure',
    },
  },
  // Simplified Chinese
  'zh-CN': {
    letters: '\\p{Script=Han}',
    shared: 'bank cookie desktop linh liquidity memo tag trustpilot',
    translated: 'Alipay QR WeChat',
    differs: {
      artuvo_date_unknown: 'said in words',
      man_hold_id_video_instruction: 'ends with the code itself',
      month_year_format: 'a pattern for dates',
      request_unblock_balance_message: 'ends with what is to be written',
      sell_and_buy_coin_freely_verified_phone: 'two spaces set the link apart',
      settings_lost_touch_id_disable_touch_id_message: 'ends with what is to be written',
      settings_lost_touch_id_disable_touch_id_message_skip_hold_id: 'ends with what is to be written',
      stop_distributors_program: 'the month is a figure',
      trade_btc_will_be_withdrawn_to_with_destination_tag: 'ends with the tag itself',
    },
  },
  // Traditional Chinese
  'zh-TW': {
    letters: '\\p{Script=Han}',
    shared: 'app bank cookie desktop linh liquidity memo tag trustpilot',
    translated: 'Alipay WeChat',
    differs: {
      artuvo_date_unknown: 'said in words',
      man_hold_id_video_instruction: 'ends with the code itself',
      month_year_format: 'a pattern for dates',
      request_unblock_balance_message: 'ends with what is to be written',
      sell_and_buy_coin_freely_verified_phone: 'two spaces set the link apart',
      settings_lost_touch_id_disable_touch_id_message: 'ends with what is to be written',
      settings_lost_touch_id_disable_touch_id_message_skip_hold_id: 'ends with what is to be written',
      stop_distributors_program: 'the month is a figure',
      trade_btc_will_be_withdrawn_to_with_destination_tag: 'ends with the tag itself',
    },
  },
};

/** What stands in texts as it is, whatever the language. */
const NAMES = `
  Vantorix Pay, Vantorix, Artuvo, Kovra, Pellucor, Solvira, Ostavel, Fendara, Mirvalo, Kine Exchange,
  Delta Exchange, Simplex, MetaMask, Access Bank, Stanbic, Techcombank, Alipay, WeChat, Pago Móvil, Pago móvil, M-PESA,
  Aadhaar, Visa, Mastercard, Google Play, App Store, Google, Apple, Facebook, Telegram, Android, iPhone, iPad, Touch ID,
  Face ID, IRREVERSIBLE
`;
/** Coins, currencies and abbreviations; not the words in capitals that languages have their own for. */
const CODE =
  '(?!(?:BOTH|FAQ|FOR|FRIENDS|GIFTS|GITFS|ID|LUCKY|NEW|OK|SMS|SPIN|TO|US|WHEEL|WIN)s?(?![\\p{Script=Latin}\\d]))[A-Z][A-Z\\d]{1,7}(?!\\p{Lu})';
/**
 * Alternatives are tried from left to right, so a longer name must come before the one it starts
 * with: Vantorix Pay before Vantorix, Google Play before Google. CODE comes last and takes 2 to 8
 * characters. USDT counts as a code although US is excluded, because an excluded word must end
 * there; IRREVERSIBLE has 12 letters, too many for CODE, so it is listed by name. The lookbehind
 * keeps a match from starting inside a Latin word.
 */
const names = new RegExp(`(?<![\\p{Script=Latin}\\d])(?:${NAMES.trim().split(/,\s+/).join('|')}|${CODE})`, 'gu');

/** Values that a text is given, buttons that it names, and addresses. */
const notWords = /\{\w+\}|‹\w+›|[\w.%+-]*(?:@|:\/\/|\.(?=[a-z]))[\w./-]*/gu;

/** The people behind the films and albums. */
const PEOPLE = /^projects\.\w+\.(studio|director|band|producer|composer|lead)$/;

/** The marks that close a text, each with its forms in other scripts. */
const CLOSING = ['.。។', '!！', '?？؟', ':：៖', '…'];

/**
 * Sorted and without duplicates, so two texts that hold the same things in another order, or one
 * of them twice, give equal strings that can be compared directly.
 */
const listed = (found: Iterable<string>) => [...new Set(found)].sort().join(' ') || 'none';

/** Many languages write "1 minute" for "a minute". Khmer has digits of its own. */
function figuresOf(text: string) {
  // Values and addresses go first, so that a digit inside a link doesn't count. Khmer digits start
  // at U+17E0: U+17E5 minus that is 5.
  const latin = text.replace(notWords, ' ').replace(/[០-៩]/g, digit => String(digit.charCodeAt(0) - 0x17e0));
  return listed((latin.match(/\d+/g) ?? []).filter(figure => Number(figure) !== 1));
}

/**
 * Gives the closing mark in its Latin form. The mark in without counts as none, and differencesOf
 * passes it for the English text too, so a Thai sentence without a full stop agrees with an
 * English one that has it.
 */
function closingOf(text: string, without?: string) {
  // Quotes, brackets and spaces behind the mark are cut first, so a sentence that ends in a full
  // stop and a bracket still shows its full stop. If no text is left, the word "nothing" matches
  // no entry of CLOSING and the result is "none".
  const last = text.replace(/["'”’»」』)）\s]+$/, '').at(-1) ?? 'nothing';
  // The first character of an entry speaks for all its forms: 。 is found in the first entry and
  // becomes a plain full stop, equal to the English one. A mark from another script therefore goes
  // behind the first character, never before it.
  const mark = CLOSING.find(forms => forms.includes(last))?.[0];
  return mark && mark !== without ? mark : 'none';
}

const spacesOf = (text: string) =>
  [/^\s/.test(text) && 'before', /\s$/.test(text) && 'after'].filter(Boolean).join(' and ') || 'none';

/**
 * A generator, so that the caller decides how much is checked: the first test collects all
 * differences of a text, the second asks for one and stops there. If nothing is yielded, the text
 * passes.
 */
function* differencesOf(
  text: string,
  english: string,
  { letters, hidden = '', without, shared = '', translated = '' }: Writing,
) {
  // All three are called with the same two arguments, but closingOf alone uses the second.
  const same = { figures: figuresOf, 'closing mark': closingOf, 'space around the text': spacesOf };
  for (const [what, of] of Object.entries(same)) {
    const [here, there] = [of(text, without), of(english, without)];
    if (here !== there) yield `${what}: ${here}, in English ${there}`;
  }

  // An empty translated splits into one empty string, which equals no name, so all names are then
  // kept.
  const kept = (english.replace(notWords, ' ').match(names) ?? []).filter(
    name => !translated.split(' ').includes(name),
  );
  // Looks for the exact spelling anywhere in the text, even inside a longer word, so languages
  // that add endings or write without spaces can pass. How often a name occurs isn't compared.
  const missing = kept.filter(name => !text.includes(name));
  if (missing.length) yield `missing: ${listed(missing)}`;

  const common = shared.split(' ');
  // Each piece is replaced by a space, not by nothing, or the words on either side of it would run
  // together and be judged as one.
  const own = text
    .replace(notWords, ' ')
    .replace(names, ' ')
    .replace(/[a-z]+/gi, word => (common.includes(word.toLowerCase()) ? ' ' : word));
  // An equal text is fine if names, figures and shared words are all it has: "OK" passes in
  // French, where ok is shared, while "Log out" leaves letters over and is reported.
  if (text === english && /\p{L}/u.test(own)) yield 'the same as in English';

  // The i flag covers capitals, so lower case is enough in letters. Turkish lists both İ and ı,
  // because case folding pairs neither of them with a plain i.
  const isOwn = new RegExp(`^[${letters}\\d]+$`, 'iu');
  // English has foreign names too, such as Cần Thơ.
  const isForeignName = (word: string) => /\P{ASCII}/u.test(word) && english.includes(word);
  // Marks and digits are part of the run, so an accent typed as a character of its own is judged
  // with its word. One wrong character reports the whole word: a Latin "a" inside a Russian word
  // shows up here, though it looks the same.
  const foreign = (own.match(/[\p{L}\p{M}\p{Nd}]+/gu) ?? []).filter(word => !isOwn.test(word) && !isForeignName(word));
  if (foreign.length) yield `foreign letters or digits: ${listed(foreign)}`;

  // Line breaks don't count, since wordsIn can put several in a row between the parts of a text.
  if (/[^\S\n]{2}/.test(text)) yield 'two spaces in a row';
  const unseen = (text.match(/\p{Cf}/gu) ?? []).filter(one => !hidden.includes(one));
  // Given as hexadecimal codes, because the characters themselves would be invisible in the
  // message: a soft hyphen reads "ad".
  if (unseen.length) yield `hidden characters: ${listed(unseen.map(one => one.charCodeAt(0).toString(16)))}`;
}

interface Props {
  children?: ReactNode;
  /** The button that is named. */
  of?: string;
  /** The parts of a document. */
  sections?: string[][];
}

/** The words alone, with a named button as ‹key›. A piece without a look of its own is an item, a paragraph or the whole. */
function wordsIn(node: ReactNode): string {
  // Text, numbers and lists come this way. Children.toArray flattens nested lists and drops null
  // and booleans, so a part that isn't shown adds nothing.
  if (!isValidElement<Props>(node))
    return Children.toArray(node)
      .map(one => (isValidElement(one) ? wordsIn(one) : one))
      .join('');
  // Elements are read, not rendered, so what a component adds by itself never appears. React keeps
  // key out of the props, so a key doesn't count as a look.
  const { children, of: button, sections, ...look } = node.props;
  if (button) return `‹${button}›`;
  if (sections) return sections.flat().join('\n');
  // A VText with bold has a prop left over and stays inside its sentence; a plain VText, Ul or Li
  // closes with a line break. After the last Li of a list in a plain VText there are thus three
  // breaks, which say cuts off.
  return Object.keys(look).length ? wordsIn(children) : `${wordsIn(children)}\n`;
}

/**
 * Answers any parameter with its own name in braces: company gives {company}, a form that notWords
 * cuts out again. String is needed because a symbol put straight into a template string throws.
 */
const params = new Proxy({}, { get: (_, name) => `{${String(name)}}` });
const say = (entry: Entry) => wordsIn(typeof entry === 'function' ? entry(params) : entry).replace(/\n+$/, '');

/**
 * Without a loader the result is an empty table, so a code that languages doesn't have can be
 * passed in.
 */
async function textsOf(load?: () => Promise<Language>): Promise<Record<string, string>> {
  const { first, later } = (await load?.()) ?? { first: {}, later: {} };
  const areas = await Promise.all(Object.values(later).map(area => area()));
  // The areas are laid over first, so a key that stands in two tables takes its text from the
  // later one. The new object in front keeps the loaded tables unchanged.
  const table: Table = Object.assign({}, first, ...areas);
  return Object.fromEntries(Object.entries(table).map(([key, entry]) => [key, say(entry)]));
}

test.each(Object.keys(languages).filter(code => code !== 'en'))(
  'texts in "%s" have the figures, names and marks of the English ones, and letters of their own',
  async code => {
    const writing = WRITING[code];
    if (!writing) throw new Error(`Which letters does "${code}" have? Add them to WRITING.`);
    const [english, texts] = await Promise.all([textsOf(languages.en), textsOf(languages[code])]);
    // Goes by the English keys; a key that the translation alone has isn't looked at.
    const found = Object.entries(english)
      .filter(([key]) => !PEOPLE.test(key) && !writing.differs?.[key])
      .map(([key, text]) => [key, [...differencesOf(texts[key] ?? '', text, writing)]] as const);
    // Comparing with an empty object, rather than counting, makes a failure print each key with
    // its differences.
    expect(Object.fromEntries(found.filter(([, differences]) => differences.length))).toEqual({});
  },
);

// An exception that is no longer needed would hide the next mistake in its text, so it fails here.
test('what differs on purpose still does', async () => {
  const english = await textsOf(languages.en);
  for (const [code, writing] of Object.entries(WRITING)) {
    const texts = languages[code] && (await textsOf(languages[code]));
    // done is true at the first step if there is no difference, which makes the key idle. A key
    // that was removed from both languages compares two empty texts and is idle too.
    const idle = Object.keys(writing.differs ?? {}).filter(
      key => texts && differencesOf(texts[key] ?? '', english[key] ?? '', writing).next().done,
    );
    // The code is compared along with the list so that a failure tells which language it belongs
    // to.
    expect([code, idle]).toEqual([code, []]);
  }
});
