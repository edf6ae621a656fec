/*
 * Gives the French wording for the landing pages. In the general part the country, currency or
 * coin is handed in at the call, so one set of sentences serves whichever country is passed. The
 * later groups are fixed strings for one country and one chain, read without a call.
 */
import type { Translated, Values } from '@/i18n/table';
import type { homeLandings as english } from '../en/homeLandings';

/** Pages that greet strangers from one country, and those that introduce one product. */
export const homeLandings: Translated<typeof english> = {
  // Any country
  landing_hero_title: ({ currency }: Values<'currency'>) => `Achetez et vendez des Bitcoin en ${currency}`,
  // The country is in brackets for the same reason as in home_people: no preposition has to agree
  // with it. The sentence about holding the seller's coins also stands in home_fact_locked, so a
  // change to that promise belongs in both.
  landing_hero_text: ({ country }: Values<'country'>) =>
    `Directement entre particuliers (${country}). Nous bloquons les cryptos du vendeur jusqu'à la confirmation du paiement.`,
  landing_points_title: 'Pourquoi acheter et vendre ici',
  landing_points_text: "Vous voyez d'abord le prix, et vous savez à chaque étape où est votre argent.",
  landing_locked_title: 'Les cryptos restent bloquées',
  landing_locked_text:
    "Quand vous achetez, nous bloquons les cryptos du vendeur. Elles vous sont remises dès qu'il a confirmé votre paiement.",
  landing_payment_title: "Payez comme d'habitude",
  // "les" is plural, so the currency has to read well after it: 'euros' gives "les euros de votre
  // portefeuille".
  landing_payment_text: ({ currency }: Values<'currency'>) =>
    `Faites un virement bancaire, ou payez avec les ${currency} de votre portefeuille Vantorix.`,
  landing_support_title: "Quelqu'un vous répond",
  landing_support_text:
    "Notre service client est là jour et nuit. Si les deux côtés ne sont pas d'accord, il examine les preuves et tranche.",
  // The order carries the meaning: currency is what is given and destination what is received.
  // 'BTC' and 'USDT' give "BTC en USDT"; exchanging the two describes the opposite swap.
  landing_swap_title: ({ currency, destination }: Values<'currency' | 'destination'>) =>
    `${currency} en ${destination}`,
  landing_swap_text: 'Saisissez un montant pour voir ce que vous recevez en échange.',
  landing_swap_give: 'Vous donnez',
  landing_swap_get: 'Vous recevez environ',
  landing_swap_turn: "Dans l'autre sens",
  // Takes its two values in the same order as landing_swap_title, so both can be called with one
  // object and stay in step when the direction is turned.
  landing_swap_go: ({ currency, destination }: Values<'currency' | 'destination'>) =>
    `Échanger des ${currency} en ${destination}`,
  landing_buy: 'Acheter des Bitcoin à des particuliers',
  landing_reviews_title: "Ce que l'on dit de nous",
  landing_reviews_text: "Écrit sur d'autres sites, où nous n'avons pas notre mot à dire.",
  // The scale of 5 is part of the text, so a rating on another scale must be converted first: 8
  // out of 10 is passed as 4. A fraction needs its French comma already, as '4,5', because a plain
  // number would print with a point.
  review_stars: ({ stars }: Values<'stars'>) => `${stars} étoiles sur 5`,
  landing_closing_text:
    "Une adresse e-mail suffit pour créer un compte. Avant d'acheter ou de vendre, vous vérifiez votre numéro de téléphone et votre pièce d'identité.",

  // South Africa. These stay English in every language.
  landing_za_support_title: 'Nous sommes là 24 h sur 24, 7 jours sur 7',
  landing_za_news_title: "Plus d'actualités du marché ?",
  landing_za_news_button: 'Blog de Vantorix',
  landing_za_community_title: "Envie d'échanger avec d'autres ?",
  landing_za_community_button: 'Rejoindre la communauté',
  landing_za_chat_title: "Besoin d'aide ?",
  landing_za_chat_button: 'Discussion 24/7',
  landing_za_one_click: 'En un seul clic.',
  landing_za_join: "Rejoignez notre communauté d'Afrique du Sud",

  // Our own chain
  chain_introduction: 'À propos de KOVRA',
  chain_mine: 'Miner des KOVRA',
};
