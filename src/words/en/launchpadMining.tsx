/*
 * Gives the English wording for mining KOVRA: alone, in rooms with others, in the invitation
 * challenge and through the team someone has brought. Callers pass counts, names and times that
 * are already worked out; the texts only put them in place. Most counts stand after a colon, as in
 * "Mining: 1", so one wording serves for one and for many without a plural form. Texts with bold
 * words or links return elements, the others strings. Some bonuses and thresholds are parameters
 * and others are written into the sentence, so a change of the rules may mean editing words here.
 */
import type { Nodes, Values } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { helpArticle } from '@/ui/markup/addresses';

/** Mining KOVRA, alone and together. */
export const launchpadMining = {
  // Mining KOVRA together
  kovra_bonus_new_signup_description: ({ bonus_new_signup }: Nodes<'bonus_new_signup'>) => (
    <VText>
      Get <VText bold>{bonus_new_signup} KOVRA</VText> for every friend who signs up.
    </VText>
  ),
  // The unit is part of the text, so the bonus is passed as a bare number: 1 reads "1 KOVRA".
  view_rule_detail2: ({ kovra_new_signup_bonus }: Nodes<'kovra_new_signup_bonus'>) => (
    <VText>
      For every new sign-up you bring into your room, you get <VText bold>{kovra_new_signup_bonus} KOVRA</VText>
    </VText>
  ),
  view_rule_detail3: ({ kovra_newbie_bonus }: Nodes<'kovra_newbie_bonus'>) => (
    <VText>
      For every newbie you bring into your room, you get <VText bold>{kovra_newbie_bonus} KOVRA</VText>
    </VText>
  ),
  // Being a string, this can't set the amount in bold. It says "these rooms", so it makes sense
  // only next to the rooms it speaks of.
  locked_room_desciption: ({ kovra_locked }: Values<'kovra_locked'>) =>
    `${kovra_locked} KOVRA of your rewards is locked. Each time a member of these rooms verifies their identity, you get a part of it.`,
  // Tells the whole outcome: no reward from this room, but freedom to create or join another. The
  // rule after it gives the short form, and both must say the same about the reward.
  expired_description: () => (
    <VText>
      If there still <VText bold>aren't enough members</VText> when the time is up, the room closes automatically and
      you <VText bold>get no reward</VText> from it. You can then create or join another room.
    </VText>
  ),
  expired_rule: "If a room isn't full when its time is up, it closes without a reward.",
  // Two conditions meet here: all places have to be taken, and the number is a lower limit for
  // newbies among those who join. With 2 it reads "at least: 2", which doesn't mean that two
  // people are enough to fill the room.
  room_alert_need_newbie: ({ need_newbie }: Nodes<'need_newbie'>) => (
    <VText size={16}>
      This room starts once all places are taken. <VText bold>Newbies it still needs, at least: {need_newbie}</VText>. A
      newbie is someone who's never mined before.
    </VText>
  ),
  // The number is shown as members of whatever kind, yet it arrives under the name need_newbie. A
  // caller has to use that name, or the place in the sentence stays without its number.
  room_alert_need_veteran: ({ need_newbie }: Nodes<'need_newbie'>) => (
    <VText size={16}>
      Members this room still needs: {need_newbie}. <VText bold>Invite</VText> more people to start mining.
    </VText>
  ),
  // Veterans are shown first although newbies come first in the parameters; the names decide, not
  // the order. The full stop has a line of its own to stay out of the bold part, and JSX drops the
  // line break before it, so no space appears.
  room_alert_need_miner: ({ newbie_need, veteran_need }: Nodes<'newbie_need' | 'veteran_need'>) => (
    <VText>
      This room starts once all places are taken. Among those who join, it still needs at least{' '}
      <VText bold>
        veterans: {veteran_need}, newbies: {newbie_need}
      </VText>
      .
    </VText>
  ),
  // The bonus is written into the text and takes no parameter, unlike the bonus in
  // view_rule_detail2. If the amount changes, this sentence has to be edited by hand.
  room_challenge_kovra_bonus_new_signup: () => (
    <VText>
      <VText bold>1 KOVRA</VText> for every new sign-up you bring into the room
    </VText>
  ),
  // Also a fixed amount. At 0.2 each, five newbies bring 1 KOVRA, as much as a single new sign-up
  // in the text before.
  room_challenge_kovra_bonus_newbie: () => (
    <VText>
      <VText bold>0.2 KOVRA</VText> for every newbie you bring into the room
    </VText>
  ),
  // countInvited is what is still missing here, not what has been reached. Someone who needs 2 and
  // has invited 1 must see 1, and that subtraction is up to the caller.
  room_challenge_need_invited_miner: ({ countInvited }: Nodes<'countInvited'>) => (
    <VText>
      New sign-ups you still need to invite: <VText bold>{countInvited}</VText>. Then you get a rank.
    </VText>
  ),
  room_challenge_verify: 'Verify to join',
  // The article is asked for in English because this whole table is English. The explicit space
  // keeps the sentence and the link apart, since JSX drops the line break between them.
  room_challenge_need_kyc: () => (
    <VText>
      Verify your identity to level 2 before you join.{' '}
      <ExternalLink href={helpArticle(2460994, 'en')}>How to verify</ExternalLink>
    </VText>
  ),
  // The minimum of 2 is part of the wording. It has to match the number of invitations from which
  // someone gets a rank, because the text promises a place to whoever reaches it.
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
  // countInvited is a threshold in this text: the number a single person must have invited before
  // the pool opens. No unit follows prizePool, so the value has to bring its own, for example "500
  // KOVRA".
  room_challenge_require_unlock_reward: ({ countInvited, prizePool }: Nodes<'countInvited' | 'prizePool'>) => (
    <VText>
      <VText bold>{prizePool}</VText> prize pool: unlocked once someone has invited at least{' '}
      <VText bold>{countInvited} new sign-ups</VText>.
    </VText>
  ),
  // Here countInvited is the number of newbies the room lacks, and nextPrizePool is what they
  // would unlock, not the pool it has now. As before, the pool arrives with its unit.
  room_challenge_room_need_miner: ({ countInvited, nextPrizePool }: Nodes<'countInvited' | 'nextPrizePool'>) => (
    <VText>
      Newbies this room still needs: <VText bold>{countInvited}</VText>. They unlock the prize pool of{' '}
      <VText bold>{nextPrizePool}</VText>.
    </VText>
  ),
  // This time countInvited is the number already reached, so a value meant for one of the texts
  // above would mislead here. The # is written in the text: rank 3 is passed as 3 and shown as
  // "#3".
  room_challenge_your_rank: ({ countInvited, rank }: Nodes<'countInvited' | 'rank'>) => (
    <VText>
      You're <VText bold>#{rank}</VText>. New sign-ups you've invited: <VText bold>{countInvited}</VText>
    </VText>
  ),

  // The team one has brought
  count_downliners_with_tier: ({ downliners_count, from, tier }: Nodes<'downliners_count' | 'from' | 'tier'>) => (
    <VText>
      Your team: <VText bold>{downliners_count}</VText> in <VText bold>tier {tier}</VText> (since {from})
    </VText>
  ),
  // The link leads to a page of the site itself, while the help texts get their address from
  // helpArticle.
  ambassador_need_kyc_lv2: () => (
    <VText>
      To become a level 2 ambassador, verify your identity to level 2 first.{' '}
      <ExternalLink href="/kovra/kyc">Verify your identity now</ExternalLink>
    </VText>
  ),
  // The number is the gap to the next level, counting only team members with a verified identity.
  // If a level takes 20 and 15 have verified, 5 is passed. The two links offer both ways forward:
  // the instructions to hand on, and the list of people to help.
  ambassador_need_referrals_up_level: ({ kycReferralsNeed }: Nodes<'kycReferralsNeed'>) => (
    <VText>
      Team members with a verified identity you still need for the next level: {kycReferralsNeed}. Invite more people
      and ask them to complete <ExternalLink href={helpArticle(2460994, 'en')}>KYC Level 2</ExternalLink>, or open{' '}
      <ExternalLink href="/kovra/kovra-downliners">your team list</ExternalLink> to see who you can help.
    </VText>
  ),
  // downlines doesn't include the reader, who has to verify as well: with 20, that makes 21
  // people. Percent signs are in the text, so 10 and 5 read "10% KOVRA from tier 1 and 5% KOVRA
  // from tier 2".
  ambassador_level_4_5_desc: ({ downlines, tier_1, tier_2 }: Values<'downlines' | 'tier_1' | 'tier_2'>) =>
    `Once you and ${downlines} of your team members have verified your identity to level 2, you earn ${tier_1}% KOVRA from tier 1 and ${tier_2}% KOVRA from tier 2.`,
  ambassador_what: 'What is an ambassador?',
  ambassador_explained:
    'Someone who brings people to KOVRA. The more of your team have verified their identity, the higher your ambassador level.',
  downliner_kyc_level: ({ level }: Values<'level'>) => `Level ${level}`,
  tier_1: 'Tier 1',
  tier_2: 'Tier 2',
  referral_no_friend: 'No one here yet. Share your link to bring friends.',
  remind_downliners_kyc: 'Remind them to verify',
  remind_downliners_kyc_success: "We've reminded your team.",

  // Mining alone
  mining_power: 'Mining power',
  get_boost: 'Mine faster',
  remind_friends_to_mine_kovra: 'Remind friends to mine',
  downlines: 'Your team',
  // Counts those of the team who are mining now; the next text counts the rest, so the two numbers
  // should come from the same moment.
  downlines_active: ({ count }: Values<'count'>) => `Mining: ${count}`,
  downlines_inactive: ({ count }: Values<'count'>) => `Not mining: ${count}`,
  // Expects a remaining time such as "02:15:00", already formatted. A time of day would not fit
  // after "in".
  mine_kovra_again_in: ({ time }: Values<'time'>) => `Mine again in ${time}`,
  mine_kovra_first: 'Log in, then press once to mine KOVRA into your wallet.',
  mine_kovra_code: "Show us it's you",
  mine_kovra_code_sent: 'Now and then we check that a person is mining. We sent you a code by SMS.',
  mine_kovra_code_label: 'Enter the code',
  kovra_balance: 'Your KOVRA',
  // The figure is a rate per hour and covers mining alone; what a room pays comes on top and must
  // not be added into power.
  mining_power_explained: ({ power }: Values<'power'>) =>
    `You can mine up to ${power} KOVRA an hour on your own. Mine in a room with friends, and you get its reward on top.`,
  remind_friends_to_mine_kovra_success: "We've reminded your friends.",

  // The coin and its network
  chain_coin_intro:
    'The coin of our own network. Mining it costs nothing, and what you mine on your own is in your wallet right away.',
  how_to_mine_kovra: 'How to mine',
  how_to_mine_kovra_press: 'Press the button',
  how_to_mine_kovra_press_text: 'Each press puts KOVRA into your wallet.',
  how_to_mine_kovra_wait: 'Come back after the countdown',
  how_to_mine_kovra_wait_text: 'The phone app reminds you when you can mine again.',
  how_to_mine_kovra_together: 'Bring your friends',
  how_to_mine_kovra_together_text: 'Fill a room together, and everyone in it shares a reward.',
  crypto_journey: 'Where to go from here',
  crypto_journey_swap: 'Coins that many people get next',
  crypto_journey_get: ({ coin }: Values<'coin'>) => `Swap for ${coin}`,
  cryptocurrency_exchanged: 'Coins traded',
  countries_supported: 'Countries',
  customers_served: 'Customers',
  how_to_mine_kovra_tutorial: 'Watch how mining works',
  miners: 'People mining',
  total_mined: 'Mined so far',
  kovra_whitepaper_description: "What KOVRA is, how it comes about and what it's worth.",

  // The challenge
  room_challenge_game_rules: 'Rules',
  room_challenge_leaderboard: 'Leaderboard',
  summary_rules: 'The rules in short',
  room_challenge_prize_upto: 'The more people join, the bigger the prize.',
  room_challenge_expire_at: 'The challenge ends when the countdown reaches zero.',
  room_challenge_kovra_reward:
    'Most of the KOVRA goes to those who bring the most new sign-ups. Everyone in the room shares the rest.',
  room_challenge_prize_detail: 'See all prizes',
  party_room_rankings: 'Results of the last challenge',

  // Rooms
  rooms_title: 'Mine together',
  rooms_who_is_who: 'Who is who',
  room_own: 'Your room',
  // names is one finished piece of text. A template literal would join a list with commas but no
  // spaces, so the caller should put the names together first.
  room_who_is_in: ({ names }: Values<'names'>) => `In this room: ${names}`,
  // Speaks of the future, before the room has mined. room_has_mined reports the same kind of
  // amount afterwards, so which one is shown depends on the state of the room.
  room_you_get: ({ amount }: Values<'amount'>) => `Once the room has mined, you get ${amount} KOVRA`,
  room_reward_can_lock: 'Part of your reward can stay locked until everyone in the room has verified their identity.',
  room_if_not_full: "What if it doesn't fill up?",
  room_has_expired: "Your last room didn't fill up in time",
  room_join_this: ({ id }: Values<'id'>) => `Join room ${id}`,
  room_has_mined: ({ amount }: Values<'amount'>) => `Your room has mined, and you've earned ${amount} KOVRA.`,
  room_fills_within: 'Time left to fill the room:',
  // Confirms a step that has already succeeded, whereas room_join_this is the invitation to take
  // it.
  room_joined: ({ id }: Values<'id'>) => `You've joined room ${id}.`,
  room_search: 'Search by room ID',
  room_not_found: 'No open room has this ID. Is it private? Ask a member to invite you.',
  room_show_locked: 'Show rooms',
  room_invite_to: ({ id }: Values<'id'>) => `Invite friends to room ${id}`,
  room_invite_this: ({ username }: Values<'username'>) => `Invite ${username}`,
  room_invite_link: 'Invite link',
  room_share_link: 'Share link',
  room_invitation: 'Mine KOVRA with me on Vantorix.',
  room_search_friend: 'Search by username',
  room_picture: 'Picture of the room (optional)',
  room_private: 'Private room',
  // The reward is the sum for the whole room, not for each member. With 5 members and a reward of
  // 10 it reads "Members: 5 · Reward for all together: 10 KOVRA", which would be 2 each if shared
  // equally.
  room_template_facts: ({ members, reward }: Values<'members' | 'reward'>) =>
    `Members: ${members} · Reward for all together: ${reward} KOVRA`,
  room_challenge: 'Challenge',
  room_challenge_ends_in: 'Time left:',
  room_list: 'Open rooms',
  room_reward_shared: 'Everyone in the room shares the reward.',
  room_reward: 'Reward',
  room_newbie: 'Newbies',
  room_veteran: 'Veterans',
  room_members: 'Members',
  room_mining: 'Mining',
  room_invite: 'Invite',
  join: 'Join',
  create_room: 'Open a room',
  quick_join: 'Quick join',
  miner_not_in_room: "You aren't in a room yet. Open one, or join one that needs people.",
  no_room_active: 'No open rooms right now.',
  invite_friend_success: 'Your friend has been invited.',
  invite_newbie_bonus: 'For newbies you invited',
  invite_new_signup_user_bonus: 'For new sign-ups you invited',
  new_signup_user_bonus: 'Your welcome bonus',
  private_room_info_detail1: "A private room isn't in the list of open rooms.",
  private_room_info_detail2: 'Only people whom a member invites can join.',
  private_room_info_detail3: "You can't change this once the room is open.",
  kovra_locked: 'Locked KOVRA',
  user_not_kyc: 'Members who still have to verify',
  view_rule_detail1: 'Once a room is full, everyone in it mines together and shares the reward.',
  veteran_description: 'people who have mined before.',
  newbie_description: 'They have never mined before.',
  newbie_description2: 'You get a bonus for each newbie you bring into your room.',
  room_new_signup: 'New sign-ups',
  new_signup_description: 'people who have never mined and created their account through your link in the last 7 days.',
};
