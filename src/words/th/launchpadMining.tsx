import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { helpArticle } from '@/ui/markup/addresses';
import type { launchpadMining as english } from '../en/launchpadMining';

/** Mining KOVRA, alone and together. */
export const launchpadMining: Translated<typeof english> = {
  // Mining KOVRA together
  kovra_bonus_new_signup_description: ({ bonus_new_signup }: Nodes<'bonus_new_signup'>) => (
    <VText>
      รับ <VText bold>{bonus_new_signup} KOVRA</VText> สำหรับเพื่อนทุกคนที่สมัคร
    </VText>
  ),
  view_rule_detail2: ({ kovra_new_signup_bonus }: Nodes<'kovra_new_signup_bonus'>) => (
    <VText>
      สมาชิกใหม่ทุกคนที่คุณพาเข้าห้อง คุณได้ <VText bold>{kovra_new_signup_bonus} KOVRA</VText>
    </VText>
  ),
  view_rule_detail3: ({ kovra_newbie_bonus }: Nodes<'kovra_newbie_bonus'>) => (
    <VText>
      นักขุดหน้าใหม่ทุกคนที่คุณพาเข้าห้อง คุณได้ <VText bold>{kovra_newbie_bonus} KOVRA</VText>
    </VText>
  ),
  locked_room_desciption: ({ kovra_locked }: Values<'kovra_locked'>) =>
    `รางวัลของคุณ ${kovra_locked} KOVRA ล็อกอยู่ ทุกครั้งที่สมาชิกคนหนึ่งในห้องเหล่านี้ยืนยันตัวตน คุณจะได้รับส่วนหนึ่ง`,
  expired_description: () => (
    <VText>
      ถ้าหมดเวลาแล้ว <VText bold>สมาชิกยังไม่ครบ</VText> ห้องจะปิดอัตโนมัติและคุณ <VText bold>ไม่ได้รางวัล</VText> จากห้องนี้
      จากนั้นคุณเปิดหรือเข้าห้องอื่นได้
    </VText>
  ),
  expired_rule: 'ถ้าห้องไม่เต็มเมื่อหมดเวลา ห้องจะปิดโดยไม่มีรางวัล',
  room_alert_need_newbie: ({ need_newbie }: Nodes<'need_newbie'>) => (
    <VText size={16}>
      ห้องนี้เริ่มเมื่อทุกที่เต็ม <VText bold>นักขุดหน้าใหม่ที่ยังต้องการ อย่างน้อย: {need_newbie}</VText> นักขุดหน้าใหม่คือคนที่ไม่เคยขุดมาก่อน
    </VText>
  ),
  room_alert_need_veteran: ({ need_newbie }: Nodes<'need_newbie'>) => (
    <VText size={16}>
      สมาชิกที่ห้องนี้ยังต้องการ: {need_newbie} <VText bold>ชวน</VText> คนเพิ่มเพื่อเริ่มขุด
    </VText>
  ),
  room_alert_need_miner: ({ newbie_need, veteran_need }: Nodes<'newbie_need' | 'veteran_need'>) => (
    <VText>
      ห้องนี้เริ่มเมื่อทุกที่เต็ม ในกลุ่มคนที่เข้ามา ยังต้องมีอย่างน้อย{' '}
      <VText bold>
        นักขุดหน้าเก่า: {veteran_need} นักขุดหน้าใหม่: {newbie_need}
      </VText>
    </VText>
  ),
  room_challenge_kovra_bonus_new_signup: () => (
    <VText>
      <VText bold>1 KOVRA</VText> สำหรับสมาชิกใหม่ทุกคนที่คุณพาเข้าห้อง
    </VText>
  ),
  room_challenge_kovra_bonus_newbie: () => (
    <VText>
      <VText bold>0.2 KOVRA</VText> สำหรับนักขุดหน้าใหม่ทุกคนที่คุณพาเข้าห้อง
    </VText>
  ),
  room_challenge_need_invited_miner: ({ countInvited }: Nodes<'countInvited'>) => (
    <VText>
      สมาชิกใหม่ที่คุณยังต้องชวน: <VText bold>{countInvited}</VText> เมื่อครบแล้ว คุณจะมีอันดับ
    </VText>
  ),
  room_challenge_verify: 'ยืนยันเพื่อเข้าร่วม',
  room_challenge_need_kyc: () => (
    <VText>
      ยืนยันตัวตนให้ถึงระดับ 2 ก่อนเข้าร่วม <ExternalLink href={helpArticle(2460994, 'en')}>วิธียืนยันตัวตน</ExternalLink>
    </VText>
  ),
  room_challenge_no_miner_in_ranking: () => (
    <VText>
      ยังไม่มีใครในตารางอันดับ มาเป็นคนแรก: ชวน <VText bold>สมาชิกใหม่อย่างน้อย 2 คน</VText>
    </VText>
  ),
  room_challenge_ranking_top5: () => (
    <VText>
      นักขุด <VText bold>10 อันดับแรก</VText> ที่ชวนสมาชิกใหม่ได้มากที่สุด <VText bold>รับ 80%</VText> ของรางวัลทั้งหมด
    </VText>
  ),
  room_challenge_require_unlock_reward: ({ countInvited, prizePool }: Nodes<'countInvited' | 'prizePool'>) => (
    <VText>
      <VText bold>{prizePool}</VText> คือเงินรางวัลรวมที่จะปลดล็อกเมื่อมีคนชวนสมาชิกใหม่อย่างน้อย{' '}
      <VText bold>{countInvited} คน</VText>
    </VText>
  ),
  room_challenge_room_need_miner: ({ countInvited, nextPrizePool }: Nodes<'countInvited' | 'nextPrizePool'>) => (
    <VText>
      นักขุดหน้าใหม่ที่ห้องนี้ยังต้องการ: <VText bold>{countInvited}</VText> เมื่อครบจะปลดล็อกเงินรางวัลรวม{' '}
      <VText bold>{nextPrizePool}</VText>
    </VText>
  ),
  room_challenge_your_rank: ({ countInvited, rank }: Nodes<'countInvited' | 'rank'>) => (
    <VText>
      คุณอยู่อันดับ <VText bold>#{rank}</VText> สมาชิกใหม่ที่คุณชวนมา: <VText bold>{countInvited}</VText> คน
    </VText>
  ),

  // The team one has brought
  count_downliners_with_tier: ({ downliners_count, from, tier }: Nodes<'downliners_count' | 'from' | 'tier'>) => (
    <VText>
      ทีมของคุณ: <VText bold>{downliners_count}</VText> ใน <VText bold>ชั้นที่ {tier}</VText> (ตั้งแต่ {from})
    </VText>
  ),
  ambassador_need_kyc_lv2: () => (
    <VText>
      หากต้องการเป็นแอมบาสเดอร์ระดับ 2 ให้ยืนยันตัวตนให้ถึงระดับ 2 ก่อน <ExternalLink href="/kovra/kyc">ยืนยันตัวตนเลย</ExternalLink>
    </VText>
  ),
  ambassador_need_referrals_up_level: ({ kycReferralsNeed }: Nodes<'kycReferralsNeed'>) => (
    <VText>
      คนในทีมที่ยืนยันตัวตนแล้วซึ่งคุณยังต้องการสำหรับระดับถัดไป: {kycReferralsNeed} ชวนคนเพิ่มและขอให้ผ่าน{' '}
      <ExternalLink href={helpArticle(2460994, 'en')}>KYC ระดับ 2</ExternalLink> หรือเปิด{' '}
      <ExternalLink href="/kovra/kovra-downliners">รายชื่อทีมของคุณ</ExternalLink> เพื่อดูว่าคุณช่วยใครได้
    </VText>
  ),
  ambassador_level_4_5_desc: ({ downlines, tier_1, tier_2 }: Values<'downlines' | 'tier_1' | 'tier_2'>) =>
    `เมื่อคุณและคนในทีม ${downlines} คนยืนยันตัวตนถึงระดับ 2 แล้ว คุณจะได้ ${tier_1}% KOVRA จากชั้นที่ 1 และ ${tier_2}% KOVRA จากชั้นที่ 2`,
  ambassador_what: 'แอมบาสเดอร์คืออะไร?',
  ambassador_explained: 'คนที่พาคนมารู้จัก KOVRA ยิ่งคนในทีมยืนยันตัวตนมาก ระดับแอมบาสเดอร์ของคุณยิ่งสูง',
  downliner_kyc_level: ({ level }: Values<'level'>) => `ระดับ ${level}`,
  tier_1: 'ชั้นที่ 1',
  tier_2: 'ชั้นที่ 2',
  referral_no_friend: 'ยังไม่มีใครที่นี่ แชร์ลิงก์ของคุณเพื่อชวนเพื่อน',
  remind_downliners_kyc: 'เตือนให้ยืนยันตัวตน',
  remind_downliners_kyc_success: 'เราเตือนทีมของคุณแล้ว',

  // Mining alone
  mining_power: 'แรงขุด',
  get_boost: 'ขุดให้เร็วขึ้น',
  remind_friends_to_mine_kovra: 'เตือนเพื่อนให้ขุด',
  downlines: 'ทีมของคุณ',
  downlines_active: ({ count }: Values<'count'>) => `กำลังขุด: ${count}`,
  downlines_inactive: ({ count }: Values<'count'>) => `ไม่ได้ขุด: ${count}`,
  mine_kovra_again_in: ({ time }: Values<'time'>) => `ขุดได้อีกใน ${time}`,
  mine_kovra_first: 'เข้าสู่ระบบแล้วกดครั้งเดียวเพื่อขุด KOVRA เข้ากระเป๋าของคุณ',
  mine_kovra_code: 'ยืนยันว่าเป็นคุณ',
  mine_kovra_code_sent: 'เราตรวจเป็นครั้งคราวว่าคนเป็นผู้ขุดจริงๆ เราส่งรหัสให้คุณทาง SMS แล้ว',
  mine_kovra_code_label: 'กรอกรหัส',
  kovra_balance: 'KOVRA ของคุณ',
  mining_power_explained: ({ power }: Values<'power'>) =>
    `คุณขุดคนเดียวได้สูงสุด ${power} KOVRA ต่อชั่วโมง ถ้าขุดในห้องกับเพื่อน คุณจะได้รางวัลของห้องเพิ่ม`,
  remind_friends_to_mine_kovra_success: 'เราเตือนเพื่อนของคุณแล้ว',

  // The coin and its network
  chain_coin_intro: 'เหรียญของเครือข่ายเราเอง ขุดได้โดยไม่มีค่าใช้จ่าย และที่คุณขุดคนเดียวจะเข้ากระเป๋าทันที',
  how_to_mine_kovra: 'วิธีขุด',
  how_to_mine_kovra_press: 'กดปุ่ม',
  how_to_mine_kovra_press_text: 'กดแต่ละครั้ง KOVRA จะเข้ากระเป๋าของคุณ',
  how_to_mine_kovra_wait: 'กลับมาหลังนับถอยหลังจบ',
  how_to_mine_kovra_wait_text: 'แอปบนโทรศัพท์จะเตือนเมื่อคุณขุดได้อีก',
  how_to_mine_kovra_together: 'ชวนเพื่อนของคุณ',
  how_to_mine_kovra_together_text: 'ช่วยกันเติมห้องให้เต็ม แล้วทุกคนในห้องแบ่งรางวัลกัน',
  crypto_journey: 'ไปไหนต่อ',
  crypto_journey_swap: 'เหรียญที่หลายคนมักแลกต่อ',
  crypto_journey_get: ({ coin }: Values<'coin'>) => `แลกเป็น ${coin}`,
  cryptocurrency_exchanged: 'เหรียญที่ซื้อขาย',
  countries_supported: 'ประเทศ',
  customers_served: 'ลูกค้า',
  how_to_mine_kovra_tutorial: 'ดูวิธีขุด',
  miners: 'คนที่กำลังขุด',
  total_mined: 'ขุดไปแล้ว',
  kovra_whitepaper_description: 'KOVRA คืออะไร เกิดขึ้นอย่างไร และมีมูลค่าเท่าไร',

  // The challenge
  room_challenge_game_rules: 'กติกา',
  room_challenge_leaderboard: 'ตารางอันดับ',
  summary_rules: 'กติกาโดยย่อ',
  room_challenge_prize_upto: 'ยิ่งคนร่วมมาก รางวัลยิ่งใหญ่',
  room_challenge_expire_at: 'การแข่งขันจบเมื่อนับถอยหลังถึงศูนย์',
  room_challenge_kovra_reward: 'KOVRA ส่วนใหญ่เป็นของคนที่พาสมาชิกใหม่มามากที่สุด ส่วนที่เหลือแบ่งให้ทุกคนในห้อง',
  room_challenge_prize_detail: 'ดูรางวัลทั้งหมด',
  party_room_rankings: 'ผลการแข่งขันครั้งก่อน',

  // Rooms
  rooms_title: 'ขุดด้วยกัน',
  rooms_who_is_who: 'ใครเป็นใคร',
  room_own: 'ห้องของคุณ',
  room_who_is_in: ({ names }: Values<'names'>) => `ในห้องนี้: ${names}`,
  room_you_get: ({ amount }: Values<'amount'>) => `เมื่อห้องขุดเสร็จ คุณจะได้ ${amount} KOVRA`,
  room_reward_can_lock: 'รางวัลบางส่วนของคุณอาจยังล็อกอยู่จนกว่าสมาชิกทุกคนในห้องจะยืนยันตัวตน',
  room_if_not_full: 'ถ้าห้องไม่เต็มล่ะ?',
  room_has_expired: 'ห้องล่าสุดของคุณไม่เต็มทันเวลา',
  room_join_this: ({ id }: Values<'id'>) => `เข้าห้อง ${id}`,
  room_has_mined: ({ amount }: Values<'amount'>) => `ห้องของคุณขุดเสร็จแล้ว และคุณได้ ${amount} KOVRA`,
  room_fills_within: 'เวลาที่เหลือให้ห้องเต็ม:',
  room_joined: ({ id }: Values<'id'>) => `คุณเข้าห้อง ${id} แล้ว`,
  room_search: 'ค้นหาด้วยรหัสห้อง',
  room_not_found: 'ไม่มีห้องเปิดที่ใช้รหัสนี้ เป็นห้องส่วนตัวหรือเปล่า? ขอให้สมาชิกในห้องชวนคุณ',
  room_show_locked: 'แสดงห้อง',
  room_invite_to: ({ id }: Values<'id'>) => `ชวนเพื่อนเข้าห้อง ${id}`,
  room_invite_this: ({ username }: Values<'username'>) => `ชวน ${username}`,
  room_invite_link: 'ลิงก์ชวน',
  room_share_link: 'แชร์ลิงก์',
  room_invitation: 'มาขุด KOVRA กับฉันบน Vantorix',
  room_search_friend: 'ค้นหาด้วยชื่อผู้ใช้',
  room_picture: 'รูปของห้อง (ไม่บังคับ)',
  room_private: 'ห้องส่วนตัว',
  room_template_facts: ({ members, reward }: Values<'members' | 'reward'>) =>
    `สมาชิก: ${members} · รางวัลรวมของทุกคน: ${reward} KOVRA`,
  room_challenge: 'การแข่งขัน',
  room_challenge_ends_in: 'เวลาที่เหลือ:',
  room_list: 'ห้องที่เปิดอยู่',
  room_reward_shared: 'ทุกคนในห้องแบ่งรางวัลกัน',
  room_reward: 'รางวัล',
  room_newbie: 'นักขุดหน้าใหม่',
  room_veteran: 'นักขุดหน้าเก่า',
  room_members: 'สมาชิก',
  room_mining: 'กำลังขุด',
  room_invite: 'ชวน',
  join: 'เข้าร่วม',
  create_room: 'เปิดห้อง',
  quick_join: 'เข้าด่วน',
  miner_not_in_room: 'คุณยังไม่ได้อยู่ในห้องใด เปิดห้องใหม่หรือเข้าห้องที่ยังต้องการคน',
  no_room_active: 'ยังไม่มีห้องที่เปิดอยู่ในขณะนี้',
  invite_friend_success: 'ชวนเพื่อนของคุณแล้ว',
  invite_newbie_bonus: 'จากนักขุดหน้าใหม่ที่คุณชวน',
  invite_new_signup_user_bonus: 'จากสมาชิกใหม่ที่คุณชวน',
  new_signup_user_bonus: 'โบนัสต้อนรับของคุณ',
  private_room_info_detail1: 'ห้องส่วนตัวจะไม่อยู่ในรายชื่อห้องที่เปิดอยู่',
  private_room_info_detail2: 'เข้าได้เฉพาะคนที่สมาชิกในห้องชวน',
  private_room_info_detail3: 'เมื่อเปิดห้องแล้วจะเปลี่ยนไม่ได้',
  kovra_locked: 'KOVRA ที่ล็อกอยู่',
  user_not_kyc: 'สมาชิกที่ยังต้องยืนยันตัวตน',
  view_rule_detail1: 'เมื่อห้องเต็ม ทุกคนในห้องจะขุดด้วยกันและแบ่งรางวัลกัน',
  veteran_description: 'คนที่เคยขุดมาก่อน',
  newbie_description: 'คนที่ไม่เคยขุดมาก่อน',
  newbie_description2: 'คุณได้โบนัสสำหรับนักขุดหน้าใหม่ทุกคนที่พาเข้าห้อง',
  room_new_signup: 'สมาชิกใหม่',
  new_signup_description: 'คนที่สร้างบัญชีผ่านลิงก์ของคุณภายใน 7 วันที่ผ่านมา และไม่เคยขุดมาก่อน',
};
