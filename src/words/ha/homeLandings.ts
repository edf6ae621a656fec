/*
 * Gives landing pages their Hausa text, both for visitors from a given country and for the swap
 * box and the chain pages. The country and currency come in as values, so one set of sentences
 * serves many countries, while the `landing_za_` entries are fixed and name South Africa
 * themselves. Functions only fill in the text and keep no state.
 */
import type { Translated, Values } from '@/i18n/table';
import type { homeLandings as english } from '../en/homeLandings';

/** Pages that greet strangers from one country, and those that introduce one product. */
export const homeLandings: Translated<typeof english> = {
  // Any country
  landing_hero_title: ({ currency }: Values<'currency'>) => `Ku saya ku sayar da Bitcoin da ${currency}`,
  // Only the country varies here; the currency belongs to the title above, so a page needs both
  // values for the pair.
  landing_hero_text: ({ country }: Values<'country'>) =>
    `Ku yi ciniki kai tsaye da mutane a ${country}. Muna kulle coin ɗin mai sayarwa har sai an tabbatar da biyan kuɗin.`,
  landing_points_title: 'Me ya sa mutane suke ciniki a nan',
  landing_points_text: 'Kuna ganin farashi tun farko, kuma kun san inda kuɗinku suke a kowane mataki.',
  landing_locked_title: 'Coin ɗin yana kulle',
  landing_locked_text:
    'Idan kuna saye, muna kulle coin ɗin mai sayarwa. Ana miƙa muku shi da zarar mai sayarwa ya tabbatar da kuɗin da kuka biya.',
  landing_payment_title: 'Ku biya yadda kuka saba',
  // The currency is named as money already held in the wallet, the second way to pay beside a bank
  // transfer.
  landing_payment_text: ({ currency }: Values<'currency'>) =>
    `Ku yi transfer ta banki, ko ku biya da ${currency} da ke wallet ɗinku na Vantorix.`,
  landing_support_title: 'Akwai mai amsa muku',
  landing_support_text:
    'Customer care ɗinmu suna nan dare da rana. Idan ɓangarorin biyu ba su yarda da juna ba, suna duba shaida su yanke hukunci.',
  // Direction matters: `currency` is what is given and `destination` what is received, so BTC and
  // USDT give "BTC zuwa USDT".
  landing_swap_title: ({ currency, destination }: Values<'currency' | 'destination'>) =>
    `${currency} zuwa ${destination}`,
  landing_swap_text: 'Ku rubuta adadi don ganin abin da za ku samu yanzu.',
  landing_swap_give: 'Za ku bayar',
  landing_swap_get: 'Za ku samu kusan',
  landing_swap_turn: 'Juya su',
  // Uses the same order as the title, so after the two sides are turned both texts need the
  // swapped values.
  landing_swap_go: ({ currency, destination }: Values<'currency' | 'destination'>) =>
    `Musanya ${currency} zuwa ${destination}`,
  landing_buy: 'Sayi Bitcoin daga mutane',
  landing_reviews_title: 'Abin da mutane suke faɗa game da mu',
  landing_reviews_text: 'An rubuta su a wasu shafuka, inda ba mu da iko.',
  // The scale is fixed in the sentence: 4 becomes "Taurari 4 cikin 5". A score on another scale
  // must be converted before it is passed.
  review_stars: ({ stars }: Values<'stars'>) => `Taurari ${stars} cikin 5`,
  landing_closing_text:
    'Adireshin email ya isa a buɗe account. Kafin ku yi ciniki da mutane, za ku tabbatar da lambar wayarku da katin shaidarku.',

  // South Africa. These stay English in every language.
  landing_za_support_title: 'Muna nan don taimaka muku 24/7!',
  landing_za_news_title: 'Kuna son ƙarin labaran kasuwa da ilimi?',
  landing_za_news_button: 'Blog ɗin Vantorix',
  landing_za_community_title: 'Kuna son ƙarin hulɗa da mutane?',
  landing_za_community_button: 'Ku shigo cikinmu',
  landing_za_chat_title: 'Kuna buƙatar ƙarin taimako?',
  landing_za_chat_button: 'Chat 24/7',
  landing_za_one_click: 'Danna sau ɗaya kawai!',
  landing_za_join: 'Ku shiga cikin masu ciniki na Afirka ta Kudu',

  // Our own chain
  chain_introduction: 'Game da KOVRA',
  chain_mine: 'Mining ɗin KOVRA',
};
