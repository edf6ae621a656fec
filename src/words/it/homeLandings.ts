/*
 * Supplies the Italian wording for landing pages, first those for any country, then the South
 * African one and the one for KOVRA. The general texts take the currency, country or coin as named
 * values, so one set serves many markets, while the South African texts name their country
 * outright. The functions only join strings and keep no state.
 */
import type { Translated, Values } from '@/i18n/table';
import type { homeLandings as english } from '../en/homeLandings';

/** Pages that greet strangers from one country, and those that introduce one product. */
export const homeLandings: Translated<typeof english> = {
  // Any country
  landing_hero_title: ({ currency }: Values<'currency'>) => `Compra e vendi Bitcoin in ${currency}`,
  // The country follows "Mercato:" as a bare name, so no Italian preposition has to agree with it.
  landing_hero_text: ({ country }: Values<'country'>) =>
    `Scambia direttamente con altre persone. Mercato: ${country}. Blocchiamo le cripto del venditore finché il pagamento non è confermato.`,
  landing_points_title: 'Perché scambiare qui',
  landing_points_text: 'Vedi subito il prezzo, e a ogni passo sai dove sono i tuoi soldi.',
  landing_locked_title: 'Le cripto restano bloccate',
  landing_locked_text:
    'Quando compri, blocchiamo le cripto del venditore. Ti vengono consegnate quando il venditore ha confermato il tuo pagamento.',
  landing_payment_title: 'Paghi come fai sempre',
  // The currency follows "i tuoi", a masculine plural, so a code such as EUR fits where a feminine
  // name would not.
  landing_payment_text: ({ currency }: Values<'currency'>) =>
    `Fai un bonifico, o paga con i tuoi ${currency} nel wallet Vantorix.`,
  landing_support_title: 'Qualcuno risponde',
  landing_support_text:
    "La nostra assistenza è qui giorno e notte. Se le due parti non sono d'accordo, esamina le prove e decide.",
  // The first value is what is given and the second what is received: USDT and BTC read "Da USDT a
  // BTC". Exchanging them announces the opposite conversion.
  landing_swap_title: ({ currency, destination }: Values<'currency' | 'destination'>) =>
    `Da ${currency} a ${destination}`,
  landing_swap_text: 'Inserisci un importo per vedere quanto ricevi ora.',
  landing_swap_give: 'Dai',
  landing_swap_get: 'Ricevi circa',
  landing_swap_turn: 'Al contrario',
  landing_swap_go: ({ currency, destination }: Values<'currency' | 'destination'>) =>
    `Converti ${currency} in ${destination}`,
  landing_buy: 'Compra Bitcoin da altre persone',
  landing_reviews_title: 'Cosa dicono di noi',
  landing_reviews_text: 'Opinioni scritte su altri siti, dove non decidiamo noi.',
  // The scale of five is fixed in the text, so a score of 9 out of 10 must arrive as "4,5",
  // already with the Italian decimal comma.
  review_stars: ({ stars }: Values<'stars'>) => `${stars} stelle su 5`,
  landing_closing_text:
    'Per creare un account basta un indirizzo email. Prima di fare scambi con altre persone, verifichi il tuo numero di telefono e il tuo documento.',

  // South Africa
  landing_za_support_title: "L'assistenza è qui 24/7.",
  landing_za_news_title: 'Vuoi altre notizie e guide sul mercato?',
  landing_za_news_button: 'Blog di Vantorix',
  landing_za_community_title: 'Vuoi parlare con altri?',
  landing_za_community_button: 'Entra nella nostra community',
  landing_za_chat_title: 'Ti serve altro aiuto?',
  landing_za_chat_button: 'Chat dal vivo 24/7',
  landing_za_one_click: 'A un clic da te.',
  landing_za_join: 'Entra nella nostra community di utenti del Sudafrica',

  // Our own chain
  chain_introduction: 'Scopri KOVRA',
  chain_mine: 'Mina KOVRA',
};
