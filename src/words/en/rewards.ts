/*
 * Maps keys to English wording for invitations, rewards, locked money, vouchers, cashback and
 * games. Fixed wording is a plain string; wording with details in it is a function that takes one
 * object of named values and returns the finished string. Nothing is calculated, rounded or
 * formatted here, so amounts, dates and percentages have to arrive ready to show. Several promises
 * come in three versions, for no verification, a verified phone number or a verified identity, and
 * the caller has to pick the one that matches the condition in force.
 */
import type { Values } from '@/i18n/table';

/** Inviting friends, vouchers and gifts. */
export const rewards = {
  // Inviting friends
  earn_passive: 'Invite friends, earn with them',
  refer_friends_profit_text: 'You get a share of our fee when your friends buy coins.',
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
  enter_email: "Friend's email",
  referralCompleted: 'Done',
  referral_earn_together: 'Invite a friend, get a reward each',
  // The two rewards need their own unit, while volume must be a bare number because USDT follows
  // it in the text. With "5 USDT", "3 USDT", 100 and 30, it reads: You get 5 USDT and your friend
  // gets 3 USDT once your friend has bought or sold coins worth 100 USDT for money within 30 days
  // of joining.
  referral_promise_campaign: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `You get ${forYou} and your friend gets ${forFriend} once your friend has bought or sold coins worth ${volume} USDT for money within ${days} days of joining.`,
  // Takes the same four values as the campaign version, so a caller can switch between them by key
  // alone. What differs is the added condition of a verified phone number.
  referral_promise_phone_verified: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `You get ${forYou} and your friend gets ${forFriend} if your friend verifies their phone number and buys or sells coins worth ${volume} USDT for money within ${days} days of joining.`,
  // The strictest of the three promises: an identity check on top of the trades. A verified phone
  // number isn't mentioned, so this text must not be used where both are required.
  referral_promise_document_verified: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `You get ${forYou} and your friend gets ${forFriend} if your friend verifies their identity and buys or sells coins worth ${volume} USDT for money within ${days} days of joining.`,
  // The percent sign is added here, so 20 becomes "20%" and "20%" would show the sign twice.
  referral_promise_share: ({ percentage }: Values<'percentage'>) =>
    `You get ${percentage}% of our fee when a friend you invited buys coins from other people, or swaps money for coins at market price.`,
  referral_link: 'your invite link',
  referral_share: 'Share my link',
  referral_message: 'Join me on Vantorix: people here buy and sell coins from each other.',
  // Written to be sent to the friend, so "you" is the person invited, not the one who shares. That
  // is why it has a single reward, the friend's own, in place of forYou and forFriend.
  referral_message_campaign: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `Join me on Vantorix and get ${reward} once you have bought or sold coins worth ${volume} USDT for money within ${days} days of joining.`,
  // The condition has to match the promise shown to the inviter, or the two people would be told
  // different rules for the same reward.
  referral_message_phone_verified: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `Join me on Vantorix and get ${reward} if you verify your phone number and buy or sell coins worth ${volume} USDT for money within ${days} days of joining.`,
  // Counterpart of referral_promise_document_verified, told from the friend's side.
  referral_message_document_verified: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `Join me on Vantorix and get ${reward} if you verify your identity and buy or sell coins worth ${volume} USDT for money within ${days} days of joining.`,
  referral_inviters: 'People who invite',
  referral_earned: 'Earned so far',
  referral_verified: 'Of them, identity verified',
  referral_friends_traded: 'Friends who brought a reward',
  referral_friends_waiting: "Friends you're waiting for",
  // The amount brings its own coin, as nothing follows it.
  referral_amount_waiting: ({ amount }: Values<'amount'>) => `Waiting: ${amount}`,
  // For the person who invited: the friends have to meet the conditions. "Any required
  // verification" keeps the sentence true whichever check applies, so one text serves all three
  // versions.
  referral_waiting_referrer: ({ days }: Values<'days'>) =>
    `Yours if your friends trade enough and complete any required verification within ${days} days of joining`,
  // The same wait seen by the person who was invited, who has to trade and verify in person.
  referral_waiting_referee: ({ days }: Values<'days'>) =>
    `Yours if you trade enough and complete any required verification within ${days} days of joining`,
  referral_show_friends: 'See my friends',
  referral_own_pending: 'A reward is waiting for you',
  referral_own_processed: 'You got a reward because a friend invited you',
  // Both volume and traded are followed by USDT and so must be bare numbers in that currency. With
  // volume 100 and traded 40, the reader sees the target of 100 USDT and "So far: 40 USDT", and
  // has to work out the missing 60 alone.
  referral_own_progress_campaign: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `A friend invited you. It's yours once you have bought or sold coins worth ${volume} USDT for money within ${days} days of joining. So far: ${traded} USDT.`,
  // Shows progress in trades only. A user who has traded enough may still be waiting because the
  // identity check is open, and the sentence names that condition first.
  referral_own_progress_document_verified: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `A friend invited you. It's yours if you verify your identity and buy or sell coins worth ${volume} USDT for money within ${days} days of joining. So far: ${traded} USDT.`,
  referral_own_progress_phone_verified: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `A friend invited you. It's yours if you verify your phone number and buy or sell coins worth ${volume} USDT for money within ${days} days of joining. So far: ${traded} USDT.`,
  referral_swaps_count: 'Swaps can count too.',
  referral_how: 'How it works',
  referral_step_share: 'Share your link',
  referral_step_share_text: 'Send it to friends, or let them scan its QR code.',
  referral_step_join: 'Your friend joins',
  referral_step_join_text: 'They create an account with your link and buy coins.',
  referral_step_trade: 'Your friend joins and trades',
  referral_step_reward: 'The reward comes to your wallet',
  // The number stands after a colon, so the same wording fits 0, 1 and 5 without a singular form.
  // Other counts in this table do the same.
  referral_link_friends: ({ count }: Values<'count'>) => `Friends who came: ${count}`,
  referral_link_default: 'In use',
  referral_link_make_default: 'Use this link',
  referral_tier_1: 'My friends',
  referral_tier_2: 'Friends of friends',
  referral_joined: ({ date }: Values<'date'>) => `Joined ${date}`,
  referral_no_friends: 'No friends here yet. To invite some, share your link.',
  referral_no_friends_here: 'No friends here.',
  referral_traded: ({ amount }: Values<'amount'>) => `Traded: ${amount}`,
  referral_tab_all: 'All',
  referral_tab_pending: 'Waiting',
  referral_tab_processed: 'Done',
  referral_tab_expired: 'Expired',
  // A full stop follows the name directly, so the username must come without punctuation or
  // trailing space.
  referral_reminded: ({ username }: Values<'username'>) => `We've reminded ${username}.`,

  // Money that is still locked. The amount stands above these.
  frozen_title: ({ coin }: Values<'coin'>) => `Locked ${coin}`,
  frozen_explanation: 'What each amount waits for, and what sets it free.',
  frozen_none: 'Nothing is locked.',
  frozen_see_details: 'See details',
  frozen_for_trade: 'In a trade, until it is completed or cancelled',
  frozen_for_withdrawal: 'In a withdrawal, until it has left or is cancelled',
  frozen_for_order: 'In a swap order, until it is filled or cancelled',
  frozen_for_investment: 'Collateral for a loan, or on its way into an investment or a loan',
  frozen_for_mission: 'Set aside for your missions, until they are completed, deleted or over',
  frozen_for_payment: 'In a payment that is being made',
  frozen_for_gift: 'In a gift that no one has taken yet',
  frozen_for_other: 'Set aside for something that is still under way',
  frozen_deposit_unproved: "In a deposit, until it's proven that the bank account is yours",
  amount_kovra_locked_on_blockchain: 'Locked on the chain',
  kovra_frozen_description: 'Your friends have to verify their identity first.',
  pending_referrer_give_away_amount: 'Yours as soon as your friends have verified their identity',
  // Explains an amount that waits on other people: it counts the friends whose identity check is
  // still open, not all those invited.
  referred_friends_without_document_verification: ({ count }: Values<'count'>) =>
    `Friends who still need to verify their identity: ${count}`,
  pending_fiat_withdrawal_amount: 'In a withdrawal, until it has left or is cancelled',
  coin_amount_locked_profit_share: 'Your bonus, once you have made your first trade',
  // Expects just the coin's name or symbol, because the amount stands above this line. "DOGE" and
  // 30 give "Your DOGE reward for joining through a friend", with a limit of 30 days.
  coin_amount_locked_reward_as_refereree: ({ coin, days }: Values<'coin' | 'days'>) =>
    `Your ${coin} reward for joining through a friend, if you trade enough and complete any required verification within ${days} days of joining`,
  // Differs from the one above in who must act: here the friends' trades and checks free the
  // money, and the reader can only wait.
  coin_amount_locked_reward_as_referrer: ({ coin, days }: Values<'coin' | 'days'>) =>
    `Your ${coin} reward for inviting friends, if they trade enough and complete any required verification within ${days} days of joining`,

  // How to get a reward
  how_to_get_your_reward: 'How to get your reward',
  verify_your_document: 'Verify your identity',
  verify_your_phone_number: 'Verify your phone number',
  successful_setup_profile: 'Done.',
  please_verify_document: 'It takes a few minutes and your ID.',
  reward_documents_in_review: "We're still checking your documents.",
  reward_documents_refused: "We can't take new documents from you.",
  please_verify_phone: 'We send you a code.',
  buy_sell_swap_crypto_fiat: 'Buy or sell coins for money',
  buy_sell_swap_cryptocurrency: 'Buy, sell or swap coins',
  landing_buy_now: 'Buy',
  landing_sell_now: 'Sell',
  landing_swap_now: 'Swap',
  // Speaks of a total, so several smaller trades add up: with 100, trades of 60 and 40 are enough.
  buy_or_sell_total_value: ({ value }: Values<'value'>) => `Trade for at least ${value} USDT in total.`,
  // Narrows the rule to trades between coins and one currency, so it fits only where swaps from
  // coin to coin don't count.
  buy_or_sell_total_value_with_fiat: ({ value, fiat }: Values<'value' | 'fiat'>) =>
    `Trade for at least ${value} USDT in total, between coins and ${fiat}.`,
  // The value is called day here, while the other texts with a time limit use days. Passing it
  // under the other name would leave this one without a number.
  qualified_trade_volume_within_days: ({ day }: Values<'day'>) => `Only trades within ${day} days of joining count.`,
  // Expects the pairs already joined into one piece of text, as it adds no separators of its own.
  swap_coin_pairs_not_count: ({ pairs }: Values<'pairs'>) => `Swaps in these pairs don't count: ${pairs}.`,
  wait_for_friends: ({ count }: Values<'count'>) => `Friends you're waiting for: ${count}`,
  // The value applies to each friend separately. With 100 and three friends, each has to reach 100
  // USDT; 300 traded by one of them doesn't count for the others.
  they_need_to_kyc_level_1_and_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `Within ${days} days of joining, each verifies their phone number, and buys or sells coins worth ${value} USDT for money.`,
  // Level 2 in the key stands for the identity check in the text, where level 1 stands for the
  // phone number.
  they_need_to_kyc_level_2_and_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `Within ${days} days of joining, each verifies their identity, and buys or sells coins worth ${value} USDT for money.`,
  // For rewards without a verification step. Using it where one is needed would leave friends
  // trading without knowing what still holds up the reward.
  they_need_to_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `Within ${days} days of joining, each buys or sells coins worth ${value} USDT for money.`,
  get_free_coin: ({ coin }: Values<'coin'>) => `Get your ${coin}`,
  // The reader's share comes first. Both amounts need their units, since they can differ.
  get_amount_of_dollar_in_coin_for_both: ({ own, other }: Values<'own' | 'other'>) =>
    `${own} for you, and ${other} for your friend`,
  first_trade_bonus_trade: 'Make your first trade',
  first_trade_bonus_paid: 'The bonus comes to your wallet',
  // Percentage is a bare number and amount has its unit. With 10 and "5 USDT", trading 30 USDT
  // would bring 3, while trading 80 would bring 5 instead of 8 because of the limit.
  first_trade_bonus_share: ({ percentage, amount }: Values<'percentage' | 'amount'>) =>
    `${percentage}% of what you trade, up to ${amount}`,
  first_trade_bonus_up_to: ({ amount }: Values<'amount'>) => `Up to ${amount}`,

  // Vouchers
  reward_center_description: 'Your vouchers, and what you get for them.',
  reward_center_list: 'Your vouchers',
  reward_center_valid: 'Valid',
  reward_center_expired: 'Ended',
  reward_center_placeholder: 'Voucher code',
  apply: 'Add',
  reward_center_use_now: 'Use it',
  reward_center_exp: 'Valid until',
  valid_from: 'Valid from',
  // Least is the smallest swap that qualifies and most is the largest cashback, so they limit
  // different things. With 10, "20 USDT" and "3 USDT", a swap of 15 brings nothing, one of 20
  // brings 2, and one of 50 brings 3 rather than 5.
  reward_center_cashback: ({ percentage, least, most }: Values<'percentage' | 'least' | 'most'>) =>
    `${percentage}% back on a swap of at least ${least}, up to ${most}.`,
  // States what a voucher will bring; the next entry says the same once the money has arrived.
  // Showing the wrong one would announce money that isn't there yet.
  reward_center_brings: ({ amount }: Values<'amount'>) => `${amount} for your wallet.`,
  reward_center_brought: ({ amount }: Values<'amount'>) => `${amount} is in your wallet.`,
  reward_center_used: 'You have used this voucher.',
  reward_center_lapsed: 'This voucher has expired.',
  reward_center_added: ({ title }: Values<'title'>) => `Added to your vouchers: ${title}`,
  reward_center_voucher: 'Your voucher',
  reward_center_none: 'No vouchers yet. If you have a code, add it above.',
  reward_center_none_expired: 'No used or expired vouchers.',

  // Cashback of swaps
  cashback_promise: ({ percentage, least }: Values<'percentage' | 'least'>) =>
    `${percentage}% back on each swap of at least ${least}, as long as there is some left.`,
  // Belongs with the condition "as long as there is some left" in cashback_promise: this is the
  // amount that can run out.
  cashback_left: ({ amount }: Values<'amount'>) => `Left now: ${amount}.`,
  cashback_until: ({ date }: Values<'date'>) => `Ends on ${date}.`,

  // Games
  ongoing: 'Running',
  upcoming: 'Soon',
  ended: 'Over',
  gamehub_none: 'No games right now. Come back soon.',
  gamehub_list: 'Games',
  cano_h1_gamehub: 'Game hub',
  gamehub_description: 'Small games for a short break.',
};
