/*
 * Supplies the Vietnamese wording for mining KOVRA: rooms that friends fill together, a ranked
 * challenge, the team a user has brought in, and mining alone. Entries that emphasise a number or
 * contain a link return VText elements and take Nodes; the other functions return template strings
 * and take Values. Callers do the counting and formatting, since the functions here only place
 * what they receive. Similar value names can carry different meanings from one entry to the next,
 * so read the sentence before passing a number.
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
      Nhận <VText bold>{bonus_new_signup} KOVRA</VText> cho mỗi người đăng ký qua lời mời của bạn.
    </VText>
  ),
  // Takes the bonus as a value, unlike room_challenge_kovra_bonus_new_signup, which has its amount
  // written into the sentence.
  view_rule_detail2: ({ kovra_new_signup_bonus }: Nodes<'kovra_new_signup_bonus'>) => (
    <VText>
      Đưa mỗi thành viên đăng ký mới vào phòng, bạn nhận <VText bold>{kovra_new_signup_bonus} KOVRA</VText>
    </VText>
  ),
  view_rule_detail3: ({ kovra_newbie_bonus }: Nodes<'kovra_newbie_bonus'>) => (
    <VText>
      Đưa mỗi người mới đào vào phòng, bạn nhận <VText bold>{kovra_newbie_bonus} KOVRA</VText>
    </VText>
  ),
  // kovra_locked is the amount still held back, without a unit because the text adds KOVRA. The
  // table also has an entry called kovra_locked, a label; the parameter is separate from it.
  locked_room_desciption: ({ kovra_locked }: Values<'kovra_locked'>) =>
    `${kovra_locked} KOVRA tiền thưởng của bạn đang được khóa. Mỗi khi một thành viên trong các phòng này xác minh danh tính, bạn nhận được một phần.`,
  // JSX drops the line break after an element, so the explicit {' '} keeps the words on either
  // side of it apart.
  expired_description: () => (
    <VText>
      Hết thời gian này, <VText bold>nếu không đủ thành viên</VText>, phòng sẽ tự động đóng và bạn{' '}
      <VText bold>không nhận được thưởng</VText> từ phòng này. Sau đó, bạn có thể tạo hoặc tham gia phòng khác.
    </VText>
  ),
  expired_rule: 'Phòng không đủ người khi hết thời gian sẽ đóng và không có thưởng.',
  // The number is a minimum of first-time miners among the people still missing, not the count of
  // all free places. A room short of 3 people, at least 1 of them new, passes 1.
  room_alert_need_newbie: ({ need_newbie }: Nodes<'need_newbie'>) => (
    <VText size={16}>
      Phòng này bắt đầu khi đủ người, trong đó còn thiếu ít nhất <VText bold>{need_newbie}</VText> người chưa từng đào.
    </VText>
  ),
  // Here the value is shown as the number of members still missing, with no split between new and
  // experienced miners. With 2 the text says the room lacks 2 members.
  room_alert_need_veteran: ({ need_newbie }: Nodes<'need_newbie'>) => (
    <VText size={16}>
      Phòng này còn thiếu {need_newbie} thành viên để bắt đầu. <VText bold>Mời</VText> thêm người để cùng đào.
    </VText>
  ),
  // Covers a room that needs both kinds of member. Values are matched by key, so their order in
  // the argument is free, while the sentence names experienced miners first: veteran_need 1 and
  // newbie_need 2 ask for 1 experienced and 2 new. The full stop sits on its own source line, but
  // JSX trims that whitespace, so no gap appears before it.
  room_alert_need_miner: ({ newbie_need, veteran_need }: Nodes<'newbie_need' | 'veteran_need'>) => (
    <VText>
      Phòng này bắt đầu khi đủ người, trong đó cần ít nhất{' '}
      <VText bold>
        thêm {veteran_need} người từng đào và {newbie_need} người mới đào
      </VText>
      .
    </VText>
  ),
  // The reward of 1 KOVRA is part of the translation. A change to the real reward has to be
  // repeated here, because no caller can pass it in.
  room_challenge_kovra_bonus_new_signup: () => (
    <VText>
      <VText bold>1 KOVRA</VText> cho mỗi thành viên đăng ký mới bạn đưa vào phòng
    </VText>
  ),
  // As with the signup reward, 0.2 is fixed text. It is written with a decimal point and is not
  // formatted for the locale.
  room_challenge_kovra_bonus_newbie: () => (
    <VText>
      <VText bold>0.2 KOVRA</VText> cho mỗi người mới đào bạn đưa vào phòng
    </VText>
  ),
  // countInvited means the signups still to be invited. If 2 are needed and 1 has come, pass 1. In
  // room_challenge_your_rank the same name holds the number already invited.
  room_challenge_need_invited_miner: ({ countInvited }: Nodes<'countInvited'>) => (
    <VText>
      Mời thêm <VText bold>{countInvited}</VText> thành viên đăng ký mới để được xếp hạng.
    </VText>
  ),
  room_challenge_verify: 'Xác minh để tham gia',
  // The help link uses the same article number as ambassador_need_referrals_up_level and the
  // identity guide in the launchpad pages, so a replaced article means changing each of them.
  room_challenge_need_kyc: () => (
    <VText>
      Xác minh danh tính đến cấp 2 trước khi tham gia.{' '}
      <ExternalLink href={helpArticle(2460994, 'vi')}>Cách xác minh</ExternalLink>
    </VText>
  ),
  // The minimum of 2 signups is fixed text and must agree with the rule that admits someone to the
  // ranking.
  room_challenge_no_miner_in_ranking: () => (
    <VText>
      Chưa có ai trên bảng xếp hạng. Mời ít nhất <VText bold>2 thành viên đăng ký mới</VText> để trở thành người đầu
      tiên.
    </VText>
  ),
  room_challenge_ranking_top5: () => (
    <VText>
      <VText bold>Top 10</VText> người mời nhiều thành viên đăng ký mới nhất <VText bold>nhận 80%</VText> tổng giải
      thưởng.
    </VText>
  ),
  // Here countInvited is the full threshold one person must reach, not what is left of it.
  // prizePool is printed without a unit, so the caller includes one, for example '500 KOVRA'.
  room_challenge_require_unlock_reward: ({ countInvited, prizePool }: Nodes<'countInvited' | 'prizePool'>) => (
    <VText>
      Khi có người mời được ít nhất <VText bold>{countInvited} thành viên đăng ký mới</VText>, quỹ thưởng{' '}
      <VText bold>{prizePool}</VText> sẽ được mở.
    </VText>
  ),
  // countInvited is now the number of new miners the room still lacks. nextPrizePool is the pool
  // they would open and needs its own unit.
  room_challenge_room_need_miner: ({ countInvited, nextPrizePool }: Nodes<'countInvited' | 'nextPrizePool'>) => (
    <VText>
      Phòng cần thêm <VText bold>{countInvited}</VText> người mới đào để mở quỹ thưởng{' '}
      <VText bold>{nextPrizePool}</VText>.
    </VText>
  ),
  // The text supplies the '#', so rank is the bare position: rank 3 and countInvited 7 read as
  // place #3 with 7 people already invited.
  room_challenge_your_rank: ({ countInvited, rank }: Nodes<'countInvited' | 'rank'>) => (
    <VText>
      Bạn đứng thứ <VText bold>#{rank}</VText>. Bạn đã mời <VText bold>{countInvited}</VText> thành viên đăng ký mới.
    </VText>
  ),

  // The team one has brought
  count_downliners_with_tier: ({ downliners_count, from, tier }: Nodes<'downliners_count' | 'from' | 'tier'>) => (
    <VText>
      Đội nhóm của bạn: <VText bold>{downliners_count}</VText> người ở <VText bold>tầng {tier}</VText> (từ {from})
    </VText>
  ),
  // The address starts with a slash, so it resolves against the host the page is on. This differs
  // from the help links, whose addresses come from helpArticle.
  ambassador_need_kyc_lv2: () => (
    <VText>
      Để trở thành đại sứ cấp 2, trước tiên bạn cần xác minh danh tính đến cấp 2.{' '}
      <ExternalLink href="/kovra/kyc">Xác minh danh tính ngay</ExternalLink>
    </VText>
  ),
  // kycReferralsNeed is the remainder, not the target: with 10 verified members required and 7
  // present, pass 3. The two links serve different needs, one explaining the verification and the
  // other listing the team.
  ambassador_need_referrals_up_level: ({ kycReferralsNeed }: Nodes<'kycReferralsNeed'>) => (
    <VText>
      Để lên cấp tiếp theo, bạn cần thêm {kycReferralsNeed} thành viên đội nhóm đã xác minh danh tính. Mời thêm người và
      nhắc họ hoàn tất <ExternalLink href={helpArticle(2460994, 'vi')}>KYC cấp 2</ExternalLink>, hoặc mở{' '}
      <ExternalLink href="/kovra/kovra-downliners">danh sách đội nhóm</ExternalLink> để xem ai cần bạn giúp.
    </VText>
  ),
  // downlines is a count of people, while tier_1 and tier_2 are percentages without their sign.
  // Values 20, 10 and 5 promise 10% from the first tier and 5% from the second once 20 members are
  // verified. The entries tier_1 and tier_2 further down are labels and are not read here.
  ambassador_level_4_5_desc: ({ downlines, tier_1, tier_2 }: Values<'downlines' | 'tier_1' | 'tier_2'>) =>
    `Khi bạn và ${downlines} thành viên đội nhóm đã xác minh danh tính đến cấp 2, bạn nhận ${tier_1}% KOVRA từ tầng 1 và ${tier_2}% KOVRA từ tầng 2.`,
  ambassador_what: 'Đại sứ là gì?',
  ambassador_explained:
    'Là người đưa mọi người đến với KOVRA. Càng nhiều thành viên đội nhóm đã xác minh danh tính, cấp đại sứ của bạn càng cao.',
  // 'Cấp' is used for levels of verification and ambassador rank, 'tầng' for depth in the team.
  // Keep the two words apart, since some sentences use both.
  downliner_kyc_level: ({ level }: Values<'level'>) => `Cấp ${level}`,
  tier_1: 'Tầng 1',
  tier_2: 'Tầng 2',
  referral_no_friend: 'Chưa có ai. Hãy chia sẻ liên kết của bạn để mời bạn bè.',
  remind_downliners_kyc: 'Nhắc họ xác minh',
  remind_downliners_kyc_success: 'Chúng tôi đã nhắc đội nhóm của bạn.',

  // Mining alone
  mining_power: 'Tốc độ đào',
  get_boost: 'Đào nhanh hơn',
  remind_friends_to_mine_kovra: 'Nhắc bạn bè đào KOVRA',
  downlines: 'Đội nhóm của bạn',
  // The count follows a colon, so zero needs no special case and reads 'Đang đào: 0'. Vietnamese
  // nouns do not change for the plural.
  downlines_active: ({ count }: Values<'count'>) => `Đang đào: ${count}`,
  downlines_inactive: ({ count }: Values<'count'>) => `Chưa đào: ${count}`,
  // time is a formatted duration with its unit, such as '2 giờ'; a bare number of seconds would be
  // shown as it is.
  mine_kovra_again_in: ({ time }: Values<'time'>) => `Đào tiếp sau ${time}`,
  mine_kovra_first: 'Đăng nhập rồi nhấn một lần để đào KOVRA vào ví.',
  mine_kovra_code: 'Xác nhận chính chủ',
  mine_kovra_code_sent:
    'Thỉnh thoảng chúng tôi kiểm tra xem có phải người thật đang đào không. Mã đã được gửi cho bạn qua SMS.',
  mine_kovra_code_label: 'Nhập mã',
  kovra_balance: 'KOVRA của bạn',
  // power is the hourly maximum for mining alone, as a bare number. Room rewards are described as
  // extra, so they should not be added into it.
  mining_power_explained: ({ power }: Values<'power'>) =>
    `Bạn có thể tự đào tối đa ${power} KOVRA mỗi giờ. Đào cùng bạn bè trong phòng, bạn nhận thêm phần thưởng của phòng.`,
  remind_friends_to_mine_kovra_success: 'Chúng tôi đã nhắc bạn bè của bạn.',

  // The coin and its network
  chain_coin_intro: 'Coin trên mạng của chính chúng tôi. Bạn đào miễn phí, và KOVRA bạn tự đào vào ví ngay.',
  how_to_mine_kovra: 'Cách đào',
  how_to_mine_kovra_press: 'Nhấn nút đào',
  how_to_mine_kovra_press_text: 'Mỗi lần nhấn, KOVRA được cộng vào ví của bạn.',
  how_to_mine_kovra_wait: 'Quay lại khi hết đếm ngược',
  how_to_mine_kovra_wait_text: 'Ứng dụng trên điện thoại sẽ nhắc khi bạn có thể đào tiếp.',
  how_to_mine_kovra_together: 'Rủ bạn bè cùng đào',
  how_to_mine_kovra_together_text: 'Khi phòng đủ người, mọi người trong phòng cùng chia phần thưởng.',
  crypto_journey: 'Khám phá tiếp',
  crypto_journey_swap: 'Những coin được nhiều người chọn tiếp theo',
  crypto_journey_get: ({ coin }: Values<'coin'>) => `Đổi lấy ${coin}`,
  cryptocurrency_exchanged: 'Tiền mã hóa đã giao dịch',
  countries_supported: 'Quốc gia',
  customers_served: 'Khách hàng',
  how_to_mine_kovra_tutorial: 'Xem video hướng dẫn đào',
  miners: 'Người đang đào',
  total_mined: 'Tổng số đã đào',
  kovra_whitepaper_description: 'KOVRA là gì, được tạo ra thế nào và có giá trị ra sao.',

  // The challenge
  room_challenge_game_rules: 'Thể lệ',
  room_challenge_leaderboard: 'Bảng xếp hạng',
  summary_rules: 'Tóm tắt thể lệ',
  room_challenge_prize_upto: 'Càng nhiều người tham gia, giải thưởng càng lớn.',
  room_challenge_expire_at: 'Thử thách kết thúc khi đồng hồ đếm ngược về 0.',
  room_challenge_kovra_reward:
    'Phần lớn số KOVRA thuộc về những người mời được nhiều thành viên đăng ký mới hơn cả. Phần còn lại chia cho mọi người trong phòng.',
  room_challenge_prize_detail: 'Xem tất cả giải thưởng',
  party_room_rankings: 'Kết quả thử thách trước',

  // Rooms
  rooms_title: 'Cùng nhau đào',
  rooms_who_is_who: 'Các loại thành viên',
  room_own: 'Phòng của bạn',
  // names is one piece of text. An array in a template string would be joined by commas without
  // spaces, so join the names before passing them.
  room_who_is_in: ({ names }: Values<'names'>) => `Trong phòng: ${names}`,
  // Announces the reward before the room has mined; room_has_mined reports it afterwards. Both add
  // KOVRA to a bare amount.
  room_you_get: ({ amount }: Values<'amount'>) => `Khi phòng đào xong, bạn nhận ${amount} KOVRA`,
  room_reward_can_lock:
    'Phần thưởng của bạn có thể vẫn bị khóa một phần cho đến khi mọi thành viên trong phòng đã xác minh danh tính.',
  room_if_not_full: 'Nếu phòng không đủ người thì sao?',
  room_has_expired: 'Phòng trước của bạn không đủ người kịp thời gian',
  // This invites the user to enter, and room_joined confirms it afterwards. Passing the same id to
  // both lets the user recognise the room.
  room_join_this: ({ id }: Values<'id'>) => `Tham gia phòng ${id}`,
  room_has_mined: ({ amount }: Values<'amount'>) => `Phòng của bạn đã đào xong và bạn được thưởng ${amount} KOVRA.`,
  room_fills_within: 'Thời gian còn lại để đủ người:',
  room_joined: ({ id }: Values<'id'>) => `Bạn đã vào phòng ${id}.`,
  room_search: 'Tìm theo ID phòng',
  room_not_found: 'Không có phòng nào đang mở với ID này. Nếu là phòng riêng, hãy nhờ thành viên mời bạn.',
  room_show_locked: 'Xem các phòng',
  room_invite_to: ({ id }: Values<'id'>) => `Mời bạn bè vào phòng ${id}`,
  room_invite_this: ({ username }: Values<'username'>) => `Mời ${username}`,
  room_invite_link: 'Liên kết mời',
  room_share_link: 'Chia sẻ liên kết',
  room_invitation: 'Cùng mình đào KOVRA trên Vantorix nhé.',
  room_search_friend: 'Tìm theo tên người dùng',
  room_picture: 'Ảnh phòng (không bắt buộc)',
  room_private: 'Phòng riêng',
  // reward is the total for the room, not one member's share. With 5 members and 10 the line reads
  // 'Thành viên: 5 · Thưởng chung cho cả phòng: 10 KOVRA'.
  room_template_facts: ({ members, reward }: Values<'members' | 'reward'>) =>
    `Thành viên: ${members} · Thưởng chung cho cả phòng: ${reward} KOVRA`,
  room_challenge: 'Thử thách',
  room_challenge_ends_in: 'Thời gian còn lại:',
  room_list: 'Phòng đang mở',
  room_reward_shared: 'Phần thưởng được chia cho mọi người trong phòng.',
  room_reward: 'Thưởng',
  room_newbie: 'Người mới đào',
  room_veteran: 'Người từng đào',
  room_members: 'Thành viên',
  room_mining: 'Đang đào',
  room_invite: 'Mời',
  join: 'Tham gia',
  create_room: 'Mở phòng',
  quick_join: 'Tham gia nhanh',
  miner_not_in_room: 'Bạn chưa ở trong phòng nào. Hãy mở phòng, hoặc tham gia phòng còn thiếu người.',
  no_room_active: 'Hiện chưa có phòng nào đang mở.',
  invite_friend_success: 'Đã gửi lời mời.',
  invite_newbie_bonus: 'Mời người mới đào',
  invite_new_signup_user_bonus: 'Mời thành viên đăng ký mới',
  new_signup_user_bonus: 'Thưởng chào mừng của bạn',
  private_room_info_detail1: 'Phòng riêng không có trong danh sách phòng đang mở.',
  private_room_info_detail2: 'Chỉ người được thành viên trong phòng mời mới tham gia được.',
  private_room_info_detail3: 'Bạn không thể thay đổi điều này sau khi đã mở phòng.',
  kovra_locked: 'KOVRA đang khóa',
  user_not_kyc: 'Thành viên chưa xác minh',
  view_rule_detail1: 'Khi phòng đủ người, mọi người cùng đào và chia phần thưởng.',
  veteran_description: 'những người đã từng đào.',
  newbie_description: 'Họ chưa từng đào.',
  newbie_description2: 'Bạn được thưởng cho mỗi người mới đào bạn đưa vào phòng.',
  room_new_signup: 'Thành viên đăng ký mới',
  new_signup_description: 'những người chưa từng đào và tạo tài khoản qua liên kết của bạn trong 7 ngày gần đây.',
};
