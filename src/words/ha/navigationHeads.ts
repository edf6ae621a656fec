/*
 * Supplies the Hausa titles and descriptions that pages give to search engines and link previews.
 * A caller picks an entry by key. Text that is the same everywhere is a plain string, while text
 * that depends on a country, currency or coin is a function that takes one object of named values
 * and returns the finished sentence. All results are plain text without markup, so they fit where
 * elements cannot go, such as a title or an attribute. Nothing is stored between calls, and values
 * are inserted exactly as passed, so any formatting has to happen before the call.
 */
import type { Translated, Values } from '@/i18n/table';
import type { navigationHeads as english } from '../en/navigationHeads';

/** What search engines and link previews are told. It is loaded with the code that tells them. */
export const navigationHeads: Translated<typeof english> = {
  // The currency stands last, after "da" (with), so NGN gives a title ending in "coins da NGN". An
  // empty value would leave the sentence hanging on that word.
  cano_title_home: ({ country_currency }: Values<'country_currency'>) =>
    `Vantorix: saye da sayar da coins da ${country_currency}`,
  // Here "da" (with) introduces the currency and "a" (in) the country: NGN and Najeriya give "da
  // NGN a Najeriya". The closing promise, that the seller's coin stays locked until payment is
  // confirmed, is repeated word for word in cano_desc_root_landing and
  // cano_desc_root_escrowService, so change all three together.
  cano_desc_home: ({ country_currency, country_name }: Values<'country_currency' | 'country_name'>) =>
    `Ku saya ku sayar da Bitcoin da sauran coins da ${country_currency} a ${country_name}. Muna kulle coin ɗin mai sayarwa har sai an tabbatar da biyan kuɗin.`,
  // Order carries the meaning: the coin is what is traded and the currency is what it is traded
  // for. BTC and NGN give "Saye da sayar da BTC da NGN". The matching description takes no values,
  // so it must stay true for every coin.
  cano_title_root_landing: ({ coin, country_currency }: Values<'coin' | 'country_currency'>) =>
    `Saye da sayar da ${coin} da ${country_currency}`,
  cano_desc_root_landing:
    'Ku kwatanta farashin mutane na gaske, ku biya yadda kuke so. Muna kulle coin ɗin mai sayarwa har sai an tabbatar da biyan kuɗin.',
  cano_title_gift_cards: 'Saye da sayar da Bitcoin da gift cards',
  cano_desc_gift_cards: "Ku yi cinikin gift cards da Bitcoin tare da mutanen da za ku iya karanta ra'ayoyi a kansu.",
  // This title needs the country alone, while the description below also needs the currency, so a
  // page using both must have both values ready.
  cano_title_sublanding: ({ country_name }: Values<'country_name'>) => `Saye da sayar da coins a ${country_name}`,
  // A shorter form of the home description, without the promise about locking. Either text can
  // change without the other.
  cano_desc_sublanding: ({ country_currency, country_name }: Values<'country_currency' | 'country_name'>) =>
    `Ku saya ku sayar da coins da ${country_currency} a ${country_name}.`,
  // "Zuwa" (to) fixes the direction, from coins into the currency: NGN gives "Lissafin coins zuwa
  // NGN".
  cano_title_converter_sublanding: ({ country_currency }: Values<'country_currency'>) =>
    `Lissafin coins zuwa ${country_currency}`,
  // Takes the same currency as the title above. Passing another one would make the title and the
  // description of one page disagree.
  cano_desc_converter_sublanding: ({ country_currency }: Values<'country_currency'>) =>
    `Ku ga nawa ne darajar coins ɗinku a ${country_currency} yanzu.`,
  cano_title_forum_all: 'Dandalin Vantorix',
  cano_desc_forum_all: 'Labarai, bayanai da tambayoyi game da coins, daga mutanen Vantorix.',
  cano_title_forum_news: 'Labaran coins',
  cano_desc_forum_news: 'Abin da yake faruwa a kasuwar coins, da sauƙin magana.',
  cano_title_forum_knowledge: 'Koyi game da coins',
  cano_desc_forum_knowledge: 'Gajerun darussa kan coins, wallet da ciniki lafiya.',
  cano_title_forum_discussion: 'Abin da mutane suke tambaya game da coins',
  cano_desc_forum_discussion: 'Tambayoyi da labaran mutanen da suke saye, sayarwa da amfani da coins kullum.',
  cano_title_forum_blog: 'Blog ɗin Vantorix',
  cano_desc_forum_blog: 'Yadda abubuwa suke aiki a nan, daga bakin masu yin su.',
  cano_title_forum_announcement: 'Sanarwar Vantorix',
  cano_desc_forum_announcement: 'Abin da yake sabo, abin da zai canja, da lokacin da muke ba da amsa.',
  cano_title_forum_game: 'Kacici-kacici kan coins',
  cano_desc_forum_game: 'Gajerun kacici-kacici kan coins, adireshi da farashi. Ku rubuta amsarku a ƙasansu.',
  cano_title_forum_fendara: 'Fendara: coins ga masu koyo',
  cano_desc_forum_fendara: 'Gajerun darussa kan coins, daga sayenku na farko zuwa musayarku ta farko.',
  cano_title_forum_artuvo: 'Artuvo: bayanin ayyukan fasaha',
  cano_desc_forum_artuvo: 'Abin da kuke samu idan kuna da kaso a abin da fim, waƙa ko hoto yake samu.',
  cano_title_forum_go_solvira: 'Solvira',
  cano_desc_forum_go_solvira: 'Labarai game da Solvira.',
  cano_title_forum_go_spin_to_win: 'Juya ku lashe',
  cano_desc_forum_go_spin_to_win: 'Yadda tayar take aiki, da abin da ba a taɓa biya don samun kyauta.',
  cano_title_forum_distributor: 'Ga distributors',
  cano_desc_forum_distributor: 'Yadda za ku yi wa wasu bayanin coins, da abin da za ku yi musu alkawari.',
  cano_desc_kovra_ref_link: 'Ku yi mining ɗin KOVRA a wayarku kyauta. Ku gayyato abokai, ku ƙara samu tare.',
  cano_title_invest_landing: 'Zuba jari a coins',
  cano_desc_invest_landing: 'Ku zaɓi coin, ku zaɓi adadi, ku bi jarinku a wuri ɗaya.',
  cano_title_swap_landing: 'Musayar coins',
  cano_desc_swap_landing: 'Ku musanya coin ɗaya da wani cikin sakan kaɗan. Kuna ganin cajin kafin ku tabbatar.',
  cano_title_pool: 'Pools na liquidity',
  cano_desc_pool: 'Ku saka coins ɗinku a pool, ku samu kaso na cajin musayar da ake yi a ciki.',
  // The value is called currency here, not country_currency as in the entries above, so an object
  // built for those does not fit. NGN gives "Zama agent na NGN".
  fiat_agency_title: ({ currency }: Values<'currency'>) => `Zama agent na ${currency}`,
  // Names the currency as what people deposit and withdraw through the agent. It also promises
  // that agents set their own price and keep the profit, so it depends on those terms.
  fiat_agency_description: ({ currency }: Values<'currency'>) =>
    `Ku taimaka wa mutane su saka kuma su cire ${currency}. Ku ne kuke saka farashi, ribar kuma taku ce.`,
  cano_title_root_lending: 'Karɓa da ba da bashi',
  cano_desc_root_lending:
    'Ku karɓi bashi ku ba da coins ɗinku jingina ba tare da sayar da su ba, ko ku ba da bashi ku samu kuɗin ruwa.',
  cano_desc_root_careers: 'Guraben aiki a Vantorix. Ku zo mu yi aiki tare.',
  cano_desc_root_press: 'Labarai, bayanai da hotuna game da Vantorix don ƴan jarida.',
  cano_desc_root_postDetails: 'Rubutu daga dandalin Vantorix.',
  cano_seo_title_root_about: 'Game da Vantorix: su wane ne suke tafiyar da kasuwar',
  // The title of this page is a fixed string, so the country shows up in the description alone. It
  // follows "a" (in) and must be a place name that reads well there.
  cano_desc_root_about: ({ country_name }: Values<'country_name'>) =>
    `Vantorix kasuwa ce inda mutane a ${country_name} suke saye da sayar da coins a tsakaninsu. Ku karanta su wane ne suke tafiyar da ita, da yadda za ku same mu.`,
  cano_title_root_quick_buy_sell: 'Saye da sayarwa cikin sauri',
  cano_desc_root_quick_buy_sell: 'Ku rubuta adadi, mu nemo muku mafi kyawun farashi.',
  cano_title_artuvo: 'Artuvo: zuba jari a ayyukan fasaha',
  cano_desc_artuvo: 'Ku samu kaso a abin da fina-finai, waƙoƙi da zane suke samu, da NFTs a Artuvo.',
  cano_title_gamehub: 'Wurin wasanni: yi wasa ku samu coin',
  cano_desc_gamehub: 'Ku yi ƙananan wasanni ku lashe coins.',
  cano_desc_contact_us: 'Yadda za ku samu Vantorix: adireshi, email da lambar waya.',
  cano_desc_root_partners: 'Ku yi aiki da Vantorix: ku gaya mana ko su wane ne ku da abin da kuke so a yi.',
  cano_desc_root_apps_download: 'Ku sauke app ɗin Vantorix a wayarku, ku yi cinikin coins a duk inda kuke.',
  cano_desc_root_escrowService:
    'Muna kulle coin ɗin mai sayarwa har sai an tabbatar da biyan kuɗin. Ga yadda ake yi, da abin da za ku yi idan an samu matsala.',
  vantorix_products_explain: 'Abin da za ku iya yi da coins da kuɗinku a Vantorix.',
  cano_title_aml: "Ƙa'idar hana halatta kuɗin haram",
  cano_desc_aml: 'Yadda Vantorix yake hana kuɗin sata da na haram shigowa.',
};
