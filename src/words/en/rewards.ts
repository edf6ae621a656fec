/** Inviting friends, vouchers and gifts. */
export const rewards = {
  // Inviting friends
  earn_passive: 'Invite friends, earn with them',
  refer_friends_profit_text: 'You get a share of the fees that your friends pay.',
  referral_join_now: 'Invite friends',
  referees_invited: 'Friends invited',
  grab_your_reward: 'Get your reward',
  remind_trade: 'Remind',
  invitation_expired: 'Expired',
  referral_ebook_title: 'A guide for your friends',
  referral_ebook_desc: 'It explains coins from the beginning.',
  referral_change_default_link_successfully: 'This is your link from now on.',
  chat_with_them_now: 'Write to them',
  referral_share_via_email: 'Invite by email',
  enter_email: "Your friend's email address",

  // Money that is still locked
  amount_kovra_locked_on_blockchain: 'locked on the chain',
  kovra_frozen_description: 'Your friends have to verify their identity first.',
  pending_referrer_give_away_amount: 'Yours as soon as your friends have traded',
  pending_fiat_withdrawal_amount: 'On its way to your bank',

  // How to get a reward
  how_to_get_your_reward: 'How to get your reward',
  verify_your_document: 'Verify your identity',
  verify_your_phone_number: 'Verify your phone number',
  successful_setup_profile: 'Done.',
  please_verify_document: 'It takes a few minutes and your ID.',
  please_verify_phone: 'We send you a code.',
  buy_sell_swap_crypto_fiat: 'Buy or sell coins for money',
  buy_sell_swap_cryptocurrency: 'Buy, sell or swap coins',
  landing_buy_now: 'Buy',
  landing_sell_now: 'Sell',
  landing_swap_now: 'Swap',

  // Vouchers and games
  reward_center_description: 'Your vouchers, and what they bring.',
  reward_center_list: 'Your vouchers',
  reward_center_valid: 'Valid',
  reward_center_expired: 'Expired',
  reward_center_placeholder: 'Voucher code',
  apply: 'Add',
  reward_center_use_now: 'Use it',
  reward_center_exp: 'Valid until',
  valid_from: 'Valid from',
  ongoing: 'Running',
  upcoming: 'Soon',
  ended: 'Over',
  gamehub_none: 'No games right now. Come back soon.',
  gamehub_list: 'Games',
  cano_h1_gamehub: 'Game hub',
  gamehub_description: 'Small games, played on your phone.',
};
