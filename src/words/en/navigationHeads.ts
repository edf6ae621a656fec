/*
 * Supplies page titles and descriptions, mostly in pairs whose keys share an ending after
 * cano_title_ and cano_desc_. Some pages have just one half here, such as cano_desc_root_careers,
 * so a key can't be assumed to exist because its partner does. Entries that depend on a country,
 * currency or coin are functions, and they return plain strings, since a page title or a meta
 * description can't hold markup. The caller chooses the key and passes the values already worded
 * for display.
 */
import type { Values } from '@/i18n/table';

/** What search engines and link previews are told. It is loaded with the code that tells them. */
export const navigationHeads = {
  // Takes the currency alone, while the description for the same page also needs the country. With
  // "EUR" the title becomes "Vantorix: buy and sell coins with EUR".
  cano_title_home: ({ country_currency }: Values<'country_currency'>) =>
    `Vantorix: buy and sell coins with ${country_currency}`,
  // The union lists two keys that are read together; it is not a choice between them. Bitcoin is
  // fixed in the words here, unlike in cano_title_root_landing, where the coin is a value.
  cano_desc_home: ({ country_currency, country_name }: Values<'country_currency' | 'country_name'>) =>
    `Buy and sell Bitcoin and other coins with ${country_currency} in ${country_name}. We lock the seller's coins until the payment is confirmed.`,
  // The coin varies, so "Bitcoin" and "EUR" give "Buy and sell Bitcoin with EUR". The description
  // below names neither and is therefore a plain string.
  cano_title_root_landing: ({ coin, country_currency }: Values<'coin' | 'country_currency'>) =>
    `Buy and sell ${coin} with ${country_currency}`,
  cano_desc_root_landing:
    "Compare offers from real people and pay the way you like. We lock the seller's coins until the payment is confirmed.",
  cano_title_gift_cards: 'Buy and sell Bitcoin with gift cards',
  cano_desc_gift_cards: 'Trade your gift cards for Bitcoin with people whose reviews you can read.',
  // The name follows "in" directly and no article is added. A country that needs one has to bring
  // it along, as in "the Netherlands".
  cano_title_sublanding: ({ country_name }: Values<'country_name'>) => `Buy and sell coins in ${country_name}`,
  // Needs the same country name as the title above, plus the currency.
  cano_desc_sublanding: ({ country_currency, country_name }: Values<'country_currency' | 'country_name'>) =>
    `Buy and sell coins with ${country_currency} in ${country_name}.`,
  // Reads "Coin calculator for EUR" when given "EUR".
  cano_title_converter_sublanding: ({ country_currency }: Values<'country_currency'>) =>
    `Coin calculator for ${country_currency}`,
  // States no rate, so the text doesn't go stale when prices move.
  cano_desc_converter_sublanding: ({ country_currency }: Values<'country_currency'>) =>
    `See what your coins are worth in ${country_currency} right now.`,
  cano_title_forum_all: 'Vantorix forum',
  cano_desc_forum_all: 'News, guides and questions about coins, from the Vantorix community.',
  cano_title_forum_news: 'Coin news',
  cano_desc_forum_news: "What's happening in the coin market, in plain words.",
  cano_title_forum_knowledge: 'Learn about coins',
  cano_desc_forum_knowledge: 'Short guides that explain coins, wallets and safe trading.',
  cano_title_forum_discussion: 'What people ask about coins',
  cano_desc_forum_discussion: 'Questions and stories from people who buy, sell and use coins every day.',
  cano_title_forum_blog: 'The Vantorix blog',
  cano_desc_forum_blog: 'How things work here, told by the people who make them.',
  cano_title_forum_announcement: 'Vantorix announcements',
  cano_desc_forum_announcement: 'What is new, what changes and when we answer.',
  cano_title_forum_game: 'Coin puzzles',
  cano_desc_forum_game: 'Short puzzles about coins, addresses and prices. Write your guess below them.',
  cano_title_forum_fendara: 'Fendara: coins for beginners',
  cano_desc_forum_fendara: 'Short lessons about coins, from your first purchase to your first swap.',
  cano_title_forum_artuvo: 'Artuvo: creative projects explained',
  cano_desc_forum_artuvo: 'What you get when you share in what a film, a song or a picture earns.',
  cano_title_forum_go_solvira: 'Solvira',
  cano_desc_forum_go_solvira: 'News about Solvira.',
  cano_title_forum_go_spin_to_win: 'Spin to Win',
  cano_desc_forum_go_spin_to_win: 'How the wheel works, and what a prize never costs.',
  cano_title_forum_distributor: 'For distributors',
  cano_desc_forum_distributor: 'How to explain coins to others, and what to promise.',
  cano_desc_kovra_ref_link: 'Mine KOVRA on your phone for free. Invite friends and earn more together.',
  cano_title_invest_landing: 'Invest in coins',
  cano_desc_invest_landing: 'Choose a coin, choose an amount, and follow your investment in one place.',
  cano_title_swap_landing: 'Swap coins',
  cano_desc_swap_landing: 'Swap one coin for another in seconds. You see the fee before you confirm.',
  cano_title_pool: 'Liquidity pools',
  cano_desc_pool: 'Add your coins to a pool and earn a share of its swap fees.',
  // The value is called currency here, not country_currency as in the entries above. Under the
  // wrong name the template would print "undefined" in the title.
  fiat_agency_title: ({ currency }: Values<'currency'>) => `Become an agent for ${currency}`,
  // Takes the same single value as fiat_agency_title, so one object can serve both.
  fiat_agency_description: ({ currency }: Values<'currency'>) =>
    `Help people deposit and withdraw ${currency}. You choose your price and keep the difference.`,
  cano_title_root_lending: 'Borrow and lend',
  cano_desc_root_lending: 'Borrow against your coins without selling them, or lend and earn interest.',
  cano_desc_root_careers: 'Open positions at Vantorix. Come and build with us.',
  cano_desc_root_press: 'News, facts and pictures about Vantorix for the press.',
  cano_desc_root_postDetails: 'An article from the Vantorix forum.',
  cano_seo_title_root_about: 'About Vantorix: who runs the exchange',
  // The matching title is cano_seo_title_root_about, with a different prefix. Swapping "desc" for
  // "title" in this key would not find it. The country sits in the middle of the sentence, so it
  // has to read well after "in".
  cano_desc_root_about: ({ country_name }: Values<'country_name'>) =>
    `Vantorix is a market where people in ${country_name} buy and sell coins from each other. Read who runs it, and how to reach us.`,
  cano_title_root_quick_buy_sell: 'Quick buy and sell',
  cano_desc_root_quick_buy_sell: 'Enter an amount and we find the best offer for you.',
  cano_title_artuvo: 'Artuvo: invest in creative projects',
  cano_desc_artuvo: 'Share in what films, music and art earn, with NFTs on Artuvo.',
  cano_title_gamehub: 'Game hub: play and earn',
  cano_desc_gamehub: 'Play small games and win coins.',
  cano_desc_contact_us: 'How to reach Vantorix: address, email and phone number.',
  cano_desc_root_partners: 'Work with Vantorix: tell us who you are and what you have in mind.',
  cano_desc_root_apps_download: 'Get the Vantorix app for your phone, and trade coins wherever you are.',
  cano_desc_root_escrowService:
    "We lock the seller's coins until the payment is confirmed. How that works, and what to do when something goes wrong.",
  vantorix_products_explain: 'What you can do with your coins and your money on Vantorix.',
  cano_title_aml: 'Anti-money-laundering policy',
  cano_desc_aml: 'How Vantorix keeps stolen and illegal money out.',
};
