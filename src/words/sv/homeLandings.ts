/*
 * Supplies the Swedish wording for landing pages: a general page for a country and its currency, a
 * page for swapping one currency into another, one country's own section, and labels for a chain
 * of our own. Fixed text is stored as plain strings, while text that depends on the page is a
 * function that receives named values and returns the finished sentence. Values go in exactly as
 * given, so names and formatting must be settled before the call. The English table is imported as
 * a type only and adds nothing at run time.
 */
import type { Translated, Values } from '@/i18n/table';
import type { homeLandings as english } from '../en/homeLandings';

/** Pages that greet strangers from one country, and those that introduce one product. */
export const homeLandings: Translated<typeof english> = {
  // Any country
  landing_hero_title: ({ currency }: Values<'currency'>) => `Köp och sälj Bitcoin för ${currency}`,
  // The country follows "i" directly, so it has to be a name that reads well there: "Sydafrika"
  // gives "Handla direkt med personer i Sydafrika."
  landing_hero_text: ({ country }: Values<'country'>) =>
    `Handla direkt med personer i ${country}. Vi låser säljarens krypto tills betalningen är bekräftad.`,
  landing_points_title: 'Därför handlar folk här',
  landing_points_text: 'Du ser priset först, och du vet var dina pengar är i varje steg.',
  landing_locked_title: 'Kryptovalutan är låst',
  landing_locked_text: 'När du köper låser vi säljarens krypto. Du får den när säljaren har bekräftat din betalning.',
  landing_payment_title: 'Betala som du brukar',
  // The currency stands before "i din ... plånbok" as the means of payment, so pass a code or name
  // without an amount.
  landing_payment_text: ({ currency }: Values<'currency'>) =>
    `Gör en banköverföring, eller betala med ${currency} i din Vantorix-plånbok.`,
  landing_support_title: 'Någon svarar',
  landing_support_text: 'Kundtjänst finns här dygnet runt. Om ni inte kommer överens granskar den bevisen och avgör.',
  // Order matters: currency is what the visitor gives and destination is what they get, so BTC and
  // USDT give "BTC till USDT".
  landing_swap_title: ({ currency, destination }: Values<'currency' | 'destination'>) =>
    `${currency} till ${destination}`,
  landing_swap_text: 'Ange ett belopp för att se vad du får för det nu.',
  landing_swap_give: 'Du ger',
  landing_swap_get: 'Du får ungefär',
  landing_swap_turn: 'Byt håll',
  // Takes the same pair in the same order as landing_swap_title, so heading and button agree on
  // the direction.
  landing_swap_go: ({ currency, destination }: Values<'currency' | 'destination'>) =>
    `Byt ${currency} till ${destination}`,
  landing_buy: 'Köp Bitcoin av andra',
  landing_reviews_title: 'Vad folk säger om oss',
  landing_reviews_text: 'Skrivet på andra webbplatser, där vi inte bestämmer.',
  // The scale is fixed at five, so a score out of ten must be halved first: 8 of 10 is passed as
  // 4.
  review_stars: ({ stars }: Values<'stars'>) => `${stars} av 5 stjärnor`,
  landing_closing_text:
    'Det räcker med en e-postadress för att skapa ett konto. Innan du handlar med andra verifierar du ditt telefonnummer och din id-handling.',

  // South Africa. These stay English in every language.
  landing_za_support_title: 'Vi finns här för dig 24/7',
  landing_za_news_title: 'Vill du veta mer om marknaden?',
  landing_za_news_button: 'Vantorix blogg',
  landing_za_community_title: 'Vill du prata med andra?',
  landing_za_community_button: 'Häng med oss',
  landing_za_chat_title: 'Behöver du mer hjälp?',
  landing_za_chat_button: 'Chatt 24/7',
  landing_za_one_click: 'Bara ett klick bort',
  landing_za_join: 'Häng med i vår sydafrikanska grupp',

  // Our own chain
  chain_introduction: 'Om KOVRA',
  chain_mine: 'Utvinn KOVRA',
};
