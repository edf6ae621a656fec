/*
 * Supplies the Khmer wording for KOVRA mining: rooms, the invitation challenge, the ambassador
 * team and mining alone. The table is typed against the English one, which ties its keys and the
 * values an entry takes to that file. Fixed wording is a plain string, a sentence with plain
 * values is a function returning a template string, and wording with bold parts or links is a
 * function returning JSX. Values arrive as one object and are picked out by name, so a sentence
 * can place them wherever Khmer grammar needs them. Nothing is calculated or formatted here:
 * amounts, times and counts appear as they are passed in.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { helpArticle } from '@/ui/markup/addresses';
import type { launchpadMining as english } from '../en/launchpadMining';

/** Mining KOVRA, alone and together. */
export const launchpadMining: Translated<typeof english> = {
  // Mining KOVRA together
  kovra_bonus_new_signup_description: ({ bonus_new_signup }: Nodes<'bonus_new_signup'>) => (
    <VText>
      ទទួល <VText bold>{bonus_new_signup} KOVRA</VText> សម្រាប់មិត្តម្នាក់ៗដែលចុះឈ្មោះ។
    </VText>
  ),
  // Pays for people who have just signed up, while view_rule_detail3 pays for new miners. The two
  // groups have separate amounts and separate Khmer terms, so keep the terms apart when rewording
  // either rule.
  view_rule_detail2: ({ kovra_new_signup_bonus }: Nodes<'kovra_new_signup_bonus'>) => (
    <VText>
      សម្រាប់សមាជិកទើបចុះឈ្មោះម្នាក់ៗដែលអ្នកនាំចូលបន្ទប់ អ្នកទទួលបាន <VText bold>{kovra_new_signup_bonus} KOVRA</VText>
    </VText>
  ),
  // The unit KOVRA stands inside the bold text here, so the caller passes the bare amount. Passing
  // "0.2 KOVRA" would show the unit twice.
  view_rule_detail3: ({ kovra_newbie_bonus }: Nodes<'kovra_newbie_bonus'>) => (
    <VText>
      សម្រាប់អ្នកជីកថ្មីម្នាក់ៗដែលអ្នកនាំចូលបន្ទប់ អ្នកទទួលបាន <VText bold>{kovra_newbie_bonus} KOVRA</VText>
    </VText>
  ),
  // Tells the user that the locked reward is released in parts, one each time a member of these
  // rooms verifies their identity, and not in one go at the end.
  locked_room_desciption: ({ kovra_locked }: Values<'kovra_locked'>) =>
    `រង្វាន់របស់អ្នក ${kovra_locked} KOVRA ត្រូវបានចាក់សោ។ រាល់ពេលដែលសមាជិកម្នាក់នៃបន្ទប់ទាំងនេះផ្ទៀងផ្ទាត់អត្តសញ្ញាណ អ្នកនឹងទទួលបានមួយផ្នែក។`,
  // Takes no values but is still a function, because the bold parts make it JSX. The source line
  // break between the two sentences is collapsed by JSX into a single space, so they run on in one
  // paragraph. expired_rule says the same in one plain string; keep the two in agreement.
  expired_description: () => (
    <VText>
      បើអស់ពេលហើយ នៅតែ <VText bold>មិនគ្រប់សមាជិក</VText> បន្ទប់នឹងបិទដោយស្វ័យប្រវត្តិ ហើយអ្នក <VText bold>មិនទទួលបានរង្វាន់</VText> ពីវាទេ។
      បន្ទាប់មក អ្នកអាចបង្កើត ឬចូលបន្ទប់ផ្សេង។
    </VText>
  ),
  expired_rule: 'បើបន្ទប់មិនពេញ ពេលអស់ពេលកំណត់ វានឹងបិទដោយគ្មានរង្វាន់។',
  // The number is a minimum of new miners, not the count of free places: a room may have more
  // places open than this. The closing mark follows the bold tag directly, so no space appears
  // before it.
  room_alert_need_newbie: ({ need_newbie }: Nodes<'need_newbie'>) => (
    <VText size={16}>
      បន្ទប់នេះចាប់ផ្ដើម ពេលមនុស្សពេញ។ <VText bold>អ្នកជីកថ្មីដែលវានៅត្រូវការ យ៉ាងតិច៖ {need_newbie}</VText>។
      អ្នកជីកថ្មីគឺអ្នកដែលមិនធ្លាប់ជីកពីមុនមក។
    </VText>
  ),
  // Words the number as members in general, with no mention of new miners, and puts the stress on
  // inviting. With need_newbie 3 it reads as three more members needed before mining can start.
  room_alert_need_veteran: ({ need_newbie }: Nodes<'need_newbie'>) => (
    <VText size={16}>
      សមាជិកដែលបន្ទប់នេះនៅត្រូវការ៖ {need_newbie}។ <VText bold>អញ្ជើញ</VText> មនុស្សបន្ថែម ដើម្បីចាប់ផ្ដើមជីក។
    </VText>
  ),
  // Used for a room that needs both kinds of miner, with a minimum for each. JSX drops whitespace
  // that contains a line break, so the explicit space before the bold part is needed to keep it
  // off the preceding word. The same trimming lets the closing mark sit on its own line and still
  // touch the bold text.
  room_alert_need_miner: ({ newbie_need, veteran_need }: Nodes<'newbie_need' | 'veteran_need'>) => (
    <VText>
      បន្ទប់នេះចាប់ផ្ដើម ពេលមនុស្សពេញ។ ក្នុងចំណោមអ្នកចូលបន្ថែម វានៅត្រូវការយ៉ាងតិច{' '}
      <VText bold>
        អ្នកជីកចាស់៖ {veteran_need}, អ្នកជីកថ្មី៖ {newbie_need}
      </VText>
      ។
    </VText>
  ),
  // The bonus of 1 KOVRA is part of the wording, not a value passed in as in view_rule_detail2. If
  // the amount changes, this text has to be edited by hand.
  room_challenge_kovra_bonus_new_signup: () => (
    <VText>
      <VText bold>1 KOVRA</VText> សម្រាប់សមាជិកទើបចុះឈ្មោះម្នាក់ៗដែលអ្នកនាំចូលបន្ទប់
    </VText>
  ),
  // As with the sign-up bonus above, the 0.2 KOVRA is fixed in the text and does not follow any
  // setting.
  room_challenge_kovra_bonus_newbie: () => (
    <VText>
      <VText bold>0.2 KOVRA</VText> សម្រាប់​អ្នក​ជីក​ថ្មី​ម្នាក់ៗ​ដែល​អ្នក​នាំ​ចូល​បន្ទប់
    </VText>
  ),
  // Shows how many are still to be invited, not how many have been. The user gets a place in the
  // ranking once that remainder is covered, so the caller has to do the subtraction first: with 2
  // required and 1 invited, it passes 1.
  room_challenge_need_invited_miner: ({ countInvited }: Nodes<'countInvited'>) => (
    <VText>
      សមាជិកទើបចុះឈ្មោះដែលអ្នកនៅត្រូវអញ្ជើញ៖ <VText bold>{countInvited}</VText>។ បន្ទាប់មក អ្នកនឹងមានចំណាត់ថ្នាក់។
    </VText>
  ),
  room_challenge_verify: 'ផ្ទៀងផ្ទាត់ ដើម្បីចូលរួម',
  // Identity level 2 is the condition for joining the challenge. The link uses the same help
  // article as ambassador_need_referrals_up_level and artuvo_kyc_process_details in
  // launchpadPages, so a new article number has to be changed in all three. It is requested with
  // 'en' although the link text is Khmer.
  room_challenge_need_kyc: () => (
    <VText>
      សូមផ្ទៀងផ្ទាត់អត្តសញ្ញាណដល់កម្រិត 2 មុនពេលចូលរួម។ <ExternalLink href={helpArticle(2460994, 'en')}>របៀបផ្ទៀងផ្ទាត់</ExternalLink>
    </VText>
  ),
  // Stands in for an empty ranking. The threshold of 2 newly signed-up members is written into the
  // sentence, so it has to be kept equal to the rule that decides who is ranked.
  room_challenge_no_miner_in_ranking: () => (
    <VText>
      មិនទាន់មាននរណាក្នុងតារាងចំណាត់ថ្នាក់ទេ។ សូមក្លាយជាអ្នកដំបូង៖ អញ្ជើញយ៉ាងតិច <VText bold>សមាជិកទើបចុះឈ្មោះ 2 នាក់</VText>។
    </VText>
  ),
  room_challenge_ranking_top5: () => (
    <VText>
      <VText bold>អ្នកជីក 10 នាក់ដំបូង</VText> ដែលអញ្ជើញសមាជិកទើបចុះឈ្មោះបានច្រើនបំផុត <VText bold>ទទួលបាន 80%</VText> នៃរង្វាន់សរុប។
    </VText>
  ),
  // The prize pool opens as soon as one person has invited this many newly signed-up members; the
  // invitations of several people are not described as adding up. Here countInvited is a target,
  // unlike in room_challenge_your_rank, where it is what the user has reached.
  room_challenge_require_unlock_reward: ({ countInvited, prizePool }: Nodes<'countInvited' | 'prizePool'>) => (
    <VText>
      រង្វាន់រួម <VText bold>{prizePool}</VText>៖ បើកពេលមានម្នាក់បានអញ្ជើញយ៉ាងតិច{' '}
      <VText bold>សមាជិកទើបចុះឈ្មោះ {countInvited} នាក់</VText>។
    </VText>
  ),
  // Here countInvited is the number of new miners still missing, and nextPrizePool is what opens
  // once they have come. The explicit space after the bold prize keeps it apart from the verb on
  // the next source line.
  room_challenge_room_need_miner: ({ countInvited, nextPrizePool }: Nodes<'countInvited' | 'nextPrizePool'>) => (
    <VText>
      អ្នកជីកថ្មីដែលបន្ទប់នេះនៅត្រូវការ៖ <VText bold>{countInvited}</VText>។ ពេលគ្រប់ រង្វាន់រួម <VText bold>{nextPrizePool}</VText>{' '}
      នឹងបើក។
    </VText>
  ),
  // The # is written here, so rank is passed as a bare number: 4 gives #4. The second value counts
  // the newly signed-up members the user has already invited.
  room_challenge_your_rank: ({ countInvited, rank }: Nodes<'countInvited' | 'rank'>) => (
    <VText>
      អ្នកនៅលេខ <VText bold>#{rank}</VText>។ សមាជិកទើបចុះឈ្មោះដែលអ្នកបានអញ្ជើញ៖ <VText bold>{countInvited}</VText>
    </VText>
  ),

  // The team one has brought
  count_downliners_with_tier: ({ downliners_count, from, tier }: Nodes<'downliners_count' | 'from' | 'tier'>) => (
    <VText>
      ក្រុមរបស់អ្នក៖ <VText bold>{downliners_count}</VText> ក្នុង <VText bold>ថ្នាក់ {tier}</VText> (តាំងពី {from})
    </VText>
  ),
  // The link is a path within the site, while the help links elsewhere in this table get their
  // address from helpArticle.
  ambassador_need_kyc_lv2: () => (
    <VText>
      ដើម្បីក្លាយជាទូតកម្រិត 2 សូមផ្ទៀងផ្ទាត់អត្តសញ្ញាណដល់កម្រិត 2 ជាមុនសិន។{' '}
      <ExternalLink href="/kovra/kyc">ផ្ទៀងផ្ទាត់អត្តសញ្ញាណឥឡូវ</ExternalLink>
    </VText>
  ),
  // Counts only team members who have verified their identity, and gives the number still missing
  // for the next level. The explicit spaces around the two links are needed because each falls at
  // a source line break, where JSX would otherwise join the words.
  ambassador_need_referrals_up_level: ({ kycReferralsNeed }: Nodes<'kycReferralsNeed'>) => (
    <VText>
      សមាជិកក្រុមដែលបានផ្ទៀងផ្ទាត់អត្តសញ្ញាណ ដែលអ្នកនៅត្រូវការសម្រាប់កម្រិតបន្ទាប់៖ {kycReferralsNeed}។ អញ្ជើញមនុស្សបន្ថែម ហើយសុំឱ្យគេបញ្ចប់{' '}
      <ExternalLink href={helpArticle(2460994, 'en')}>KYC កម្រិត 2</ExternalLink> ឬបើក{' '}
      <ExternalLink href="/kovra/kovra-downliners">បញ្ជីក្រុមរបស់អ្នក</ExternalLink> ដើម្បីមើលថាអ្នកអាចជួយនរណា។
    </VText>
  ),
  // The percent signs are in the text, so tier_1 and tier_2 are passed as percentages, not
  // fractions. With downlines 10, tier_1 20 and tier_2 5, the user reads that 10 verified members
  // bring 20% from tier 1 and 5% from tier 2; passing 0.2 would read as 0.2%. The user must be
  // verified to level 2 as well.
  ambassador_level_4_5_desc: ({ downlines, tier_1, tier_2 }: Values<'downlines' | 'tier_1' | 'tier_2'>) =>
    `ពេលអ្នក និងសមាជិកក្រុមរបស់អ្នក ${downlines} នាក់ បានផ្ទៀងផ្ទាត់អត្តសញ្ញាណដល់កម្រិត 2 អ្នករកបាន KOVRA ${tier_1}% ពីថ្នាក់ 1 និង KOVRA ${tier_2}% ពីថ្នាក់ 2។`,
  ambassador_what: 'តើទូតជាអ្វី?',
  ambassador_explained: 'អ្នកដែលនាំមនុស្សមក KOVRA។ សមាជិកក្រុមដែលបានផ្ទៀងផ្ទាត់អត្តសញ្ញាណកាន់តែច្រើន កម្រិតទូតរបស់អ្នកកាន់តែខ្ពស់។',
  downliner_kyc_level: ({ level }: Values<'level'>) => `កម្រិត ${level}`,
  tier_1: 'ថ្នាក់ 1',
  tier_2: 'ថ្នាក់ 2',
  referral_no_friend: 'មិនទាន់មាននរណានៅទីនេះទេ។ ចែករំលែកតំណរបស់អ្នក ដើម្បីនាំមិត្តភក្ដិមក។',
  remind_downliners_kyc: 'រំលឹកគេឱ្យផ្ទៀងផ្ទាត់',
  remind_downliners_kyc_success: 'យើងបានរំលឹកក្រុមរបស់អ្នកហើយ។',

  // Mining alone
  mining_power: 'កម្លាំងជីក',
  get_boost: 'ជីកលឿនជាងមុន',
  remind_friends_to_mine_kovra: 'រំលឹកមិត្តឱ្យជីក',
  downlines: 'ក្រុមរបស់អ្នក',
  // Label and number are split by a colon, so the wording holds for 0, 1 or many without separate
  // forms. The inactive count below follows the same pattern.
  downlines_active: ({ count }: Values<'count'>) => `កំពុងជីក៖ ${count}`,
  downlines_inactive: ({ count }: Values<'count'>) => `មិនជីក៖ ${count}`,
  // The time goes in as it stands, so it has to arrive as readable text: a raw number of seconds
  // would be shown as that number without a unit.
  mine_kovra_again_in: ({ time }: Values<'time'>) => `ជីកម្ដងទៀតក្នុង ${time}`,
  mine_kovra_first: 'ចូលគណនី រួចចុចម្ដង ដើម្បីជីក KOVRA ចូលកាបូបរបស់អ្នក។',
  mine_kovra_code: 'បង្ហាញយើងថាជាអ្នកមែន',
  mine_kovra_code_sent: 'ម្ដងម្កាល យើងពិនិត្យថា អ្នកដែលកំពុងជីកជាមនុស្សពិត។ យើងបានផ្ញើកូដទៅអ្នកតាមសារ។',
  mine_kovra_code_label: 'បញ្ចូលកូដ',
  kovra_balance: 'KOVRA របស់អ្នក',
  // The figure is read as KOVRA per hour when mining alone, so a rate for another period has to be
  // converted first. Room rewards are described as coming on top and are not part of it.
  mining_power_explained: ({ power }: Values<'power'>) =>
    `អ្នកអាចជីកម្នាក់ឯងបានរហូតដល់ ${power} KOVRA ក្នុងមួយម៉ោង។ បើជីកក្នុងបន្ទប់ជាមួយមិត្តភក្ដិ អ្នកទទួលបានរង្វាន់របស់បន្ទប់បន្ថែមទៀត។`,
  remind_friends_to_mine_kovra_success: 'យើងបានរំលឹកមិត្តភក្ដិរបស់អ្នកហើយ។',

  // The coin and its network
  chain_coin_intro: 'កាក់នៃបណ្ដាញរបស់យើងផ្ទាល់។ ការជីកវាមិនអស់ប្រាក់ទេ ហើយអ្វីដែលអ្នកជីកម្នាក់ឯង ចូលកាបូបរបស់អ្នកភ្លាម។',
  how_to_mine_kovra: 'របៀបជីក',
  how_to_mine_kovra_press: 'ចុចប៊ូតុង',
  how_to_mine_kovra_press_text: 'ចុចម្ដងៗ KOVRA ចូលកាបូបរបស់អ្នក។',
  how_to_mine_kovra_wait: 'ត្រឡប់មកវិញ ពេលរាប់ថយក្រោយចប់',
  how_to_mine_kovra_wait_text: 'កម្មវិធីទូរសព្ទរំលឹកអ្នក ពេលអ្នកអាចជីកម្ដងទៀត។',
  how_to_mine_kovra_together: 'នាំមិត្តភក្ដិរបស់អ្នកមក',
  how_to_mine_kovra_together_text: 'បំពេញបន្ទប់ជាមួយគ្នា ហើយគ្រប់គ្នាក្នុងនោះចែករង្វាន់គ្នា។',
  crypto_journey: 'បន្តទៅណាពីទីនេះ',
  crypto_journey_swap: 'កាក់ដែលមនុស្សជាច្រើនយកបន្ទាប់',
  crypto_journey_get: ({ coin }: Values<'coin'>) => `ប្ដូរយក ${coin}`,
  cryptocurrency_exchanged: 'កាក់ដែលបានជួញដូរ',
  countries_supported: 'ប្រទេស',
  customers_served: 'អតិថិជន',
  how_to_mine_kovra_tutorial: 'មើលរបៀបជីក',
  miners: 'អ្នកកំពុងជីក',
  total_mined: 'ជីកបានមកដល់ឥឡូវ',
  kovra_whitepaper_description: 'KOVRA ជាអ្វី កើតមកដោយរបៀបណា និងមានតម្លៃប៉ុន្មាន។',

  // The challenge
  room_challenge_game_rules: 'ច្បាប់',
  room_challenge_leaderboard: 'តារាងចំណាត់ថ្នាក់',
  summary_rules: 'ច្បាប់សង្ខេប',
  room_challenge_prize_upto: 'មានមនុស្សចូលរួមកាន់តែច្រើន រង្វាន់កាន់តែធំ។',
  room_challenge_expire_at: 'ការប្រកួតបញ្ចប់ ពេលរាប់ថយក្រោយដល់សូន្យ។',
  room_challenge_kovra_reward: 'KOVRA ភាគច្រើនបានទៅអ្នកដែលនាំសមាជិកទើបចុះឈ្មោះមកច្រើនជាងគេ។ ចំណែកនៅសល់ចែកឱ្យគ្រប់គ្នាក្នុងបន្ទប់។',
  room_challenge_prize_detail: 'មើលរង្វាន់ទាំងអស់',
  party_room_rankings: 'លទ្ធផលនៃការប្រកួតចុងក្រោយ',

  // Rooms
  rooms_title: 'ជីកជាមួយគ្នា',
  rooms_who_is_who: 'អ្នកណាជាអ្នកណា',
  room_own: 'បន្ទប់របស់អ្នក',
  // The names fill one slot, and the sentence adds no separators, so a list has to be joined into
  // readable text before it is passed.
  room_who_is_in: ({ names }: Values<'names'>) => `ក្នុងបន្ទប់នេះ៖ ${names}`,
  // Promises an amount for when the room has finished mining; room_has_mined reports it
  // afterwards. Both speak of the user's own share, not the reward of the whole room.
  room_you_get: ({ amount }: Values<'amount'>) => `ពេលបន្ទប់ជីករួច អ្នកទទួលបាន ${amount} KOVRA`,
  room_reward_can_lock: 'រង្វាន់មួយផ្នែករបស់អ្នកអាចនៅតែចាក់សោ រហូតដល់សមាជិកទាំងអស់ក្នុងបន្ទប់បានផ្ទៀងផ្ទាត់អត្តសញ្ញាណ។',
  room_if_not_full: 'ចុះបើវាមិនពេញ?',
  room_has_expired: 'បន្ទប់ចុងក្រោយរបស់អ្នកមិនបានពេញទាន់ពេលទេ',
  room_join_this: ({ id }: Values<'id'>) => `ចូលបន្ទប់ ${id}`,
  room_has_mined: ({ amount }: Values<'amount'>) => `បន្ទប់របស់អ្នកបានជីករួច ហើយអ្នករកបាន ${amount} KOVRA។`,
  room_fills_within: 'ពេលនៅសល់សម្រាប់បំពេញបន្ទប់៖',
  room_joined: ({ id }: Values<'id'>) => `អ្នកបានចូលបន្ទប់ ${id} ហើយ។`,
  room_search: 'ស្វែងរកតាមលេខបន្ទប់',
  room_not_found: 'គ្មានបន្ទប់បើកណាមានលេខនេះទេ។ វាជាបន្ទប់ឯកជន? សូមសុំឱ្យសមាជិកម្នាក់អញ្ជើញអ្នក។',
  room_show_locked: 'បង្ហាញបន្ទប់',
  room_invite_to: ({ id }: Values<'id'>) => `អញ្ជើញមិត្តភក្ដិមកបន្ទប់ ${id}`,
  room_invite_this: ({ username }: Values<'username'>) => `អញ្ជើញ ${username}`,
  room_invite_link: 'តំណអញ្ជើញ',
  room_share_link: 'ចែករំលែកតំណ',
  room_invitation: 'មកជីក KOVRA ជាមួយខ្ញុំលើ Vantorix។',
  room_search_friend: 'ស្វែងរកតាមឈ្មោះអ្នកប្រើ',
  room_picture: 'រូបភាពបន្ទប់ (មិនចាំបាច់)',
  room_private: 'បន្ទប់ឯកជន',
  // The reward is the total for all members together, in contrast to room_you_get. With members 5
  // and reward 10 the line shows 5 members and 10 KOVRA for everyone, not 10 each.
  room_template_facts: ({ members, reward }: Values<'members' | 'reward'>) =>
    `សមាជិក៖ ${members} · រង្វាន់សម្រាប់ទាំងអស់គ្នា៖ ${reward} KOVRA`,
  room_challenge: 'ការប្រកួត',
  room_challenge_ends_in: 'ពេលនៅសល់៖',
  room_list: 'បន្ទប់ដែលបើក',
  room_reward_shared: 'សមាជិកទាំងអស់ក្នុងបន្ទប់ចែករង្វាន់គ្នា។',
  room_reward: 'រង្វាន់',
  room_newbie: 'អ្នកជីកថ្មី',
  room_veteran: 'អ្នកជីកចាស់',
  room_members: 'សមាជិក',
  room_mining: 'កំពុងជីក',
  room_invite: 'អញ្ជើញ',
  join: 'ចូលរួម',
  create_room: 'បើកបន្ទប់',
  quick_join: 'ចូលរហ័ស',
  miner_not_in_room: 'អ្នកមិនទាន់នៅក្នុងបន្ទប់ណាទេ។ សូមបើកបន្ទប់មួយ ឬចូលបន្ទប់ដែលត្រូវការមនុស្ស។',
  no_room_active: 'ឥឡូវគ្មានបន្ទប់បើកទេ។',
  invite_friend_success: 'មិត្តរបស់អ្នកត្រូវបានអញ្ជើញហើយ។',
  invite_newbie_bonus: 'សម្រាប់អ្នកជីកថ្មីដែលអ្នកបានអញ្ជើញ',
  invite_new_signup_user_bonus: 'សម្រាប់សមាជិកទើបចុះឈ្មោះដែលអ្នកបានអញ្ជើញ',
  new_signup_user_bonus: 'រង្វាន់ស្វាគមន៍របស់អ្នក',
  private_room_info_detail1: 'បន្ទប់ឯកជនមិននៅក្នុងបញ្ជីបន្ទប់ដែលបើកទេ។',
  private_room_info_detail2: 'មានតែអ្នកដែលសមាជិកអញ្ជើញទេ ទើបអាចចូលបាន។',
  private_room_info_detail3: 'ពេលបន្ទប់បើកហើយ អ្នកមិនអាចប្ដូរវាបានទេ។',
  kovra_locked: 'KOVRA ដែលចាក់សោ',
  user_not_kyc: 'សមាជិកដែលនៅត្រូវផ្ទៀងផ្ទាត់',
  view_rule_detail1: 'ពេលបន្ទប់ពេញ គ្រប់គ្នាក្នុងនោះជីកជាមួយគ្នា ហើយចែករង្វាន់គ្នា។',
  veteran_description: 'អ្នកដែលធ្លាប់ជីកពីមុនមក។',
  newbie_description: 'គេមិនធ្លាប់ជីកពីមុនមកទេ។',
  newbie_description2: 'អ្នកទទួលរង្វាន់បន្ថែម សម្រាប់អ្នកជីកថ្មីម្នាក់ៗដែលអ្នកនាំចូលបន្ទប់។',
  room_new_signup: 'សមាជិកទើបចុះឈ្មោះ',
  new_signup_description: 'អ្នកដែលមិនធ្លាប់ជីក ហើយបានបង្កើតគណនីតាមតំណរបស់អ្នកក្នុងរយៈពេល 7 ថ្ងៃចុងក្រោយ។',
};
