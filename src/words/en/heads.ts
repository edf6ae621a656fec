/*
 * Holds page titles and descriptions for search results and shared links, as plain text without
 * markup. Fixed wording is a string; wording that depends on a country, currency or coin is a
 * function that takes one object of named values and returns the finished string. A caller has to
 * know which kind a key is, and call the functions before using the result. Nothing is looked up
 * or formatted here: the values appear exactly as they are passed in.
 */
import type { Values } from '@/i18n/table';

/** What search engines and link previews are told. It is loaded with the code that tells them. */
export const heads = {
  // Only the currency varies, so this title needs no country: 'ZAR' gives 'Vantorix: buy and sell
  // coins with ZAR'.
  cano_title_home: ({ country_currency }: Values<'country_currency'>) =>
    `Vantorix: buy and sell coins with ${country_currency}`,
  // The country name stands straight after 'in', so a name that takes an article has to bring it
  // along, as 'the Philippines' does.
  cano_desc_home: ({ country_currency, country_name }: Values<'country_currency' | 'country_name'>) =>
    `Buy and sell Bitcoin and other coins with ${country_currency} in ${country_name}. Vantorix keeps the coins locked until the seller is paid.`,
  // Both values are needed in one call: 'Bitcoin' and 'ZAR' give 'Buy and sell Bitcoin with ZAR'.
  // The description that goes with it is a plain string and takes nothing.
  cano_title_root_landing: ({ coin, country_currency }: Values<'coin' | 'country_currency'>) =>
    `Buy and sell ${coin} with ${country_currency}`,
  cano_desc_root_landing: 'Compare offers from real people, pay the way you like and get your coins in minutes.',
  cano_title_gift_cards: 'Buy and sell Bitcoin with gift cards',
  cano_desc_gift_cards: 'Trade your gift cards for Bitcoin with people whose reviews you can read.',
  cano_title_sublanding: ({ country_name }: Values<'country_name'>) => `Buy and sell coins in ${country_name}`,
  // Needs the currency as well as the country, while its title needs the country alone, so whoever
  // fills the pair must have both at hand.
  cano_desc_sublanding: ({ country_currency, country_name }: Values<'country_currency' | 'country_name'>) =>
    `Buy and sell coins with ${country_currency} in ${country_name}.`,
  cano_title_converter_sublanding: ({ country_currency }: Values<'country_currency'>) =>
    `Coin calculator for ${country_currency}`,
  // Names the currency but no rate, so the text doesn't go stale when prices move.
  cano_desc_converter_sublanding: ({ country_currency }: Values<'country_currency'>) =>
    `See what your coins are worth in ${country_currency} right now.`,
  cano_title_forum_all: 'Vantorix forum',
  cano_desc_forum_all: 'News, guides and questions about coins, from the Vantorix community.',
  cano_title_forum_news: 'Coin news',
  cano_desc_forum_news: "What's happening in the coin market, in plain words.",
  cano_title_forum_knowledge: 'Learn about coins',
  cano_desc_forum_knowledge: 'Short guides that explain coins, wallets and safe trading.',
  cano_desc_kovra_ref_link: 'Mine KOVRA on your phone for free. Invite friends and earn more together.',
  cano_title_invest_landing: 'Invest in coins',
  cano_desc_invest_landing: 'Choose a coin, choose an amount, and follow your investment in one place.',
  cano_title_swap_landing: 'Swap coins',
  cano_desc_swap_landing: 'Swap one coin for another in seconds. You see the fee before you confirm.',
  cano_title_pool: 'Liquidity pools',
  cano_desc_pool: 'Add your coins to a pool and earn a share of its swap fees.',
  fiat_agency_title: ({ currency }: Values<'currency'>) => `Become a ${currency} agent`,
  // The currency goes in bare: 'INR' gives 'Help people deposit and withdraw INR and earn on every
  // order.'
  fiat_agency_description: ({ currency }: Values<'currency'>) =>
    `Help people deposit and withdraw ${currency} and earn on every order.`,
  cano_title_root_lending: 'Coin loans',
  cano_desc_root_lending: 'Borrow against your coins without selling them, or lend and earn interest.',
  cano_desc_root_careers: 'Open positions at Vantorix. Come and build with us.',
  cano_desc_root_press: 'News, facts and pictures about Vantorix for the press.',
  cano_desc_root_postDetails: 'An article from the Vantorix forum.',
  cano_seo_title_root_about: 'About Vantorix: who runs the exchange',
  // Takes a country although its title is a fixed string, so the two can't be read from the table
  // in the same way.
  cano_desc_root_about: ({ country_name }: Values<'country_name'>) =>
    `Vantorix is a market where people in ${country_name} buy and sell coins from each other. Read who runs it, and how to reach us.`,
  cano_title_root_quick_buy_sell: 'Buy and sell coins fast',
  cano_desc_root_quick_buy_sell: 'Enter an amount and we find the best offer for you.',
  cano_title_artuvo: 'Artuvo: invest in creative projects',
  cano_desc_artuvo: 'Own a part of films, music and art with NFTs on Artuvo.',
  cano_title_gamehub: 'Game hub: play and earn',
  cano_desc_gamehub: 'Play small games and win coins.',
  cano_desc_contact_us: 'How to reach Vantorix: address, email and phone number.',
  cano_desc_root_partners: 'Work with Vantorix: tell us who you are and what you have in mind.',
  cano_desc_root_apps_download: 'Get the Vantorix app for Android or iPhone, and trade coins wherever you are.',
  cano_desc_root_escrowService:
    'The coins of every trade stay locked until the seller has the money. How that works, and what to do when something goes wrong.',
  vantorix_products_explain: 'What you can do with your coins and your money on Vantorix.',
  cano_title_aml: 'Anti-money-laundering policy',
  cano_desc_aml: 'How Vantorix keeps stolen and illegal money out.',
};
