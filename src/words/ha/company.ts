/*
 * Supplies the Hausa wording about the company itself: what it is, how a trade is protected, its
 * products and apps, the press, contact and partners, and the Bitcoin converter. Most entries are
 * finished strings; the functions only put a coin or currency name into a sentence and do no
 * conversion. A few keys are whole English sentences in quotes, and there the spelling, spaces and
 * full stops are part of the key, so only the Hausa on the right may be reworded. The account of
 * how a seller's coin is locked and released is told in several entries, which have to keep
 * agreeing with each other.
 */
import type { Translated, Values } from '@/i18n/table';
import type { company as english } from '../en/company';

/** Who we are, what we offer, and how to reach us. */
export const company: Translated<typeof english> = {
  // Who we are
  canoTitle: 'Mutane suna ciniki da mutane',
  // The coin name is used twice, first for the market and then for what is held during a trade:
  // "Bitcoin" gives "kasuwar Bitcoin ce" and later "Bitcoin ɗin mai sayarwa". The linking word
  // "ɗin" is written separately after the name, so the name goes in bare, without a Hausa ending.
  // The promise that the seller's coin stays locked until payment is confirmed also appears in
  // about_us_between_text and the escrow texts; if that rule changes, all of them change.
  vantorixDetail: ({ coin }: Values<'coin'>) =>
    `Vantorix kasuwar ${coin} ce tsakanin mutane: suna saye da sayarwa kai tsaye da juna, mu kuma muna riƙe da ${coin} ɗin mai sayarwa a kulle har sai an tabbatar da biyan kuɗin.`,
  vantorixGrowth:
    'Mun fara a 2014. Yau mutane suna ciniki a nan a Biyetinam, Nijeriya, Afirka ta Kudu, Indiya da sauran ƙasashe, kowa da kuɗin ƙasarsa.',
  about_contact: 'Za ku iya rubuto mana:',
  about_assistance: 'Idan kuna buƙatar taimako',
  about_law_enforcement: 'Ga ƴan sanda da kotuna',
  about_marketing: 'Ga ƴan jarida da abokan hulɗa',
  about_us_title: 'Kuɗinku, daga mutum zuwa mutum',
  about_us_text:
    'Vantorix kasuwa ce inda mutane suke saye da sayar da coins a tsakaninsu, da kuɗi da bankin da suka saba amfani da su.',
  about_us_between_title: 'Muna tsakanin mai saye da mai sayarwa',
  about_us_between_text:
    'Ana kulle coin ɗin mai sayarwa kafin mai saye ya biya. Yana zuwa wurin mai saye idan mai sayarwa ya tabbatar da biyan kuɗin. Idan an samu matsala, customer care suna duba shaidar ɓangarorin biyu su yanke hukunci.',
  our_story_in_number: 'Labarinmu a lambobi',
  years_in_business: 'Shekaru muna aiki',
  trading_volume: 'Ciniki zuwa yanzu',
  supported_countries: 'Ƙasashe',
  our_core_values: 'Abin da muka tsaya a kai',
  value_clear: 'A bayyane',
  value_clear_text: 'Kuna ganin farashi, cajinmu da abin da za ku samu kafin ku tabbatar.',
  value_fair: 'Adalci',
  value_fair_text: "Ƙa'idoji ɗaya ne ga kowa, kuma idan an yi ƙorafi ana jin ɓangarorin biyu.",
  value_careful: 'Kulawa',
  value_careful_text: 'Ku ne kuke tabbatar da kowace cirewa kafin ta fita daga wallet ɗinku.',
  value_near: 'Kusa da ku',
  value_near_text: 'Kuɗin ƙasarku, hanyoyin biya na wurinku, da app da yake aiki a ƙaramar waya.',
  about_us_fees_title: 'Yadda muke samun kuɗi',
  about_us_fees_text:
    'Muna cire caji kan wasu abubuwan da kuke yi a nan. Kuna ganin sa kafin ku tabbatar, kuma duk cajinmu yana shafi ɗaya.',
  about_us_fees_link: 'Duba duk caji',
  about_us_rules_title: "Ƙa'idojin da za ku iya karantawa",
  about_us_rules_text:
    'Abin da muka yi alkawari, abin da muke nema daga gare ku, abin da muke yi da bayananku, da yadda muke hana kuɗin sata shigowa.',
  cano_h1_careers: 'Ku yi aiki da mu',
  join_our_team: 'Ku shigo cikinmu',
  join_our_team_description:
    'Muna gina kasuwar da mutane suke amincewa da ita da kuɗinsu. Ku duba inda za ku iya taimakawa.',

  // How a trade is protected
  escrowedCanoTitle: 'Kariyar ciniki',
  escrow_intro: 'Yayin da mai saye yake biya, mu ne muke riƙe da coin ɗin, kuma ba ɓangaren da zai iya taɓa shi.',
  escrow_lock: 'Ana kulle coin ɗin',
  escrow_lock_text:
    'Muna fara kulle coin ɗin mai sayarwa, sannan mai saye yake ganin inda zai biya. Mai sayarwa ba zai iya kashe shi ko cire shi ba.',
  escrow_pay: 'Mai saye yana biyan mai sayarwa',
  escrow_pay_text:
    'Kuɗin suna tafiya kai tsaye daga wannan zuwa wancan, yadda tallan ya ce. Cinikin yana nuna account ɗin, daidai adadin da lokacin da ake da shi na biya.',
  escrow_release: 'Mai sayarwa yana miƙa coin ɗin',
  escrow_release_text:
    'Da zarar kuɗin sun shigo, mai sayarwa yana tabbatarwa, kuma coin ɗin yana shiga wallet ɗin mai saye.',
  escrow_trouble: 'Idan an samu matsala',
  escrow_unpaid: 'Mai saye bai biya ba',
  escrow_unpaid_text:
    'Ana soke cinikin idan lokacinsa ya ƙare, kuma coin ɗin yana komawa wurin mai sayarwa. Don haka idan ku ne kuke saye, ku ce kun biya a cinikin da zarar kun tura kuɗin.',
  escrow_unreleased: 'Mai sayarwa bai miƙa coin ɗin ba',
  escrow_unreleased_text:
    'Ku yi ƙorafi. Coin ɗin yana zama a kulle yayin da customer care suke duba shaidar ɓangarorin biyu su yanke hukunci.',
  escrow_limits: 'Abin da ba za mu iya karewa ba',
  escrow_limits_text:
    'Coin da aka miƙa ba za a iya dawo da shi ba. Don haka ku duba account ɗinku na banki kafin ku miƙa shi: screenshot ko saƙo ba shaida ba ne. Kuma idan an yi ƙorafi, abin da kuka yarda a chat na cinikin ne kawai ake dubawa, ba na wani wuri ba.',
  escrow_rules: "Karanta ƙa'idojin ciniki",

  // What we offer
  product_market_title: 'Saye da sayarwa',
  product_market_tagline: 'Daga mutane na gaske, da kuɗinku',
  // The currency names the adverts to be compared, so a short code fits best: "ZAR" gives "Ku
  // kwatanta talla a ZAR". The order told here is compare, pay, then receive the coin once the
  // seller has confirmed the payment. That is the same order as in escrow_pay_text and
  // escrow_release_text, and it should not be shortened to suggest that the coin arrives on
  // payment alone.
  product_market_text: ({ currency }: Values<'currency'>) =>
    `Ku kwatanta talla a ${currency}, ku biya yadda kuke so, ku samu coin ɗinku da zarar mai sayarwa ya tabbatar da biyan kuɗin.`,
  explore_now: 'Ku duba',
  explore_more: 'Duba ƙari',
  convert_everything_instantly: 'Ku mayar da coin ɗaya zuwa wani',
  swap_product_description: 'Kuna ganin farashi da caji kafin ku tabbatar.',
  liquidity: 'Pools',
  boost_your_passive_income: 'Ku samu kaso na cajin musaya',
  liquidity_product_description:
    'Ku saka coin a pool. Idan mutane suka ƙara yin musaya a ciki, ku ma za ku ƙara samu. Farashi zai iya motsawa ya sa ku yi asara.',
  borrow_and_lend_crypto_in_a_second: 'Ku ba da bashin coin, ko ku karɓi bashi da jinginarsa',
  lending_product_description:
    'Ku ba da bashin abin da kuke da shi ku samu kuɗin ruwa, ko ku yi amfani da shi a matsayin jinginar bashi.',
  wallet: 'Wallet',
  safely_store_your_crypto: 'Ku ajiye duk coins ɗinku a wuri ɗaya',
  wallet_product_description: 'Ku saka, ku cire, ku tura coin, ku kuma bi darajarsa.',

  // The apps
  vantorix_apps: 'Vantorix a wayarku',
  trade_anytime_anywhere: 'Ku yi ciniki a duk inda kuke',

  apps_scan: 'Ku yi scan ɗin wannan da wayarku',
  apps_google_play: 'Ku sauke a Google Play',
  apps_app_store: 'Ku sauke a App Store',
  apps_already_here: 'Kuna amfani da app ɗin tuni.',

  // The press
  canoTitleMedia: 'Abin da ƴan jarida suke rubutawa game da Vantorix',
  exchangesListedOn: 'Inda ake nuna farashinmu',
  press_none: 'Babu rubutu tukuna. Idan ƴan jarida sun rubuta game da mu, za ku iya karantawa a nan.',
  media_contact: 'Ga ƴan jarida',
  media_contact_text: 'Kuna da tambaya, ko kuna so ku yi magana da ɗaya daga cikinmu? Ku rubuto mana:',
  vantorix_in_the_news: 'Vantorix a labarai',
  vantorix_in_media: 'Abin da ƴan jarida suke rubutawa',
  vantorix_in_media_description: 'Ku karanta abin da wasu suke faɗa game da mu.',

  // Reaching us
  love_to_hear_from_you: 'Muna farin cikin jin ku.',
  contact_address: 'Adireshi',
  email: 'Email',
  contact_phone_number: 'Lambar waya',

  // Partners
  partners_intro: 'Kuna so ku yi aiki da mu? Ku gaya mana ko su wane ne ku da abin da kuke so a yi.',
  partners_name: 'Sunanku',
  partners_name_missing: 'Ku rubuta sunanku.',
  partners_company: 'Kamfani (ba dole ba)',
  partners_message: 'Abin da kuke so a yi',
  partners_message_missing: 'Ku gaya mana abin da ya shafa.',
  'Thanks for your message. We will contact you shortly for further discussion.':
    'Mun gode da saƙonku. Za mu tuntuɓe ku nan ba da daɗewa ba don ƙarin tattaunawa.',
  'Internal server error': 'An samu matsala a wurinmu',
  partner_program_title: 'Ku kawo mutane Vantorix',
  partner_program_text:
    "Kuna rubutu, ko koyarwa, ko kuna jagorantar wata ƙungiya? Ku shiga tsarin, ma'aikatanmu na hulɗa za su turo muku email kan abin da za mu iya yi tare.",
  partner_program_join: 'Shiga tsarin',
  partner_program_joined: 'Kun zama abokan hulɗa',
  partner_program_joined_text: "Ma'aikatanmu na hulɗa suna da adireshin email ɗinku, za su rubuto muku.",

  // A country's own page
  register_enjoy_0_fees: 'Buɗe account',
  country_pay_with: 'Saya da:',
  country_others: 'Sauran ƙasashe:',
  converter_note: 'A rate na yau. Kowane talla yana da farashinsa.',

  // What Bitcoin costs
  converter_head: ({ currency }: Values<'currency'>) => `Bitcoin a ${currency}`,
  // The currency appears three times while Bitcoin is fixed in the words, so this text cannot
  // serve another coin. With "ZAR" the second sentence reads "Muna lissafa ZAR zuwa Bitcoin da
  // Bitcoin zuwa ZAR", naming both directions. It promises the present rate ("na yanzu"), whereas
  // converter_note and the text for popular amounts speak of today's rate ("na yau"); keep that
  // difference in mind when the source of the rate changes.
  converter_desc: ({ currency }: Values<'currency'>) =>
    `Ku ga nawa ne darajar ${currency} ɗinku a Bitcoin. Muna lissafa ${currency} zuwa Bitcoin da Bitcoin zuwa ${currency} a rate na yanzu.`,
  // A heading, hence no full stop. It says "Farashin Bitcoin" (the price of Bitcoin), which keeps
  // it distinct from converter_head, where the same currency would give only "Bitcoin a ZAR".
  popular_price_conversions_head: ({ currency }: Values<'currency'>) => `Farashin Bitcoin a ${currency}`,
  // Describes the amounts shown with it as the ones people look up most, but receives only the
  // currency. The amounts are chosen elsewhere, so the sentence holds only as long as that choice
  // matches it.
  popular_price_conversions_desc: ({ currency }: Values<'currency'>) =>
    `Darajar Bitcoin a ${currency} a rate na yau, na adadin da mutane suka fi dubawa.`,
  // The order of the two values sets the direction: from "BTC" and to "ZAR" gives "BTC zuwa ZAR",
  // and exchanging them gives the opposite conversion. Neither side is fixed here, unlike in the
  // other converter texts, so one entry covers both directions.
  popular_conversion_sub_head: ({ from, to }: Values<'from' | 'to'>) => `${from} zuwa ${to}`,
  // The figures under this heading must each be the price of one whole bitcoin, because "1 BTC" is
  // part of the words. "Rana bayan rana" means day by day, so one figure for each day fits; the
  // text itself does not say how many days are covered.
  converter_week: ({ currency }: Values<'currency'>) => `1 BTC a ${currency}, rana bayan rana`,
};
