/*
 * Maps keys to English wording for invitations, distributors and lucky draws, including texts that
 * need bold type or links. An entry is a string, a function that returns a string, or a function
 * that returns JSX, so callers have to handle all three. Functions that build strings take Values,
 * and those that build JSX take Nodes, because an element put into a template string would turn
 * into "[object Object]". No entry picks a variant or checks a condition: the caller does that and
 * passes the details in.
 */
import type { Nodes, Values } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { marketingEmail } from '@/ui/markup/addresses';

/**
 * Texts with JSX are functions, so their elements are made when the text is asked for and not on
 * import. The same goes for marketingEmail(), which is called for both the link and its label and
 * so keeps the two alike.
 */
export const rewardsGifts = {
  // Games
  game_unknown: "We can't find this game",
  game_refused: "You can't play this game right now. Try again later.",

  // Inviting friends
  new_referral_terms_2: () => (
    <VText>
      You earn commission only on friends who:{'\n'} - buy coins with "Buy from the best offer" or from the list of
      offers on the "Market" page{'\n'} - buy coins with their country's currency using "Swap at market price"{' '}
      <VText italic>(no commission on "Swap at your price")</VText>.
    </VText>
  ),
  rate_app_popup_title: 'How do you like Vantorix?',
  rate_app_text: 'Your review helps others to choose. It takes a minute.',
  rate_app_text_in_za: 'Your review helps others in South Africa to choose. It takes a minute.',
  review_now: 'Write a review',
  // The reward and the percentage are written into the sentence, so a change in either has to be
  // made here by hand. JSX drops a line break together with the spaces around it, and {' '} puts
  // back the space between "and" and the bold part.
  referral_reward_description: () => (
    <VText>
      Invite a friend now and earn <VText bold>200 DOGE for free</VText> and{' '}
      <VText bold>over 40% lifetime commission!</VText>
    </VText>
  ),
  // Only the reward can be passed in. The 2 BTC that the friend has to trade is fixed in the
  // wording, so this entry fits no other target.
  referral_reward_one_time_at_two_btc: ({ amount }: Nodes<'amount'>) => (
    <VText>
      Get <VText bold>{amount}</VText> once your friend has traded 2 BTC.
    </VText>
  ),
  // Takes no values: the 20% is part of the text, and so is the statement that people brought
  // indirectly count too.
  referral_reward_twenty_percent_in_one_year: () => (
    <VText>
      Instantly earn <VText bold>20%</VText> of what Vantorix makes from everyone you bring, directly or indirectly.
    </VText>
  ),
  // The same amount is shown for both people, so this can't describe a bonus that differs between
  // them. With "1 USDT" and 3, each side gets 1 USDT on each of the friend's first 3 trades, 3
  // USDT in all.
  referral_reward_two_sides: ({ amount, maxTimes }: Nodes<'amount' | 'maxTimes'>) => (
    <VText>
      Instantly earn <VText bold>{amount}</VText> for yourself and <VText bold>{amount}</VText> for your friend on each
      of your friend's first <VText bold>{maxTimes}</VText> trades.
    </VText>
  ),
  // States the limit for each friend, not for all friends together. maxTimes has to be the number
  // given to referral_reward_two_sides, or the offer and its terms would contradict each other.
  referral_terms_two_sides: ({ maxTimes }: Nodes<'maxTimes'>) => (
    <VText>
      You can get this bonus up to <VText bold>{maxTimes} times</VText> for each friend. We may refuse it if we detect
      attempted fraud.
    </VText>
  ),
  invitation_email_sent: ({ email }: Values<'email'>) => `We've sent your invitation to ${email}.`,
  // Level 1 means a phone number. The text has no full stop and starts with the action, so it
  // reads as a task and not as a sentence about someone.
  what_your_friend_need_to_do_kyc_level_1_description: ({
    requiredTradeVolumeInUsdt,
    days,
  }: Values<'requiredTradeVolumeInUsdt' | 'days'>) =>
    `Verify a phone number and buy or sell coins worth at least ${requiredTradeVolumeInUsdt} USDT for money within ${days} days of joining`,
  // Takes the same values as level 1 but asks for the identity check. The volume must come without
  // a unit, as USDT follows it.
  what_your_friend_need_to_do_kyc_level_2_description: ({
    requiredTradeVolumeInUsdt,
    days,
  }: Values<'requiredTradeVolumeInUsdt' | 'days'>) =>
    `Pass the identity check and buy or sell coins worth at least ${requiredTradeVolumeInUsdt} USDT for money within ${days} days of joining`,
  // Expects a coin's name or symbol and no amount; "DOGE" gives "DOGE rewards paid out".
  coin_rewards_given: ({ coin }: Values<'coin'>) => `${coin} rewards paid out`,

  // Distributors
  advertisement_assets_description: () => (
    <VText>
      Logos and pictures to promote Vantorix with. Need something else? Write to{' '}
      <ExternalLink href={`mailto:${marketingEmail()}`}>{marketingEmail()}</ExternalLink>.
    </VText>
  ),

  // Lucky draws
  lucky_trade_due_date: ({ campaign_name, due_date }: Values<'campaign_name' | 'due_date'>) =>
    `${campaign_name} ends on ${due_date}`,
  lucky_trade_congrats: 'Congratulations',
  // The ten gift texts take the same two values, so one can replace another without a change in
  // the caller. The amount needs its coin, and the date must already be formatted.
  lucky_trade_coin_gift1: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount} is in your wallet. The draw runs until ${due_date}.`,
  lucky_trade_coin_gift2: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `You won ${amount}. It's in your wallet. The draw runs until ${due_date}.`,
  // The words "on top" suggest a gift in addition to something else, unlike the neutral variants
  // around it.
  lucky_trade_coin_gift3: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount} on top, just for you. The draws go on until ${due_date}.`,
  lucky_trade_coin_gift4: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Today is your lucky day: you won ${amount}. The draw ends on ${due_date}.`,
  lucky_trade_coin_gift5: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `A small thank-you from us: ${amount}. The next gifts are drawn until ${due_date}.`,
  lucky_trade_coin_gift6: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount} found its way into your wallet. The draw ends on ${due_date}.`,
  // Mentions friends, so it also works as an invitation; variant 10 ends in the same way.
  lucky_trade_coin_gift7: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `You won ${amount}. Friends can win too, until ${due_date}.`,
  lucky_trade_coin_gift8: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `You won ${amount}. The draws go on until ${due_date}.`,
  lucky_trade_coin_gift9: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `You won ${amount}. The next gifts are drawn until ${due_date}.`,
  lucky_trade_coin_gift10: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `This one is on us: ${amount}. Friends can win too, until ${due_date}.`,
  // The texts for a draw without a gift take just the username, with no amount or date. They
  // aren't in the order of their numbers: 2 comes after 12, so look for a key by name before
  // adding one.
  lucky_trade_good_luck_next_time1: ({ username }: Values<'username'>) =>
    `No gift this time, ${username}. The next draw is a new chance.`,
  lucky_trade_good_luck_next_time3: ({ username }: Values<'username'>) =>
    `No gift this time, ${username}. Maybe the next draw brings one.`,
  lucky_trade_good_luck_next_time4: ({ username }: Values<'username'>) =>
    `Not this time, ${username}. Better luck in the next draw.`,
  lucky_trade_good_luck_next_time5: ({ username }: Values<'username'>) =>
    `No gift today, ${username}. Maybe next time.`,
  lucky_trade_good_luck_next_time6: ({ username }: Values<'username'>) =>
    `The gifts went to others this time, ${username}. The next one can be yours.`,
  lucky_trade_good_luck_next_time7: ({ username }: Values<'username'>) =>
    `Others were luckier this time, ${username}. Next time it may be you.`,
  lucky_trade_good_luck_next_time8: ({ username }: Values<'username'>) =>
    `Nothing won, nothing lost, ${username}. The next draw is another chance.`,
  lucky_trade_good_luck_next_time9: ({ username }: Values<'username'>) =>
    `This draw had nothing for you, ${username}. Thanks for being here.`,
  lucky_trade_good_luck_next_time10: ({ username }: Values<'username'>) =>
    `This one brought no gift, ${username}. The next one may.`,
  lucky_trade_good_luck_next_time11: ({ username }: Values<'username'>) =>
    `A quiet draw today, ${username}. Good luck for the next one.`,
  lucky_trade_good_luck_next_time12: ({ username }: Values<'username'>) =>
    `Thanks for taking part, ${username}. See you at the next draw.`,
  // The one variant of this group that is JSX, because the name is in bold. It therefore takes
  // Nodes, and its result can't be used where a plain string is needed. Variant 13 is a fixed
  // string and isn't called at all.
  lucky_trade_good_luck_next_time2: ({ username }: Nodes<'username'>) => (
    <VText>
      Hey, <VText bold>{username}</VText>: no gift this time. The next draw is another chance. #Pellucor
    </VText>
  ),
  lucky_trade_good_luck_next_time13: 'No gift this time. Your next trade takes part again. #Pellucor',
  // For trades too small to take part, which is a different case from taking part and winning
  // nothing. The minimum itself counts: with 10, a trade of exactly 10 USDT gets a turn. This is
  // the one variant of its group that also needs a username.
  lucky_trade_trade_more1: ({ min_volume_usdt, username }: Nodes<'min_volume_usdt' | 'username'>) => (
    <VText>
      <VText bold>{username}</VText>, the universe wants you to know: only amounts of at least{' '}
      <VText bold>{min_volume_usdt} USDT</VText> get a turn in the lucky draw. #Pellucor
    </VText>
  ),
  // Needs the minimum alone, as a bare number. The {' '} before the bold part keeps "least" and
  // the number apart across the line break.
  lucky_trade_trade_more2: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      This amount was too small for the draw. The universe gives its gifts to amounts of at least{' '}
      <VText bold>{min_volume_usdt} USDT</VText>. #Pellucor
    </VText>
  ),
  lucky_trade_trade_more3: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      No turn in the draw this time. Amounts of at least <VText bold>{min_volume_usdt} USDT</VText> have a chance to win
      something special. #Pellucor
    </VText>
  ),
  // Opens with "Almost!", yet receives only the minimum and not the traded amount, so it says the
  // same however far below the minimum the trade was.
  lucky_trade_trade_more4: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      Almost! Make your next trade at least <VText bold>{min_volume_usdt} USDT</VText>, and a special gift could be
      yours. #Pellucor
    </VText>
  ),
  trade_more_for_more_gift: 'Trade more, get more gifts',
  reward_center_use: 'Use',
  reward_center_use_later: 'Use later',
};
