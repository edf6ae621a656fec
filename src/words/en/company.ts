/** Who we are, what we offer, and how to reach us. */
export const company = {
  // Who we are
  cano_title_root_about: 'About Vantorix',
  cano_seo_title_root_about: 'About Vantorix: who runs the exchange',
  about_contact: 'You can write to us:',
  about_assistance: 'When you need help',
  about_law_enforcement: 'For police and courts',
  about_marketing: 'For the press and partners',
  our_story_in_number: 'Our story in numbers',
  years_in_business: 'Years in business',
  trading_volume: 'Traded so far',
  supported_countries: 'Countries',
  join_our_team: 'Join our team',
  join_our_team_description: 'We build an exchange that people trust with their own money. See where you could help.',

  // What we offer
  explore_now: 'Take a look',
  explore_more: 'See more',
  convert_everything_instantly: 'Turn one coin into another',
  swap_product_description: 'You see what you get before you confirm.',
  liquidity: 'Pools',
  boost_your_passive_income: 'Earn a share of the swap fees',
  liquidity_product_description:
    'Put coins into a pool. The more people swap in it, the more you earn. Prices can also move against you.',
  borrow_and_lend_crypto_in_a_second: 'Lend coins, or borrow against them',
  lending_product_description: 'Lend what you have and earn interest, or use it as collateral for a loan.',
  safely_store_your_crypto: 'Keep all your coins in one place',
  wallet_product_description: 'Deposit, withdraw and send coins, and follow what they are worth.',
  vantorix_apps: 'Vantorix on your phone',
  trade_anytime_anywhere: 'Trade wherever you are',

  // The press
  vantorix_in_the_news: 'Vantorix in the news',
  vantorix_in_media: 'What the press writes',
  vantorix_in_media_description: 'Read what others say about us.',

  // Reaching us
  contact_us: 'Contact us',
  love_to_hear_from_you: "We're happy to hear from you.",
  email: 'Email',

  // A country's own page
  register_enjoy_0_fees: 'Create account and trade without fees',
};
