/*
 * Holds the English wording for the pages that present the company: its story, the protection of a
 * trade, the products, the press, partners and the price pages of a country. Entries with fixed
 * wording are plain strings; those with a changing part are arrow functions that take one object
 * of named values and return the finished text. Such a function only inserts what it is given: it
 * neither formats, translates nor checks, so names of coins and currencies must arrive ready for
 * display. Two keys in the partners group are themselves English messages and have to be matched
 * character for character, full stop included.
 */
import type { Values } from '@/i18n/table';

/** Who we are, what we offer, and how to reach us. */
export const company = {
  // Who we are
  canoTitle: 'People trade with people',
  // One call fills both places where the coin is named, so they can't drift apart: 'Bitcoin' gives
  // "a peer-to-peer Bitcoin market" and later "the seller's Bitcoin locked". The article "a"
  // belongs to "peer-to-peer", so it stays right whatever coin follows. The promise about locking
  // is made again in about_us_between_text and in the escrow entries; a change to how it works has
  // to reach all of them.
  vantorixDetail: ({ coin }: Values<'coin'>) =>
    `Vantorix is a peer-to-peer ${coin} market: people buy and sell directly with each other, and we keep the seller's ${coin} locked until the payment is confirmed.`,
  vantorixGrowth:
    'We began in 2014. Today people trade here in Vietnam, Nigeria, South Africa, India and other countries, each with their own money.',
  about_contact: 'You can write to us:',
  about_assistance: 'When you need help',
  about_law_enforcement: 'For police and courts',
  about_marketing: 'For the press and partners',
  about_us_title: 'Your money, from person to person',
  about_us_text:
    'Vantorix is a market where people buy and sell coins from each other, with the money and the bank they already use.',
  about_us_between_title: 'We stand between buyer and seller',
  about_us_between_text:
    "The seller's coins are locked before the buyer pays. They go to the buyer when the seller confirms the payment. If something goes wrong, our support team looks at the proof from both sides and decides.",
  our_story_in_number: 'Our story in numbers',
  years_in_business: 'Years in business',
  trading_volume: 'Traded so far',
  supported_countries: 'Countries',
  our_core_values: 'What we stand for',
  value_clear: 'Clear',
  value_clear_text: 'You see the price, our fee and what you get before you confirm.',
  value_fair: 'Fair',
  value_fair_text: 'The same rules hold for everyone, and in a dispute both sides are heard.',
  value_careful: 'Careful',
  value_careful_text: 'You confirm each withdrawal before it leaves your wallet.',
  value_near: 'Close to you',
  value_near_text: 'Your own currency, payment methods from around you, and an app that runs on a simple phone.',
  about_us_fees_title: 'How we earn our money',
  about_us_fees_text:
    'We charge a fee for some of what you do here. You see it before you confirm, and all our fees are on one page.',
  about_us_fees_link: 'See all fees',
  about_us_rules_title: 'Rules you can read',
  about_us_rules_text:
    'What we promise, what we ask of you, what we do with your data, and how we keep stolen money out.',
  cano_h1_careers: 'Work with us',
  join_our_team: 'Join our team',
  join_our_team_description: 'We build an exchange that people trust with their own money. See where you could help.',

  // How a trade is protected
  escrowedCanoTitle: 'Trade protection',
  escrow_intro: 'While the buyer pays, we hold the coins, and neither side can touch them.',
  escrow_lock: 'The coins are locked',
  escrow_lock_text:
    "We lock the seller's coins first, and only then does the buyer see where to pay. The seller can't spend or withdraw them.",
  escrow_pay: 'The buyer pays the seller',
  escrow_pay_text:
    'The money goes straight from one to the other, the way the offer says. The trade shows the account, the exact amount and how long there is to pay.',
  escrow_release: 'The seller releases the coins',
  escrow_release_text: "Once the money has arrived, the seller confirms it, and the coins are in the buyer's wallet.",
  escrow_trouble: 'If something goes wrong',
  escrow_unpaid: "The buyer doesn't pay",
  escrow_unpaid_text:
    "The trade is cancelled when its time is up, and the seller has the coins back. So if you're buying, mark the trade as paid as soon as you've sent the money.",
  escrow_unreleased: "The seller doesn't release the coins",
  escrow_unreleased_text:
    'Open a dispute. The coins stay locked while our support team looks at the proof from both sides and decides.',
  escrow_limits: "What we can't protect",
  escrow_limits_text:
    "Released coins can't be called back. So check your own bank account before you release them: a screenshot or a message is no proof. And whatever you agree outside the trade's chat doesn't count in a dispute.",
  escrow_rules: 'Read the trading rules',

  // What we offer
  product_market_title: 'Buy and sell',
  product_market_tagline: 'From real people, with your own money',
  // The value follows "in" directly, so a code and a name both read well: 'VND' gives "Compare
  // offers in VND, pay the way you like". The order told here, payment first, then the seller's
  // confirmation, then the coins, is the same as in the escrow texts and has to stay so.
  product_market_text: ({ currency }: Values<'currency'>) =>
    `Compare offers in ${currency}, pay the way you like, and get your coins once the seller has confirmed the payment.`,
  explore_now: 'Take a look',
  explore_more: 'See more',
  convert_everything_instantly: 'Turn one coin into another',
  swap_product_description: 'You see the price and the fee before you confirm.',
  liquidity: 'Pools',
  boost_your_passive_income: 'Earn a share of the swap fees',
  liquidity_product_description:
    'Put coins into a pool. The more people swap in it, the more you earn. Prices can also move against you.',
  borrow_and_lend_crypto_in_a_second: 'Lend coins, or borrow against them',
  lending_product_description: 'Lend what you have and earn interest, or use it as collateral for a loan.',
  wallet: 'Wallet',
  safely_store_your_crypto: 'Keep all your coins in one place',
  wallet_product_description: 'Deposit, withdraw and send coins, and follow what they are worth.',

  // The apps
  vantorix_apps: 'Vantorix on your phone',
  trade_anytime_anywhere: 'Trade wherever you are',

  apps_scan: 'Scan this with your phone',
  apps_google_play: 'Get it on Google Play',
  apps_app_store: 'Get it on the App Store',
  apps_already_here: "You're using the app already.",

  // The press
  canoTitleMedia: 'What the press writes about Vantorix',
  exchangesListedOn: 'Where our prices are listed',
  press_none: 'No articles yet. When the press writes about us, you can read it here.',
  media_contact: 'For the press',
  media_contact_text: 'Do you have a question, or would you like to talk to one of us? Write to us:',
  vantorix_in_the_news: 'Vantorix in the news',
  vantorix_in_media: 'What the press writes',
  vantorix_in_media_description: 'Read what others say about us.',

  // Reaching us
  love_to_hear_from_you: "We're happy to hear from you.",
  contact_address: 'Address',
  email: 'Email',
  contact_phone_number: 'Phone number',

  // Partners
  partners_intro: 'Would you like to work with us? Tell us who you are and what you have in mind.',
  partners_name: 'Your name',
  partners_name_missing: 'Enter your name.',
  partners_company: 'Company (optional)',
  partners_message: 'What you have in mind',
  partners_message_missing: 'Tell us what it is about.',
  'Thanks for your message. We will contact you shortly for further discussion.':
    'Thanks for your message. We will contact you shortly for further discussion.',
  'Internal server error': 'Internal server error',
  partner_program_title: 'Bring people to Vantorix',
  partner_program_text:
    'Do you write, teach or run a community? Join the programme, and our partner team will email you about what we can do together.',
  partner_program_join: 'Join the programme',
  partner_program_joined: "You're a partner",
  partner_program_joined_text: 'Our partner team has your email address and will write to you.',

  // A country's own page
  register_enjoy_0_fees: 'Create account',
  country_pay_with: 'Buy with:',
  country_others: 'Other countries:',
  converter_note: "At today's rate. Each offer has its own price.",

  // What Bitcoin costs
  converter_head: ({ currency }: Values<'currency'>) => `Bitcoin in ${currency}`,
  // The currency appears three times, once for its worth and once for each direction of the
  // calculator: with 'EUR' it ends "converts EUR to Bitcoin and Bitcoin to EUR at the current
  // rate". No rate is written into the sentence, so it doesn't go stale when prices move.
  converter_desc: ({ currency }: Values<'currency'>) =>
    `See what your ${currency} is worth in Bitcoin. Our calculator converts ${currency} to Bitcoin and Bitcoin to ${currency} at the current rate.`,
  // Heading and description are separate functions that share nothing. They speak of the same
  // currency only if the caller passes the same value to both, for example 'INR' here and 'INR' in
  // the entry below.
  popular_price_conversions_head: ({ currency }: Values<'currency'>) => `Bitcoin prices in ${currency}`,
  // The amounts themselves are not part of the sentence and are not passed in, so a list of
  // amounts can grow or shrink without a change here. Only the currency varies: 'INR' gives "What
  // Bitcoin is worth in INR at today's rate".
  popular_price_conversions_desc: ({ currency }: Values<'currency'>) =>
    `What Bitcoin is worth in ${currency} at today's rate, for the amounts that people look up most.`,
  // Direction matters: the coin or currency being converted goes in as from, the result as to.
  // Because the values are named, their order in the object is free, and { to: 'USD', from: 'BTC'
  // } still gives 'BTC to USD'. Swapped values raise no error here; they simply announce the
  // opposite conversion.
  popular_conversion_sub_head: ({ from, to }: Values<'from' | 'to'>) => `${from} to ${to}`,
  // Amount and coin are fixed in the text and only the currency changes: 'NGN' gives '1 BTC in
  // NGN, day by day'. The figures shown with it must therefore be prices of one whole Bitcoin. The
  // sentence names no number of days, so it puts no limit on the span.
  converter_week: ({ currency }: Values<'currency'>) => `1 BTC in ${currency}, day by day`,
};
