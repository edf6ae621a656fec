/*
 * Chooses the title, description, keywords and picture of a landing page by the `mode` in its
 * payload. Modes with a row use that row's translation keys, some after looking for a text of the
 * country's own; the remaining ones are treated as markets, whose texts are found through
 * `marketKey`. The market and language come from `SERVER_ENV` at each call. Other heads spread
 * this object, and `pageHead` borrows its description where an entry has none.
 */
import { displayCurrencyName, hasP2pMarket } from '@/core/amounts';
import { SERVER_ENV } from '@/core/env/globals';
import type { HeadTexts, StateParams, Translate } from '@/core/location/records';
import { areaImage, searchText, splitKeywords } from './searchTexts';

interface Row {
  /** The page's own texts come first. */
  own?: boolean;
  /**
   * A translation key, not a finished text. `text` reads this field or `description` by name, so
   * renaming either must be done there too.
   */
  title: string;
  description: string;
}

/** Translation keys by mode. */
const rows: Record<string, Row> = {
  home: { own: true, title: 'cano_title_home', description: 'cano_desc_home' },
  forum: { own: true, title: 'cano_title_forum_all', description: 'cano_desc_forum_all' },
  news: { title: 'cano_title_forum_news', description: 'cano_desc_forum_news' },
  learn: { own: true, title: 'cano_title_forum_knowledge', description: 'cano_desc_forum_knowledge' },
  r: { own: true, title: 'cano_title_sublanding', description: 'cano_desc_sublanding' },
  calculator: { title: 'cano_title_converter_sublanding', description: 'cano_desc_converter_sublanding' },
  kovra: { title: 'cano_title_kovra_ref_link', description: 'cano_desc_kovra_ref_link' },
  invest: { title: 'cano_title_invest_landing', description: 'cano_desc_invest_landing' },
  swap: { own: true, title: 'cano_title_swap_landing', description: 'cano_desc_swap_landing' },
  pool: { title: 'cano_title_pool', description: 'cano_desc_pool' },
  'quick-buy-sell': { title: 'cano_title_root_quick_buy_sell', description: 'cano_desc_root_quick_buy_sell' },
  'fiat-agency': { title: 'fiat_agency_title', description: 'fiat_agency_description' },
  lending: { title: 'cano_title_root_lending', description: 'cano_desc_root_lending' },
  'fixed-lending': { title: 'cano_title_root_lending', description: 'cano_desc_root_lending' },
};

/** Keywords that stand in no table: for Vietnam, and for everybody else. */
const keywords: Record<string, [vn: string, others: string]> = {
  pool: ['Pool, thanh khoản, vantorix', 'pool, liquidity, vantorix'],
  lending: ['vay và cho vay, tiền mã hóa, vantorix', 'crypto lending, Vantorix'],
  invest: ['san giao dich altcoin, an toan, bao mat, vantorix', 'buy, sell, bitcoin, vantorix'],
};

/**
 * An empty string stands for an unknown market; keys built with it, such as `root..title`, match
 * nothing and lead to the fallbacks.
 */
const country = () => SERVER_ENV.current_country ?? '';

/**
 * Made on first use and then kept. It can outlive a change of language, because it is used for
 * English alone.
 */
let english: Intl.DisplayNames | undefined;

/** English has its own name for each country; the server knows them in the other languages. */
function countryName() {
  if (SERVER_ENV.locale !== 'en') return SERVER_ENV.country_names?.[country()];
  english ??= new Intl.DisplayNames('en', { type: 'region' });
  return english.of(country().toUpperCase());
}

/** Where the market's own texts stand: by gift card, for dollars, or for the whole market. */
function marketKey(type: string | undefined) {
  // Without a type the key is `root.vn` in Vietnam; a type that names no gift card gives `usd.vn`.
  if (!type) return `root.${country()}`;
  if (!type.includes('gift-card')) return `usd.${country()}`;
  // `buy-via-gift-card` becomes `gift-card` and so `giftCard.all`. `sell-via-abc-gift-card`
  // becomes `abc-gift-card`, then `giftCard.abc`. These keys hold no country, so the reader's
  // language does not rule them out.
  const method = type.replace(/^(buy|sell)-via-/, '');
  return method === 'gift-card' ? 'giftCard.all' : `giftCard.${method.replace(/-?gift-card-?/, '')}`;
}

const text =
  (field: 'title' | 'description') =>
  (translate: Translate, { mode, type, country: market }: StateParams) => {
    // Without a text, `pageHead` falls back to the title it was given and leaves the description
    // undefined.
    if (mode === 'earn') return undefined;
    const params = {
      country_currency: SERVER_ENV.country_currencies?.[String(market)] ?? '',
      // Browsers take long to find it, and few texts name the country.
      get country_name() {
        // Runs when `country_name` is read. Spreading `params` into another object would read it
        // every time and lose the saving.
        return countryName() ?? '';
      },
      currency: SERVER_ENV.current_currency?.toUpperCase(),
      coin: displayCurrencyName(hasP2pMarket(String(mode)) ? String(mode) : 'btc'),
    };
    const row = rows[String(mode)];
    // A country's own text here is finished wording and is returned untranslated: `swap.ng.title`
    // is already a sentence.
    if (row) return (row.own && searchText(`${mode}.${country()}.${field}`)) || translate(row[field], params);

    const key = marketKey(type as string | undefined);
    const fallback = field === 'title' ? 'cano_title_root_landing' : 'cano_desc_root_landing';
    const own = searchText(`${key}.${field}`);
    // Unlike the texts for rows, what is found here is itself a translation key:
    // `giftCard.all.title` holds `cano_title_gift_cards`.
    if (own) return translate(own);
    // A gift card without its own text gets none, rather than the general words about the market.
    return key.startsWith('giftCard') ? undefined : translate(fallback, params);
  };

/** What search engines are told about the front doors. */
export const landingHead: HeadTexts = {
  // In these two areas page 2 keeps its own canonical address; elsewhere `?page=2` is dropped and
  // the address is that of the first page.
  hasPages: ({ mode }) => mode === 'news' || mode === 'learn',
  seoTitle: text('title'),
  description: text('description'),
  image: ({ mode }) =>
    areaImage(String(mode)) ?? (SERVER_ENV.token_sale_enabled ? '/vantorix-cover-world.jpg' : '/vantorix-cover.jpg'),
  keywords: (_, { mode, type }) => {
    const area = String(mode);
    const fixed = keywords[area];
    // The pair is ordered Vietnam first, then everybody else.
    if (fixed) return splitKeywords(fixed[country() === 'vn' ? 0 : 1]);
    if (area === 'r') {
      const own = searchText(`r.${country()}.keywords`);
      return own ? splitKeywords(own) : ['Buy and Sell Bitcoin', 'bitcoin'];
    }
    // A country without its own line, or a reader in a foreign language, gets the English one:
    // `home.th.keywords` is missing, so `home.en.keywords` is used.
    if (['forum', 'home', 'swap', 'learn'].includes(area))
      return splitKeywords(searchText(`${area}.${country()}.keywords`) ?? searchText(`${area}.en.keywords`));
    const key = marketKey(type as string | undefined);
    const own = searchText(`${key}.keywords`);
    // A gift card without keywords ends with an empty list, since splitting an empty text leaves
    // nothing. Other keys, such as `usd.vn`, fall back to the general English keywords.
    return splitKeywords(own ?? (key.startsWith('giftCard') ? '' : searchText('root.en.keywords')));
  },
};
