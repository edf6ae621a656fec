/*
 * Supplies the wording of landing pages: one set that is fitted to a country or currency through
 * values, a fixed set for South Africa, and two labels for KOVRA. The functions put their values
 * into the sentence unchanged and return a string, so the page passes names and currencies in the
 * form readers should see. The swap texts share one order: what is given comes first, what is
 * received second.
 */
import type { Values } from '@/i18n/table';

/** Pages that greet strangers from one country, and those that introduce one product. */
export const homeLandings = {
  // Any country
  landing_hero_title: ({ currency }: Values<'currency'>) => `Buy and sell Bitcoin for ${currency}`,
  landing_hero_text: ({ country }: Values<'country'>) =>
    `Trade directly with people in ${country}. We lock the seller's coins until the payment is confirmed.`,
  landing_points_title: 'Why people trade here',
  landing_points_text: 'You see the price first, and you know where your money is at every step.',
  landing_locked_title: 'The coins stay locked',
  landing_locked_text:
    "When you buy, we lock the seller's coins. They're released to you once the seller has confirmed your payment.",
  landing_payment_title: 'Pay as you always do',
  landing_payment_text: ({ currency }: Values<'currency'>) =>
    `Use a bank transfer, or pay with the ${currency} in your Vantorix wallet.`,
  landing_support_title: 'Someone answers',
  landing_support_text:
    'Our support team is here day and night. If the two sides disagree, it looks at the proof and decides.',
  landing_swap_title: ({ currency, destination }: Values<'currency' | 'destination'>) =>
    `${currency} to ${destination}`,
  landing_swap_text: 'Enter an amount to see what you get for it now.',
  landing_swap_give: 'You give',
  landing_swap_get: 'You get about',
  landing_swap_turn: 'The other way round',
  // Needs the same pair in the same order as landing_swap_title, or the two texts name opposite
  // directions. 'USDT to BTC' becomes 'BTC to USDT' only when the caller exchanges the two values.
  landing_swap_go: ({ currency, destination }: Values<'currency' | 'destination'>) =>
    `Swap ${currency} to ${destination}`,
  landing_buy: 'Buy Bitcoin from people',
  landing_reviews_title: 'What people say about us',
  landing_reviews_text: 'Written on other sites, where we have no say.',
  // The scale of 5 is part of the text, so the rating has to be on that scale already: 4 gives '4
  // out of 5 stars'.
  review_stars: ({ stars }: Values<'stars'>) => `${stars} out of 5 stars`,
  landing_closing_text:
    'An email address is enough to create an account. Before you trade with people, you verify your phone number and your ID.',

  // South Africa. These stay English in every language.
  landing_za_support_title: 'We are here to support 24/7!',
  landing_za_news_title: 'Need More Market News & Knowledge?',
  landing_za_news_button: 'Vantorix Blog',
  landing_za_community_title: 'Need More Engagement?',
  landing_za_community_button: 'Join Our Community',
  landing_za_chat_title: 'Need Extra Further Support?',
  landing_za_chat_button: '24/7 Live Chat',
  landing_za_one_click: 'Only one-click away!',
  landing_za_join: 'Join our South African Traders Community',

  // Our own chain
  chain_introduction: 'About KOVRA',
  chain_mine: 'Mine KOVRA',
};
