/*
 * Holds the Lao wording for mining alone, for rooms mined together, for the challenge between
 * inviters and for the team a member has brought. The table is typed against the English one,
 * which comes in as a type only, so this module loads no English words. Plain sentences are
 * strings, and sentences with a bold part or a link are functions that return markup. Functions
 * that take Nodes put their arguments into JSX, while those that take Values build a string from a
 * template. That split matters when an entry changes kind: an element put into a template string
 * would print as [object Object].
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
      ຮັບ <VText bold>{bonus_new_signup} KOVRA</VText> ສຳລັບໝູ່ທຸກຄົນທີ່ສະໝັກ.
    </VText>
  ),
  // The unit is part of the sentence, so the argument is the bare amount: 1 gives "1 KOVRA" in
  // bold.
  view_rule_detail2: ({ kovra_new_signup_bonus }: Nodes<'kovra_new_signup_bonus'>) => (
    <VText>
      ສະມາຊິກໃໝ່ແຕ່ລະຄົນທີ່ທ່ານພາເຂົ້າຫ້ອງ, ທ່ານໄດ້ <VText bold>{kovra_new_signup_bonus} KOVRA</VText>
    </VText>
  ),
  // Twin of view_rule_detail2 for another group: there the bonus is for new members, here for
  // people who have not mined before. The two amounts come under different names and must not be
  // swapped.
  view_rule_detail3: ({ kovra_newbie_bonus }: Nodes<'kovra_newbie_bonus'>) => (
    <VText>
      ຜູ້ຂຸດໜ້າໃໝ່ແຕ່ລະຄົນທີ່ທ່ານພາເຂົ້າຫ້ອງ, ທ່ານໄດ້ <VText bold>{kovra_newbie_bonus} KOVRA</VText>
    </VText>
  ),
  // The amount is what is still held back. The sentence promises a part of it each time one member
  // of these rooms verifies, not the whole sum at once.
  locked_room_desciption: ({ kovra_locked }: Values<'kovra_locked'>) =>
    `ລາງວັນຂອງທ່ານ ${kovra_locked} KOVRA ຖືກລັອກໄວ້. ທຸກຄັ້ງທີ່ສະມາຊິກຄົນໜຶ່ງໃນຫ້ອງເຫຼົ່ານີ້ຢືນຢັນຕົວຕົນ, ທ່ານຈະໄດ້ຮັບສ່ວນໜຶ່ງ.`,
  // JSX drops the line break after the second bold part, so the next words follow it without a
  // space. Lao puts no spaces between words, so the sentence still reads as one.
  expired_description: () => (
    <VText>
      ຖ້າໝົດເວລາແລ້ວ <VText bold>ສະມາຊິກຍັງບໍ່ຄົບ</VText>, ຫ້ອງຈະປິດເອງ ແລະ ທ່ານ<VText bold>ບໍ່ໄດ້ລາງວັນ</VText>
      ຈາກຫ້ອງນັ້ນ. ຈາກນັ້ນທ່ານເປີດ ຫຼື ເຂົ້າຫ້ອງອື່ນໄດ້.
    </VText>
  ),
  expired_rule: 'ຖ້າໝົດເວລາແລ້ວຫ້ອງຍັງບໍ່ເຕັມ, ຫ້ອງຈະປິດໂດຍບໍ່ມີລາງວັນ.',
  // The number is a minimum of first-time miners, not the count of free places. The closing
  // sentence explains the term, so the alert can stand without the glossary entries further down.
  room_alert_need_newbie: ({ need_newbie }: Nodes<'need_newbie'>) => (
    <VText size={16}>
      ຫ້ອງນີ້ຈະເລີ່ມເມື່ອເຕັມແລ້ວ. <VText bold>ຍັງຕ້ອງການຜູ້ຂຸດໜ້າໃໝ່ຢ່າງໜ້ອຍ: {need_newbie}</VText>. ຜູ້ຂຸດໜ້າໃໝ່ແມ່ນຄົນທີ່ບໍ່ເຄີຍຂຸດມາກ່ອນ.
    </VText>
  ),
  // The count arrives as need_newbie, but the sentence gives it as members still missing and names
  // no kind of miner.
  room_alert_need_veteran: ({ need_newbie }: Nodes<'need_newbie'>) => (
    <VText size={16}>
      ຫ້ອງນີ້ຍັງຂາດສະມາຊິກ: {need_newbie}. <VText bold>ຊວນ</VText>ຄົນເພີ່ມເພື່ອເລີ່ມຂຸດ.
    </VText>
  ),
  // Experienced miners are named first, although newbie_need comes first in the argument. With
  // veteran_need 1 and newbie_need 2, the bold part ends in 1 for the experienced and 2 for the
  // new. The explicit space keeps the bold part off the words before it, and the full stop on its
  // own line still lands right against the number.
  room_alert_need_miner: ({ newbie_need, veteran_need }: Nodes<'newbie_need' | 'veteran_need'>) => (
    <VText>
      ຫ້ອງນີ້ຈະເລີ່ມເມື່ອເຕັມແລ້ວ. ໃນຈຳນວນຄົນທີ່ຈະເຂົ້າມາ, ຍັງຕ້ອງການຢ່າງໜ້ອຍ{' '}
      <VText bold>
        ຜູ້ເຄີຍຂຸດ: {veteran_need}, ຜູ້ຂຸດໜ້າໃໝ່: {newbie_need}
      </VText>
      .
    </VText>
  ),
  // The amount is fixed in the words and not passed in, unlike in view_rule_detail2, so a
  // different bonus means editing this text.
  room_challenge_kovra_bonus_new_signup: () => (
    <VText>
      <VText bold>1 KOVRA</VText> ສຳລັບ​ສະມາຊິກໃໝ່​ແຕ່ລະຄົນ​ທີ່ທ່ານ​ພາເຂົ້າຫ້ອງ
    </VText>
  ),
  // As with the entry above, 0.2 is part of the wording and follows no setting.
  room_challenge_kovra_bonus_newbie: () => (
    <VText>
      <VText bold>0.2 KOVRA</VText> ສຳລັບຜູ້ຂຸດໜ້າໃໝ່ແຕ່ລະຄົນທີ່ທ່ານພາເຂົ້າຫ້ອງ
    </VText>
  ),
  // Here countInvited is how many new members are still to be invited before the reader gets a
  // rank, so it counts down. Other entries below use the same name for other amounts.
  room_challenge_need_invited_miner: ({ countInvited }: Nodes<'countInvited'>) => (
    <VText>
      ສະມາຊິກໃໝ່ທີ່ທ່ານຍັງຕ້ອງຊວນ: <VText bold>{countInvited}</VText>. ຈາກນັ້ນທ່ານຈະມີອັນດັບ.
    </VText>
  ),
  room_challenge_verify: 'ຢືນຢັນເພື່ອເຂົ້າຮ່ວມ',
  // The help article is requested with 'en', so the link in this Lao sentence asks for the English
  // article.
  room_challenge_need_kyc: () => (
    <VText>
      ຢືນຢັນຕົວຕົນໃຫ້ຮອດລະດັບ 2 ກ່ອນເຂົ້າຮ່ວມ. <ExternalLink href={helpArticle(2460994, 'en')}>ວິທີຢືນຢັນ</ExternalLink>
    </VText>
  ),
  // The minimum of 2 new members is written into the text. It has to agree with the rule that lets
  // someone onto the leaderboard.
  room_challenge_no_miner_in_ranking: () => (
    <VText>
      ຍັງບໍ່ມີໃຜຢູ່ໃນຕາຕະລາງຄະແນນ. ມາເປັນຄົນທຳອິດ: ຊວນ<VText bold>ສະມາຊິກໃໝ່ຢ່າງໜ້ອຍ 2 ຄົນ</VText>.
    </VText>
  ),
  // The first 10 ranks and the 80% share are both fixed in the words, and no argument can change
  // them.
  room_challenge_ranking_top5: () => (
    <VText>
      ຜູ້ຂຸດ <VText bold>10 ອັນດັບທຳອິດ</VText> ທີ່ຊວນສະມາຊິກໃໝ່ໄດ້ຫຼາຍທີ່ສຸດ <VText bold>ໄດ້ 80%</VText> ຂອງລາງວັນທັງໝົດ.
    </VText>
  ),
  // In this entry countInvited is a threshold: the pool opens once someone has invited at least
  // that many. With 2 and a pool of 100, it says that 100 opens when a person has brought 2 new
  // members.
  room_challenge_require_unlock_reward: ({ countInvited, prizePool }: Nodes<'countInvited' | 'prizePool'>) => (
    <VText>
      ເງິນລາງວັນລວມ <VText bold>{prizePool}</VText>: ເປີດເມື່ອມີຄົນຊວນສະມາຊິກໃໝ່ໄດ້ຢ່າງໜ້ອຍ <VText bold>{countInvited} ຄົນ</VText>.
    </VText>
  ),
  // Here countInvited is the number of first-time miners the room still lacks, and nextPrizePool
  // is what opens once they are in. The explicit space separates the bold amount from the verb on
  // the next line.
  room_challenge_room_need_miner: ({ countInvited, nextPrizePool }: Nodes<'countInvited' | 'nextPrizePool'>) => (
    <VText>
      ຜູ້ຂຸດໜ້າໃໝ່ທີ່ຫ້ອງນີ້ຍັງຂາດ: <VText bold>{countInvited}</VText>. ເມື່ອຄົບແລ້ວ, ເງິນລາງວັນລວມ <VText bold>{nextPrizePool}</VText>{' '}
      ຈະເປີດ.
    </VText>
  ),
  // Here countInvited is what the reader has already achieved. The # is in the text, so rank is
  // passed bare: 3 shows as #3.
  room_challenge_your_rank: ({ countInvited, rank }: Nodes<'countInvited' | 'rank'>) => (
    <VText>
      ທ່ານຢູ່ອັນດັບ <VText bold>#{rank}</VText>. ສະມາຊິກໃໝ່ທີ່ທ່ານຊວນມາ: <VText bold>{countInvited}</VText> ຄົນ
    </VText>
  ),

  // The team one has brought
  count_downliners_with_tier: ({ downliners_count, from, tier }: Nodes<'downliners_count' | 'from' | 'tier'>) => (
    <VText>
      ທີມຂອງທ່ານ: <VText bold>{downliners_count}</VText> ໃນ<VText bold>ຊັ້ນ {tier}</VText> (ແຕ່ {from})
    </VText>
  ),
  // Two scales meet in this sentence: level 2 as an ambassador requires level 2 of identity
  // verification. The link is a path within the site, not a help article.
  ambassador_need_kyc_lv2: () => (
    <VText>
      ເພື່ອເປັນທູດລະດັບ 2, ຢືນຢັນຕົວຕົນໃຫ້ຮອດລະດັບ 2 ກ່ອນ. <ExternalLink href="/kovra/kyc">ຢືນຢັນຕົວຕົນດຽວນີ້</ExternalLink>
    </VText>
  ),
  // The number counts team members who still have to verify before the next level, not people
  // still to be invited.
  ambassador_need_referrals_up_level: ({ kycReferralsNeed }: Nodes<'kycReferralsNeed'>) => (
    <VText>
      ຄົນໃນທີມທີ່ຕ້ອງຢືນຢັນຕົວຕົນອີກເພື່ອຂຶ້ນລະດັບຕໍ່ໄປ: {kycReferralsNeed}. ຊວນຄົນເພີ່ມ ແລະ ຂໍໃຫ້ຜ່ານ{' '}
      <ExternalLink href={helpArticle(2460994, 'en')}>KYC ລະດັບ 2</ExternalLink>, ຫຼື ເປີດ
      <ExternalLink href="/kovra/kovra-downliners">ລາຍຊື່ທີມຂອງທ່ານ</ExternalLink> ເພື່ອເບິ່ງວ່າທ່ານຊ່ວຍໃຜໄດ້.
    </VText>
  ),
  // Percentages are passed as whole figures, since the sign is in the text: 10 reads as 10%, while
  // 0.1 would read as 0.1%. The condition covers the reader as well as the given number of team
  // members.
  ambassador_level_4_5_desc: ({ downlines, tier_1, tier_2 }: Values<'downlines' | 'tier_1' | 'tier_2'>) =>
    `ເມື່ອທ່ານ ແລະ ຄົນໃນທີມ ${downlines} ຄົນ ຢືນຢັນຕົວຕົນຮອດລະດັບ 2 ແລ້ວ, ທ່ານໄດ້ KOVRA ${tier_1}% ຈາກຊັ້ນ 1 ແລະ ${tier_2}% ຈາກຊັ້ນ 2.`,
  ambassador_what: 'ທູດແມ່ນໃຜ?',
  ambassador_explained: 'ຄົນທີ່ພາຄົນອື່ນມາ KOVRA. ຄົນໃນທີມຢືນຢັນຕົວຕົນຫຼາຍເທົ່າໃດ, ລະດັບທູດຂອງທ່ານກໍສູງເທົ່ານັ້ນ.',
  downliner_kyc_level: ({ level }: Values<'level'>) => `ລະດັບ ${level}`,
  tier_1: 'ຊັ້ນ 1',
  tier_2: 'ຊັ້ນ 2',
  referral_no_friend: 'ຍັງບໍ່ມີໃຜຢູ່ນີ້. ແຊຣ໌ລິ້ງຂອງທ່ານເພື່ອຊວນໝູ່.',
  remind_downliners_kyc: 'ເຕືອນໃຫ້ຢືນຢັນຕົວຕົນ',
  remind_downliners_kyc_success: 'ພວກເຮົາເຕືອນທີມຂອງທ່ານແລ້ວ.',

  // Mining alone
  mining_power: 'ກຳລັງຂຸດ',
  get_boost: 'ຂຸດໄວຂຶ້ນ',
  remind_friends_to_mine_kovra: 'ເຕືອນໝູ່ໃຫ້ຂຸດ',
  downlines: 'ທີມຂອງທ່ານ',
  // The count follows a colon, so one wording fits any number, zero included.
  downlines_active: ({ count }: Values<'count'>) => `ກຳລັງຂຸດຢູ່: ${count}`,
  downlines_inactive: ({ count }: Values<'count'>) => `ບໍ່ໄດ້ຂຸດ: ${count}`,
  // No unit is added, so time must arrive ready to read.
  mine_kovra_again_in: ({ time }: Values<'time'>) => `ຂຸດໄດ້ອີກໃນ ${time}`,
  mine_kovra_first: 'ເຂົ້າສູ່ລະບົບ, ແລ້ວກົດເທື່ອດຽວເພື່ອຂຸດ KOVRA ເຂົ້າກະເປົາເງິນ.',
  mine_kovra_code: 'ຢືນຢັນວ່າແມ່ນທ່ານ',
  mine_kovra_code_sent: 'ບາງເທື່ອພວກເຮົາກວດວ່າແມ່ນຄົນແທ້ທີ່ຂຸດ. ພວກເຮົາສົ່ງລະຫັດໃຫ້ທ່ານທາງ SMS ແລ້ວ.',
  mine_kovra_code_label: 'ປ້ອນລະຫັດ',
  kovra_balance: 'KOVRA ຂອງທ່ານ',
  // The figure is an upper limit per hour for mining alone; room rewards come on top of it.
  mining_power_explained: ({ power }: Values<'power'>) =>
    `ທ່ານຂຸດຄົນດຽວໄດ້ບໍ່ເກີນ ${power} KOVRA ຕໍ່ຊົ່ວໂມງ. ຂຸດໃນຫ້ອງກັບໝູ່, ແລ້ວໄດ້ລາງວັນຂອງຫ້ອງເພີ່ມອີກ.`,
  remind_friends_to_mine_kovra_success: 'ພວກເຮົາເຕືອນໝູ່ຂອງທ່ານແລ້ວ.',

  // The coin and its network
  chain_coin_intro: 'ຫຼຽນຂອງເຄືອຂ່າຍພວກເຮົາເອງ. ຂຸດບໍ່ເສຍເງິນ, ແລະ ສິ່ງທີ່ທ່ານຂຸດຄົນດຽວເຂົ້າກະເປົາເງິນທັນທີ.',
  how_to_mine_kovra: 'ວິທີຂຸດ',
  how_to_mine_kovra_press: 'ກົດປຸ່ມ',
  how_to_mine_kovra_press_text: 'ກົດແຕ່ລະເທື່ອ KOVRA ເຂົ້າກະເປົາເງິນຂອງທ່ານ.',
  how_to_mine_kovra_wait: 'ກັບມາເມື່ອນັບຖອຍຫຼັງຈົບ',
  how_to_mine_kovra_wait_text: 'ແອັບໂທລະສັບຈະເຕືອນທ່ານເມື່ອຂຸດໄດ້ອີກ.',
  how_to_mine_kovra_together: 'ຊວນໝູ່ມານຳ',
  how_to_mine_kovra_together_text: 'ຊ່ວຍກັນໃຫ້ຫ້ອງເຕັມ, ແລ້ວທຸກຄົນໃນຫ້ອງແບ່ງລາງວັນກັນ.',
  crypto_journey: 'ຈາກນີ້ໄປໃສຕໍ່',
  crypto_journey_swap: 'ຫຼຽນທີ່ຫຼາຍຄົນແລກເອົາຕໍ່ໄປ',
  crypto_journey_get: ({ coin }: Values<'coin'>) => `ແລກເປັນ ${coin}`,
  cryptocurrency_exchanged: 'ຫຼຽນທີ່ຊື້ຂາຍ',
  countries_supported: 'ປະເທດ',
  customers_served: 'ລູກຄ້າ',
  how_to_mine_kovra_tutorial: 'ເບິ່ງວິທີຂຸດ',
  miners: 'ຄົນທີ່ກຳລັງຂຸດ',
  total_mined: 'ຂຸດໄດ້ແລ້ວ',
  kovra_whitepaper_description: 'KOVRA ແມ່ນຫຍັງ, ມາຈາກໃສ ແລະ ມີມູນຄ່າເທົ່າໃດ.',

  // The challenge
  room_challenge_game_rules: 'ກະຕິກາ',
  room_challenge_leaderboard: 'ຕາຕະລາງຄະແນນ',
  summary_rules: 'ກະຕິກາໂດຍຫຍໍ້',
  room_challenge_prize_upto: 'ຄົນເຂົ້າຮ່ວມຫຼາຍເທົ່າໃດ, ລາງວັນກໍໃຫຍ່ເທົ່ານັ້ນ.',
  room_challenge_expire_at: 'ການທ້າທາຍຈົບເມື່ອນັບຖອຍຫຼັງໝົດ.',
  room_challenge_kovra_reward: 'KOVRA ສ່ວນໃຫຍ່ເປັນຂອງຜູ້ທີ່ພາສະມາຊິກໃໝ່ມາຫຼາຍທີ່ສຸດ. ສ່ວນທີ່ເຫຼືອແບ່ງໃຫ້ທຸກຄົນໃນຫ້ອງ.',
  room_challenge_prize_detail: 'ເບິ່ງລາງວັນທັງໝົດ',
  party_room_rankings: 'ຜົນຂອງການທ້າທາຍຮອບກ່ອນ',

  // Rooms
  rooms_title: 'ຂຸດນຳກັນ',
  rooms_who_is_who: 'ໃຜເປັນໃຜ',
  room_own: 'ຫ້ອງຂອງທ່ານ',
  // Expects the names already joined into one text, because the template adds no separators of its
  // own.
  room_who_is_in: ({ names }: Values<'names'>) => `ໃນຫ້ອງນີ້: ${names}`,
  // A promise that depends on the room having mined. Once it has, room_has_mined reports the
  // amount as received.
  room_you_get: ({ amount }: Values<'amount'>) => `ເມື່ອຫ້ອງຂຸດແລ້ວ, ທ່ານໄດ້ ${amount} KOVRA`,
  room_reward_can_lock: 'ລາງວັນບາງສ່ວນຂອງທ່ານອາດຍັງຖືກລັອກໄວ້ ຈົນກວ່າສະມາຊິກທຸກຄົນໃນຫ້ອງຈະຢືນຢັນຕົວຕົນ.',
  room_if_not_full: 'ຖ້າຫ້ອງບໍ່ເຕັມເດ?',
  room_has_expired: 'ຫ້ອງທີ່ແລ້ວຂອງທ່ານບໍ່ເຕັມທັນເວລາ',
  room_join_this: ({ id }: Values<'id'>) => `ເຂົ້າຫ້ອງ ${id}`,
  room_has_mined: ({ amount }: Values<'amount'>) => `ຫ້ອງຂອງທ່ານຂຸດແລ້ວ, ແລະ ທ່ານໄດ້ ${amount} KOVRA.`,
  room_fills_within: 'ເວລາທີ່ເຫຼືອໃຫ້ຫ້ອງເຕັມ:',
  room_joined: ({ id }: Values<'id'>) => `ທ່ານເຂົ້າຫ້ອງ ${id} ແລ້ວ.`,
  room_search: 'ຊອກຕາມເລກຫ້ອງ',
  room_not_found: 'ບໍ່ມີຫ້ອງເປີດທີ່ມີເລກນີ້. ເປັນຫ້ອງສ່ວນຕົວບໍ່? ຂໍໃຫ້ສະມາຊິກຊວນທ່ານ.',
  room_show_locked: 'ສະແດງຫ້ອງ',
  room_invite_to: ({ id }: Values<'id'>) => `ຊວນໝູ່ເຂົ້າຫ້ອງ ${id}`,
  room_invite_this: ({ username }: Values<'username'>) => `ຊວນ ${username}`,
  room_invite_link: 'ລິ້ງຊວນໝູ່',
  room_share_link: 'ແຊຣ໌ລິ້ງ',
  room_invitation: 'ມາຂຸດ KOVRA ນຳຂ້ອຍໃນ Vantorix.',
  room_search_friend: 'ຊອກຕາມຊື່ຜູ້ໃຊ້',
  room_picture: 'ຮູບຂອງຫ້ອງ (ບໍ່ບັງຄັບ)',
  room_private: 'ຫ້ອງສ່ວນຕົວ',
  // The reward is the total for everyone in the room, not one member's share, and the label says
  // so.
  room_template_facts: ({ members, reward }: Values<'members' | 'reward'>) =>
    `ສະມາຊິກ: ${members} · ລາງວັນລວມຂອງທຸກຄົນ: ${reward} KOVRA`,
  room_challenge: 'ການທ້າທາຍ',
  room_challenge_ends_in: 'ເວລາທີ່ເຫຼືອ:',
  room_list: 'ຫ້ອງທີ່ເປີດ',
  room_reward_shared: 'ທຸກຄົນໃນຫ້ອງແບ່ງລາງວັນກັນ.',
  room_reward: 'ລາງວັນ',
  room_newbie: 'ຜູ້ຂຸດໜ້າໃໝ່',
  room_veteran: 'ຜູ້ເຄີຍຂຸດ',
  room_members: 'ສະມາຊິກ',
  room_mining: 'ກຳລັງຂຸດຢູ່',
  room_invite: 'ຊວນ',
  join: 'ເຂົ້າຮ່ວມ',
  create_room: 'ເປີດຫ້ອງ',
  quick_join: 'ເຂົ້າດ່ວນ',
  miner_not_in_room: 'ທ່ານຍັງບໍ່ໄດ້ຢູ່ໃນຫ້ອງ. ເປີດຫ້ອງໃໝ່, ຫຼື ເຂົ້າຫ້ອງທີ່ຍັງຂາດຄົນ.',
  no_room_active: 'ຕອນນີ້ບໍ່ມີຫ້ອງເປີດ.',
  invite_friend_success: 'ຊວນໝູ່ຂອງທ່ານແລ້ວ.',
  invite_newbie_bonus: 'ຈາກຜູ້ຂຸດໜ້າໃໝ່ທີ່ທ່ານຊວນ',
  invite_new_signup_user_bonus: 'ຈາກສະມາຊິກໃໝ່ທີ່ທ່ານຊວນ',
  new_signup_user_bonus: 'ໂບນັດຕ້ອນຮັບຂອງທ່ານ',
  private_room_info_detail1: 'ຫ້ອງສ່ວນຕົວບໍ່ຢູ່ໃນລາຍການຫ້ອງທີ່ເປີດ.',
  private_room_info_detail2: 'ມີແຕ່ຄົນທີ່ສະມາຊິກຊວນເທົ່ານັ້ນທີ່ເຂົ້າໄດ້.',
  private_room_info_detail3: 'ເມື່ອເປີດຫ້ອງແລ້ວ ທ່ານແກ້ຂໍ້ນີ້ບໍ່ໄດ້.',
  kovra_locked: 'KOVRA ທີ່ລັອກໄວ້',
  user_not_kyc: 'ສະມາຊິກທີ່ຍັງຕ້ອງຢືນຢັນຕົວຕົນ',
  view_rule_detail1: 'ເມື່ອຫ້ອງເຕັມ, ທຸກຄົນໃນຫ້ອງຂຸດນຳກັນ ແລະ ແບ່ງລາງວັນກັນ.',
  veteran_description: 'ຄົນທີ່ເຄີຍຂຸດມາກ່ອນ.',
  newbie_description: 'ຄົນທີ່ບໍ່ເຄີຍຂຸດມາກ່ອນ.',
  newbie_description2: 'ທ່ານໄດ້ໂບນັດສຳລັບຜູ້ຂຸດໜ້າໃໝ່ແຕ່ລະຄົນທີ່ທ່ານພາເຂົ້າຫ້ອງ.',
  room_new_signup: 'ສະມາຊິກໃໝ່',
  new_signup_description: 'ຄົນທີ່ສ້າງບັນຊີຜ່ານລິ້ງຂອງທ່ານໃນ 7 ມື້ທີ່ຜ່ານມາ ແລະ ບໍ່ເຄີຍຂຸດມາກ່ອນ.',
};
