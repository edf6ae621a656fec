import type { Nodes, Values } from '@/i18n/table';
import { ExternalLink, Li, Ul, VText } from '@/ui/markup';
import { helpArticle, marketingEmail, siteName } from '@/ui/markup/addresses';

export const community = {
  // Games
  game_unknown: "We can't find this game",
  game_refused: "You can't play this game right now.",

  // Inviting friends
  new_referral_terms_2: () => (
    <VText>
      You earn commission only on friends who:{'\n'} - buy coins with "Buy now" or from the list of sell offers on the
      "Buy and Sell (P2P)" page{'\n'} - buy coins with their country's currency using "Swap at market price"{' '}
      <VText italic>(no commission on "Swap at your price")</VText>.
    </VText>
  ),
  rate_app_popup_title: 'How do you like Vantorix?',
  rate_app_text: 'Your review helps others to choose. It takes a minute.',
  rate_app_text_in_za: 'Your review helps others in South Africa to choose. It takes a minute.',
  review_now: 'Write a review',
  referral_reward_description: () => (
    <VText>
      Invite a friend now and earn <VText bold>200 DOGE for free</VText> and{' '}
      <VText bold>over 40% lifetime commission!</VText>
    </VText>
  ),
  referral_reward_one_time_at_two_btc: ({ amount }: Nodes<'amount'>) => (
    <VText>
      Get <VText bold>{amount}</VText> once your friend has traded 2 BTC.
    </VText>
  ),
  referral_reward_twenty_percent_in_one_year: () => (
    <VText>
      Instantly earn <VText bold>20%</VText> of what Vantorix makes from everyone you bring, directly or indirectly.
    </VText>
  ),
  referral_reward_two_sides: ({ amount, maxTimes }: Nodes<'amount' | 'maxTimes'>) => (
    <VText>
      Instantly earn <VText bold>{amount}</VText> for yourself and <VText bold>{amount}</VText> for your friend on each
      of your friend's first <VText bold>{maxTimes}</VText> trades.
    </VText>
  ),
  referral_terms_two_sides: ({ maxTimes }: Nodes<'maxTimes'>) => (
    <VText>
      You can get this bonus up to <VText bold>{maxTimes} times</VText> for each friend. We may refuse it if we detect
      attempted fraud.
    </VText>
  ),
  invitation_email_sent: ({ email }: Values<'email'>) => `We've sent your invitation to ${email}.`,
  what_your_friend_need_to_do_kyc_level_1_description: ({
    days,
    requiredTradeVolumeInUsdt,
  }: Values<'days' | 'requiredTradeVolumeInUsdt'>) =>
    `Verify to KYC level 1 and trade at least ${requiredTradeVolumeInUsdt} USDT within ${days} days`,
  what_your_friend_need_to_do_kyc_level_2_description: ({
    days,
    requiredTradeVolumeInUsdt,
  }: Values<'days' | 'requiredTradeVolumeInUsdt'>) =>
    `Verify to KYC level 2 and trade at least ${requiredTradeVolumeInUsdt} USDT within ${days} days`,
  need_verify_to_receive_reward: () => (
    <VText>
      Complete{' '}
      <ExternalLink href={helpArticle(2460994, 'en')} target="_blank">
        KYC Level 2
      </ExternalLink>{' '}
      to get your reward after the course.
    </VText>
  ),
  sharing_minimum_words: ({ number }: Values<'number'>) => `Write at least ${number} characters.`,
  coin_rewards_given: ({ coin }: Values<'coin'>) => `${coin} rewards paid out`,

  // Mining KOVRA together
  kovra_bonus_new_signup_description: ({ bonus_new_signup }: Nodes<'bonus_new_signup'>) => (
    <VText>
      Get <VText bold>{bonus_new_signup} KOVRA</VText> for every friend who signs up.
    </VText>
  ),
  view_rule_detail2: ({ kovra_new_signup_bonus }: Nodes<'kovra_new_signup_bonus'>) => (
    <VText>
      For every new sign-up you invite, you get <VText bold>{kovra_new_signup_bonus} KOVRA</VText>
    </VText>
  ),
  view_rule_detail3: ({ kovra_newbie_bonus }: Nodes<'kovra_newbie_bonus'>) => (
    <VText>
      For every newbie you invite, you get <VText bold>{kovra_newbie_bonus} KOVRA</VText>
    </VText>
  ),
  locked_room_desciption: ({ kovra_locked }: Values<'kovra_locked'>) =>
    `${kovra_locked} KOVRA of your rewards is locked until all members of these rooms have verified their identity.`,
  expired_description: () => (
    <VText>
      If there still <VText bold>aren't enough members</VText> when the time is up, the room closes automatically and
      you <VText bold>get no reward</VText> from it. You can then create or join another room.
    </VText>
  ),
  expired_rule: () => (
    <VText>
      A room expires <VText bold>24 hours</VText> after it was created.
    </VText>
  ),
  room_alert_need_newbie: ({ need_newbie }: Nodes<'need_newbie'>) => (
    <VText size={16}>
      This room can't start without newbies. <VText bold>Still to invite: {need_newbie}</VText>. A newbie is someone
      who's never mined before.
    </VText>
  ),
  room_alert_need_veteran: ({ need_newbie }: Nodes<'need_newbie'>) => (
    <VText size={16}>
      Members this room still needs: {need_newbie}. <VText bold>Invite</VText> more people to start mining.
    </VText>
  ),
  room_alert_need_miner: ({ newbie_need, veteran_need }: Nodes<'newbie_need' | 'veteran_need'>) => (
    <VText>
      To start mining, this room still needs{' '}
      <VText bold>
        veterans: {veteran_need}, newbies: {newbie_need}
      </VText>
      .
    </VText>
  ),
  room_challenge_kovra_bonus_new_signup: () => (
    <VText>
      <VText bold>1 KOVRA</VText> for every new sign-up you invite
    </VText>
  ),
  room_challenge_kovra_bonus_newbie: () => (
    <VText>
      <VText bold>0.2 KOVRA</VText> for every newbie you invite
    </VText>
  ),
  room_challenge_need_invited_miner: ({ countInvited }: Nodes<'countInvited'>) => (
    <VText>
      New sign-ups you still need to invite: <VText bold>{countInvited}</VText>. Then you're on the leaderboard.
    </VText>
  ),
  room_challenge_need_kyc: () => (
    <VText>
      Verify to KYC level 2 before you join. <ExternalLink href={helpArticle(2460994, 'en')}>KYC guide</ExternalLink>
    </VText>
  ),
  room_challenge_no_miner_in_ranking: () => (
    <VText>
      No one is on the leaderboard yet. Be the first: invite at least <VText bold>2 new sign-ups</VText>.
    </VText>
  ),
  room_challenge_ranking_top5: () => (
    <VText>
      The <VText bold>top 10</VText> miners who invite the most new sign-ups <VText bold>take 80%</VText> of the total
      prize.
    </VText>
  ),
  room_challenge_require_unlock_reward: ({ countInvited, prizePool }: Nodes<'countInvited' | 'prizePool'>) => (
    <VText>
      <VText bold>{prizePool}</VText> prize pool: unlocked once someone has invited at least{' '}
      <VText bold>{countInvited} new sign-ups</VText>.
    </VText>
  ),
  room_challenge_room_need_miner: ({ countInvited, nextPrizePool }: Nodes<'countInvited' | 'nextPrizePool'>) => (
    <VText>
      New sign-ups this room still needs: <VText bold>{countInvited}</VText>. They unlock the prize pool of{' '}
      <VText bold>{nextPrizePool}</VText>.
    </VText>
  ),
  room_challenge_your_rank: ({ countInvited, rank }: Nodes<'countInvited' | 'rank'>) => (
    <VText>
      You're <VText bold>#{rank}</VText>. New sign-ups you've invited: <VText bold>{countInvited}</VText>
    </VText>
  ),

  // Distributors
  what_is_distributor_content: () => (
    <VText>
      Distributors bring Vantorix directly to people, through a network with its own branches.{'\n'}
      {'\n'}If you grow your network well, you earn more commission than in the referral programme.{'\n'}
      {'\n'}Note: this isn't the <ExternalLink href="/referral">referral programme</ExternalLink>. As a distributor, you
      can earn commission from both.
    </VText>
  ),
  distributor_benefit_content: () => (
    <VText>
      Join the Vantorix distributor network to raise your income and get much more:{'\n'}-{' '}
      <VText bold>Up to 39% commission</VText> on 9 levels{'\n'}- <VText bold>A share of the commission pools</VText>{' '}
      from level 6: distributors of the same level share a pool. The pools P6, P7, P8 and P9 each hold 0.25% of
      Vantorix's global revenue from your referrals' trades in the month{'\n'}-{' '}
      <VText bold>Sending and receiving money through the fiat wallet</VText>, free of charge between you and your
      referrals{'\n'}- <VText bold>Vantorix training</VText> that helps you grow your network.{' '}
      <ExternalLink href="/mission/mlm-training">Learn now!</ExternalLink>
    </VText>
  ),
  distributor_level_explanation: ({ linkToLevelsTable }: Nodes<'linkToLevelsTable'>) => (
    <VText>
      Your level depends on the total PV you earn in the month, as shown in <VText>{linkToLevelsTable}</VText>. The
      higher of this month's and last month's level counts.
    </VText>
  ),
  distributor_level_explanation_may: ({ linkToLevelsTable }: Nodes<'linkToLevelsTable'>) => (
    <VText>
      Your monthly level depends on two conditions:
      <Ul>
        <Li>
          The total PV you earn in the month, as shown in <VText>{linkToLevelsTable}</VText>
        </Li>
        <Li>At least two distributors one level below you</Li>
      </Ul>
      Your commission is based on the higher of this month's and last month's level.
    </VText>
  ),
  stop_distributors_program: () => (
    <VText>
      The distributor programme ended on 1 November 2021.{' '}
      <ExternalLink href="/forum/post/14062-announcement-the-distributor-program-is-officially-closed-a-new-opportunity-opens-for-effective-distributors?target=_blank">
        Learn more
      </ExternalLink>
    </VText>
  ),
  what_is_PV_content: () => (
    <VText>
      PV stands for profit value. 1 PV equals $1 of Vantorix revenue: for every $1 we make from your trades or your
      referrals' trades, you get 1 PV. See how PV is worked out{' '}
      <ExternalLink href="/mlm-course/16/lesson/40">here</ExternalLink>.
    </VText>
  ),
  receive_commissions_requirement_content: () => (
    <VText>
      To receive commission every month, meet these 2 requirements:{'\n'} - Complete the distributor training at:{' '}
      <ExternalLink href="/mlm-training">{siteName()}/mlm-training</ExternalLink>
      {'\n'} - Earn at least 100 PV in the month, together with your referrals. See how commission is worked out{' '}
      <ExternalLink href="/mlm-course/16/lesson/40">here</ExternalLink>.
    </VText>
  ),
  mlm_intro_training_information: ({ learnNowLink }: Nodes<'learnNowLink'>) => (
    <VText>
      Learn how to grow your network. <VText>{learnNowLink}</VText>
    </VText>
  ),
  mlm_qualified_condition_term: ({ qualifiedMlmProfitValueAmount }: Nodes<'qualifiedMlmProfitValueAmount'>) => (
    <VText>
      Earn at least <VText bold>{qualifiedMlmProfitValueAmount} PV</VText> in the month to qualify.
    </VText>
  ),
  need_more_pv_to_get_qualified: ({ morePv }: Nodes<'morePv'>) => (
    <VText>
      You need <VText bold>{morePv} PV</VText> more to qualify.
    </VText>
  ),
  count_downliners_with_tier: ({ downliners_count, from, tier }: Nodes<'downliners_count' | 'from' | 'tier'>) => (
    <VText>
      Your team: <VText bold>{downliners_count}</VText> in <VText bold>tier {tier}</VText> (since {from})
    </VText>
  ),
  ambassador_need_kyc_lv2: () => (
    <VText>
      To become a level 2 ambassador, you need KYC level 2.{' '}
      <ExternalLink href="/kovra/kyc">Verify to KYC level 2 now</ExternalLink>
    </VText>
  ),
  ambassador_need_referrals_up_level: ({ kycReferralsNeed }: Nodes<'kycReferralsNeed'>) => (
    <VText>
      Team members with KYC level 2 you still need for the next level: {kycReferralsNeed}. Invite more people and ask
      them to complete <ExternalLink href={helpArticle(2460994, 'en')}>KYC Level 2</ExternalLink>, or open{' '}
      <ExternalLink href="/kovra/kovra-downliners">your team list</ExternalLink> to see who you can help.
    </VText>
  ),
  ambassador_level_4_5_desc: ({ downlines, tier_1, tier_2 }: Values<'downlines' | 'tier_1' | 'tier_2'>) =>
    `With KYC level 2 and ${downlines} team members who have it too, you earn ${tier_1}% KOVRA from tier 1 and ${tier_2}% KOVRA from tier 2.`,
  level_in_month: ({ month }: Values<'month'>) => `Level in ${month}`,
  credit_user_have_points: ({ points }: Values<'points'>) => `Your points: ${points}`,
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
  lucky_trade_coin_gift1: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount} is in your wallet. You can win again until ${due_date}.`,
  lucky_trade_coin_gift2: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Luck paid you a visit: ${amount}. The draw runs until ${due_date}.`,
  lucky_trade_coin_gift3: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount} on top, just for you. There are more gifts until ${due_date}.`,
  lucky_trade_coin_gift4: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Today is your lucky day: you won ${amount}. Try your luck again until ${due_date}.`,
  lucky_trade_coin_gift5: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `A small thank-you from us: ${amount}. More are waiting until ${due_date}.`,
  lucky_trade_coin_gift6: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount} found its way into your wallet. The draw ends on ${due_date}.`,
  lucky_trade_coin_gift7: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `You won ${amount}. Friends who join until ${due_date} can win too.`,
  lucky_trade_coin_gift8: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Luck picked you: ${amount}. It may do so again until ${due_date}.`,
  lucky_trade_coin_gift9: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount} more than a minute ago. The next gifts are drawn until ${due_date}.`,
  lucky_trade_coin_gift10: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `This one is on us: ${amount}. Come back for more until ${due_date}.`,
  lucky_trade_good_luck_next_time1: ({ username }: Values<'username'>) =>
    `No gift this time, ${username}. The next draw is a new chance.`,
  lucky_trade_good_luck_next_time3: ({ username }: Values<'username'>) =>
    `Not today, ${username}. Luck likes people who come back.`,
  lucky_trade_good_luck_next_time4: ({ username }: Values<'username'>) =>
    `Almost, ${username}. Your next trade takes part again.`,
  lucky_trade_good_luck_next_time5: ({ username }: Values<'username'>) =>
    `Luck took a short break, ${username}. It's back for your next trade.`,
  lucky_trade_good_luck_next_time6: ({ username }: Values<'username'>) =>
    `The gifts went to others this time, ${username}. The next one can be yours.`,
  lucky_trade_good_luck_next_time7: ({ username }: Values<'username'>) =>
    `Keep going, ${username}: each trade is another ticket.`,
  lucky_trade_good_luck_next_time8: ({ username }: Values<'username'>) =>
    `Nothing won, nothing lost, ${username}. Try again with your next trade.`,
  lucky_trade_good_luck_next_time9: ({ username }: Values<'username'>) =>
    `Your turn will come, ${username}. Until then, thanks for trading with us.`,
  lucky_trade_good_luck_next_time10: ({ username }: Values<'username'>) =>
    `Luck went the other way this time, ${username}. It may find you at your next trade.`,
  lucky_trade_good_luck_next_time11: ({ username }: Values<'username'>) =>
    `A quiet draw today, ${username}. Tomorrow is another one.`,
  lucky_trade_good_luck_next_time12: ({ username }: Values<'username'>) =>
    `Thanks for taking part, ${username}. See you at the next draw.`,
  lucky_trade_good_luck_next_time2: ({ username }: Nodes<'username'>) => (
    <VText>
      Hey, <VText bold>{username}</VText>, the universe has a message for you: keep trading and your lucky gift may pop
      up next time. The more you trade, the bigger the gift. #Pellucor
    </VText>
  ),
  lucky_trade_good_luck_next_time13: 'A gift is on its way to you today. Trade now! #Pellucor',
  lucky_trade_trade_more1: ({ min_volume_usdt, username }: Nodes<'min_volume_usdt' | 'username'>) => (
    <VText>
      <VText bold>{username}</VText>, the universe wants you to know: trade for more than{' '}
      <VText bold>{min_volume_usdt} USDT</VText> to get a turn in the lucky draw. #Pellucor
    </VText>
  ),
  lucky_trade_trade_more2: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      So close! The universe gives its gifts to trades over <VText bold>{min_volume_usdt} USDT</VText>. #Pellucor
    </VText>
  ),
  lucky_trade_trade_more3: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      Oops, you almost got a gift! Trade for more than <VText bold>{min_volume_usdt} USDT</VText> for many chances to
      win something special. Trade now! #Pellucor
    </VText>
  ),
  lucky_trade_trade_more4: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      Almost! Make your next trade more than <VText bold>{min_volume_usdt} USDT</VText> and a special gift could be
      yours. #Pellucor
    </VText>
  ),
  trade_more_for_more_gift: 'Trade more, get more gifts',
  reward_center_use: 'Use',
  reward_center_use_later: 'Use later',
};
