import type { Nodes, Values } from '@/i18n/table';
import { ExternalLink, Li, Ul, VText } from '@/ui/markup';
import { forumPost, helpArticle, marketingEmail, siteName } from '@/ui/markup/addresses';

export const community = {
  // Inviting friends
  new_referral_terms_2: () => (
    <VText>
      You get your reward when your friend{'\n'} - verifies their identity{'\n'} - trades within 30 days{' '}
      <VText italic>(deposits do not count)</VText>
    </VText>
  ),
  referral_reward_description: () => (
    <VText>
      Get <VText bold>200 DOGE for free</VText> and <VText bold>over 40% commission for life!</VText>
    </VText>
  ),
  referral_reward_one_time_at_two_btc: ({ amount }: Nodes<'amount'>) => (
    <VText>
      Get <VText bold>{amount}</VText> once your friend has traded 2 BTC.
    </VText>
  ),
  referral_reward_twenty_percent_in_one_year: () => (
    <VText>
      Get <VText bold>20%</VText> of your friend's trading fees for <VText bold>one year</VText>.
    </VText>
  ),
  referral_reward_two_sides: ({ amount, maxTimes }: Nodes<'amount' | 'maxTimes'>) => (
    <VText>
      You get <VText bold>{amount}</VText> and your friend gets <VText bold>{amount}</VText>, up to{' '}
      <VText bold>{maxTimes} times</VText>.
    </VText>
  ),
  referral_terms_two_sides: ({ maxTimes }: Nodes<'maxTimes'>) => (
    <VText>
      You can be rewarded up to <VText bold>{maxTimes} times</VText>.
    </VText>
  ),
  invitation_email_sent: ({ email }: Values<'email'>) => `We have sent your invitation to ${email}.`,
  wait_for_friends: ({ count }: Values<'count'>) => `${count} more friends to go`,
  referred_friends_without_document_verification: ({ count }: Values<'count'>) =>
    `${count} friends still have to verify their identity`,
  what_your_friend_need_to_do_kyc_level_1_description: ({
    days,
    requiredTradeVolumeInUsdt,
  }: Values<'days' | 'requiredTradeVolumeInUsdt'>) =>
    `Verify to level 1 and trade ${requiredTradeVolumeInUsdt} USDT within ${days} days`,
  what_your_friend_need_to_do_kyc_level_2_description: ({
    days,
    requiredTradeVolumeInUsdt,
  }: Values<'days' | 'requiredTradeVolumeInUsdt'>) =>
    `Verify to level 2 and trade ${requiredTradeVolumeInUsdt} USDT within ${days} days`,
  qualified_trade_volume_within_days: ({ day }: Values<'day'>) => `Traded within ${day} days`,
  need_verify_to_receive_reward: () => (
    <VText>
      Verify to <ExternalLink href={helpArticle(2460994, 'en')}>KYC Level 2</ExternalLink> to get your reward.
    </VText>
  ),
  first_time_trade_cashback_reward_promo: ({ formattedRewardAmount }: Nodes<'formattedRewardAmount'>) => (
    <VText>
      Get{' '}
      <VText color="success">
        <VText bold>{formattedRewardAmount}</VText> back
      </VText>{' '}
      on your first trade.
    </VText>
  ),
  sharing_minimum_words: ({ number }: Values<'number'>) => `Write at least ${number} words.`,
  get_free_coin: ({ coin }: Values<'coin'>) => `Get ${coin} for free`,
  coin_rewards_given: ({ coin }: Values<'coin'>) => `${coin} given as rewards`,
  coin_amount_locked_profit_share: ({ coinCurrency }: Values<'coinCurrency'>) =>
    `${coinCurrency} locked for profit share`,
  coin_amount_locked_reward_as_refereree: ({ coin }: Values<'coin'>) => `${coin} locked: reward for joining`,
  coin_amount_locked_reward_as_referrer: ({ coin }: Values<'coin'>) => `${coin} locked: reward for inviting`,

  // Mining KOVRA together
  explain: ({ coin }: Values<'coin'>) => `Mine ${coin} once a day on your phone.`,
  kovra_bonus_new_signup_description: ({ bonus_new_signup }: Nodes<'bonus_new_signup'>) => (
    <VText>
      Get <VText bold>{bonus_new_signup} KOVRA</VText> for every friend who signs up.
    </VText>
  ),
  view_rule_detail2: ({ kovra_new_signup_bonus }: Nodes<'kovra_new_signup_bonus'>) => (
    <VText>
      A new member brings <VText bold>{kovra_new_signup_bonus} KOVRA</VText>.
    </VText>
  ),
  view_rule_detail3: ({ kovra_newbie_bonus }: Nodes<'kovra_newbie_bonus'>) => (
    <VText>
      Their first mining brings <VText bold>{kovra_newbie_bonus} KOVRA</VText> more.
    </VText>
  ),
  locked_room_desciption: ({ kovra_locked }: Values<'kovra_locked'>) => `${kovra_locked} KOVRA wait in this room.`,
  room_alert_need_newbie: ({ need_newbie }: Nodes<'need_newbie'>) => (
    <VText size={16}>
      Invite <VText bold>{need_newbie}</VText> more new members.
    </VText>
  ),
  room_alert_need_veteran: ({ need_newbie }: Nodes<'need_newbie'>) => (
    <VText>
      Invite <VText bold>{need_newbie}</VText> more members who have mined before.
    </VText>
  ),
  room_alert_need_miner: ({ newbie_need, veteran_need }: Nodes<'newbie_need' | 'veteran_need'>) => (
    <VText>
      Still missing:{' '}
      <VText bold>
        {veteran_need} experienced and {newbie_need} new members
      </VText>
      .
    </VText>
  ),
  room_challenge_kovra_bonus_new_signup: () => (
    <VText>
      Extra KOVRA for <VText bold>every new member</VText>
    </VText>
  ),
  room_challenge_kovra_bonus_newbie: () => (
    <VText>
      Extra KOVRA for <VText bold>their first mining</VText>
    </VText>
  ),
  room_challenge_need_invited_miner: ({ countInvited }: Nodes<'countInvited'>) => (
    <VText>
      Invite <VText bold>{countInvited} new members</VText> to join the challenge.
    </VText>
  ),
  room_challenge_need_kyc: () => (
    <VText>
      Verify to <ExternalLink href={helpArticle(2460994, 'en')}>KYC Level 2</ExternalLink> to join the challenge.
    </VText>
  ),
  room_challenge_no_miner_in_ranking: () => (
    <VText>
      Nobody is ranked yet. Invite <VText bold>2 new members</VText> and be the first.
    </VText>
  ),
  room_challenge_ranking_top5: () => (
    <VText>
      The <VText bold>Top 10</VText> <VText bold>share 80%</VText> of the prize pool.
    </VText>
  ),
  room_challenge_require_unlock_reward: ({ countInvited, prizePool }: Nodes<'countInvited' | 'prizePool'>) => (
    <VText>
      To unlock <VText bold>{prizePool}</VText>, invite <VText bold>{countInvited} new members</VText>.
    </VText>
  ),
  room_challenge_room_need_miner: ({ countInvited, nextPrizePool }: Nodes<'countInvited' | 'nextPrizePool'>) => (
    <VText>
      <VText bold>{countInvited}</VText> more new members raise the prize pool to <VText bold>{nextPrizePool}</VText>.
    </VText>
  ),
  room_challenge_your_rank: ({ countInvited, rank }: Nodes<'countInvited' | 'rank'>) => (
    <VText>
      You are number <VText bold>{rank}</VText> with <VText bold>{countInvited} new members</VText>.
    </VText>
  ),

  // Distributors
  what_is_distributor_content: () => (
    <VText>
      A distributor brings people to Vantorix and earns a share of our fees. Start by{' '}
      <ExternalLink href="/referral">inviting friends</ExternalLink>.
    </VText>
  ),
  distributor_benefit_content: () => (
    <VText>
      As a distributor you get{'\n'}- <VText bold>a share of the fees</VText> of everybody you bring{'\n'}-{' '}
      <VText bold>a bonus</VText> for every level that you reach{'\n'}- <VText bold>help</VText> from a person of our
      team{'\n'}- <VText bold>free training</VText>. <ExternalLink href="/mission/mlm-course">Learn now!</ExternalLink>
    </VText>
  ),
  distributor_level_explanation: ({ linkToLevelsTable }: Nodes<'linkToLevelsTable'>) => (
    <VText>
      Your level depends on your team and its trades. See <VText>{linkToLevelsTable}</VText> for what each level brings.
    </VText>
  ),
  distributor_level_explanation_may: ({ linkToLevelsTable }: Nodes<'linkToLevelsTable'>) => (
    <VText>
      From May your level depends on:
      <Ul>
        <Li>
          the people you bring: see <VText>{linkToLevelsTable}</VText>
        </Li>
        <Li>what your team trades in a month</Li>
      </Ul>
      We count again on the first day of each month.
    </VText>
  ),
  stop_distributors_program: () => (
    <VText>
      The distributor programme has ended. <ExternalLink href={forumPost('distributors')}>Learn more</ExternalLink>
    </VText>
  ),
  what_is_PV_content: () => (
    <VText>
      PV are points: one for each $1 in fees that your team pays. More in{' '}
      <ExternalLink href="/mission/vn/mlm-course/15/lesson/39">this lesson</ExternalLink>.
    </VText>
  ),
  receive_commissions_requirement_content: () => (
    <VText>
      To receive commissions{'\n'} - finish the training at{' '}
      <ExternalLink href="/btc/vn/mlm-training">{siteName()}/btc/vn/mlm-training</ExternalLink>
      {'\n'} - collect enough PV, as explained in{' '}
      <ExternalLink href="/mission/vn/mlm-course/15/lesson/39">this lesson</ExternalLink>
    </VText>
  ),
  mlm_intro_training_information: ({ learnNowLink }: Nodes<'learnNowLink'>) => (
    <VText>
      Learn how to build your team. <VText>{learnNowLink}</VText>
    </VText>
  ),
  mlm_qualified_condition_term: ({ qualifiedMlmProfitValueAmount }: Nodes<'qualifiedMlmProfitValueAmount'>) => (
    <VText>
      You need <VText bold>{qualifiedMlmProfitValueAmount} PV</VText> a month.
    </VText>
  ),
  need_more_pv_to_get_qualified: ({ morePv }: Nodes<'morePv'>) => (
    <VText>
      <VText bold>{morePv} PV</VText> more and you qualify this month.
    </VText>
  ),
  count_downliners_with_tier: ({ downliners_count, from, tier }: Nodes<'downliners_count' | 'from' | 'tier'>) => (
    <VText>
      <VText bold>{downliners_count}</VText> people in tier {tier}, from {from}
    </VText>
  ),
  ambassador_need_kyc_lv2: () => (
    <VText>
      Verify your identity on <ExternalLink href="/kovra/kyc">this page</ExternalLink> to reach the next level.
    </VText>
  ),
  ambassador_need_referrals_up_level: ({ kycReferralsNeed }: Nodes<'kycReferralsNeed'>) => (
    <VText>
      {kycReferralsNeed} more of your friends have to reach{' '}
      <ExternalLink href={helpArticle(2460994, 'en')}>KYC Level 2</ExternalLink>. See who on{' '}
      <ExternalLink href="/kovra/kovra-downliners">your list</ExternalLink>.
    </VText>
  ),
  ambassador_level_4_5_desc: ({ downlines, tier_1, tier_2 }: Values<'downlines' | 'tier_1' | 'tier_2'>) =>
    `${downlines} people in your team; you earn ${tier_1} in tier 1 and ${tier_2} in tier 2`,
  level_in_month: ({ month }: Values<'month'>) => `Level in ${month}`,
  credit_user_have_points: ({ points }: Values<'points'>) => `You have ${points} points`,
  advertisement_assets_description: () => (
    <VText>
      Logos and pictures for your posts. Need something else? Write to{' '}
      <ExternalLink href={`mailto:${marketingEmail()}`}>{marketingEmail()}</ExternalLink>.
    </VText>
  ),
  cpl_commission_by_months_extra_bonus_reason_cancel_rate: ({
    avg_rate,
    bonus,
    your_rate,
  }: Values<'avg_rate' | 'bonus' | 'your_rate'>) =>
    `${bonus} more, because you cancel less than others (${your_rate} against ${avg_rate})`,
  cpl_commission_by_months_extra_bonus_reason_manual_add: ({ bonus }: Values<'bonus'>) => `${bonus} more from our team`,

  // Missions and lucky draws
  mission_request_review_reminder_message: () => (
    <VText>
      Finished? Press <VText bold>Ask for review</VText>, so that you get paid.
    </VText>
  ),
  lucky_trade_due_date: ({ campaign_name, due_date }: Values<'campaign_name' | 'due_date'>) =>
    `${campaign_name} ends on ${due_date}`,
  lucky_trade_good_luck_next_time2: ({ username }: Nodes<'username'>) => (
    <VText>
      Not this time, <VText bold>{username}</VText>. Good luck with your next trade! #Pellucor
    </VText>
  ),
  lucky_trade_good_luck_next_time13: 'A gift is on its way today. Trade now! #Pellucor',
  lucky_trade_trade_more1: ({ min_volume_usdt, username }: Nodes<'min_volume_usdt' | 'username'>) => (
    <VText>
      <VText bold>{username}</VText>, trade <VText bold>{min_volume_usdt} USDT</VText> for another draw. #Pellucor
    </VText>
  ),
  lucky_trade_trade_more2: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      Another <VText bold>{min_volume_usdt} USDT</VText> and you draw again. #Pellucor
    </VText>
  ),
  lucky_trade_trade_more3: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      Every <VText bold>{min_volume_usdt} USDT</VText> is one more chance. #Pellucor
    </VText>
  ),
  lucky_trade_trade_more4: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      The next gift is <VText bold>{min_volume_usdt} USDT</VText> away. #Pellucor
    </VText>
  ),
  trade_more_for_more_gift: 'Trade more for more gifts',
  reward_center_use: 'Use',
  reward_center_use_later: 'Use later',
  like: 'like',
  likes: 'likes',
  show_more: 'Show more',
  show_less: 'Show less',
  Maximum: 'Maximum',
  'Stay here': 'Stay here',
};
