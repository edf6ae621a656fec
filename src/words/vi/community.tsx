/*
 * Holds the Vietnamese wording for games, referrals, group mining rooms, the distributor program
 * and lucky draws. Entries that need bold text, links or lists return VText markup and take Nodes;
 * entries that produce plain text use template literals and take Values. The split matters because
 * an element placed in a template literal would turn into "[object Object]". Addresses and contact
 * details come partly from the helpers helpArticle, marketingEmail and siteName, and partly from
 * paths written into the links. Many program rules, such as thresholds and percentages, are fixed
 * in the sentences, so a change of rule means a change of text here.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, Ul, VText } from '@/ui/markup';
import { helpArticle, marketingEmail, siteName } from '@/ui/markup/addresses';
import type { community as english } from '../en/community';

/**
 * In the markup entries, a newline in braces makes a visible line break and a space in braces
 * keeps words apart where the source wraps. JSX discards plain line breaks beside tags, so
 * removing these joins words or list items together.
 */
export const community: Translated<typeof english> = {
  // Games
  game_unknown: 'Không tìm thấy trò chơi này',
  game_refused: 'Hiện bạn chưa chơi được trò chơi này.',

  // Inviting friends
  new_referral_terms_2: () => (
    <VText>
      Bạn chỉ nhận hoa hồng từ những người bạn:{'\n'} - mua coin bằng nút "Mua ngay" hoặc từ danh sách quảng cáo bán
      trên trang "Mua và bán (P2P)"{'\n'} - dùng tiền pháp định để mua coin với "Swap theo giá thị trường" (không áp
      dụng cho "Swap theo giá bạn đặt"<VText italic>)</VText>.
    </VText>
  ),
  rate_app_popup_title: 'Bạn thấy Vantorix thế nào?',
  rate_app_text: 'Đánh giá của bạn giúp người khác lựa chọn. Chỉ mất một phút.',
  rate_app_text_in_za: 'Đánh giá của bạn giúp người khác ở Nam Phi lựa chọn. Chỉ mất một phút.',
  review_now: 'Viết đánh giá',
  // Both the gift and the commission rate are literals in the sentence. The entry takes no
  // arguments, so a caller cannot adjust them for another offer.
  referral_reward_description: () => (
    <VText>
      Giới thiệu bạn bè ngay để nhận <VText bold>200 DOGE miễn phí</VText> và{' '}
      <VText bold>hơn 40% hoa hồng trọn đời!</VText>
    </VText>
  ),
  // The reward is passed in, but the 2 BTC threshold is part of the text, as the key suggests.
  // Another threshold needs another entry, not another argument.
  referral_reward_one_time_at_two_btc: ({ amount }: Nodes<'amount'>) => (
    <VText>
      Nhận <VText bold>{amount}</VText> khi người bạn giới thiệu giao dịch đủ 2 BTC.
    </VText>
  ),
  referral_reward_twenty_percent_in_one_year: () => (
    <VText>
      Nhận ngay <VText bold>20%</VText> doanh thu của Vantorix từ mọi người bạn giới thiệu, trực tiếp hoặc gián tiếp.
    </VText>
  ),
  // The same amount is rendered twice because both sides receive it for each trade. With 1 USDT
  // and maxTimes 10, ten trades by one friend bring 10 USDT to each of the two people.
  referral_reward_two_sides: ({ amount, maxTimes }: Nodes<'amount' | 'maxTimes'>) => (
    <VText>
      Bạn nhận ngay <VText bold>{amount}</VText> và người bạn giới thiệu cũng nhận <VText bold>{amount}</VText> cho mỗi
      giao dịch trong <VText bold>{maxTimes}</VText> giao dịch đầu tiên của người đó.
    </VText>
  ),
  // Explains the limit used in referral_reward_two_sides, so both entries must receive the same
  // maxTimes. The limit applies per friend: at 10 times, two friends can bring up to 20 rewards.
  referral_terms_two_sides: ({ maxTimes }: Nodes<'maxTimes'>) => (
    <VText>
      Bạn được nhận khoản thưởng này tối đa <VText bold>{maxTimes} lần</VText> cho mỗi người bạn. Chúng tôi có quyền từ
      chối trả thưởng nếu phát hiện hành vi gian lận.
    </VText>
  ),
  invitation_email_sent: ({ email }: Values<'email'>) => `Đã gửi lời mời đến ${email}.`,
  // The unit and the word for "days" are in the sentence, so both arguments are bare numbers: 100
  // and 30 ask for at least 100 USDT within 30 days.
  what_your_friend_need_to_do_kyc_level_1_description: ({
    days,
    requiredTradeVolumeInUsdt,
  }: Values<'days' | 'requiredTradeVolumeInUsdt'>) =>
    `Xác minh KYC cấp 1 và giao dịch ít nhất ${requiredTradeVolumeInUsdt} USDT trong vòng ${days} ngày`,
  // Differs from the previous entry only in the verification level. The level is fixed in each
  // text, so the caller chooses the entry by level and passes the same two arguments to either.
  what_your_friend_need_to_do_kyc_level_2_description: ({
    days,
    requiredTradeVolumeInUsdt,
  }: Values<'days' | 'requiredTradeVolumeInUsdt'>) =>
    `Xác minh KYC cấp 2 và giao dịch ít nhất ${requiredTradeVolumeInUsdt} USDT trong vòng ${days} ngày`,
  // The helpArticle call is repeated with the same arguments in room_challenge_need_kyc and
  // ambassador_need_referrals_up_level. If the guide moves, all three have to follow.
  need_verify_to_receive_reward: () => (
    <VText>
      Hoàn tất <ExternalLink href={helpArticle(2460994, 'vi')}>KYC cấp 2</ExternalLink> để nhận thưởng sau khóa học.
    </VText>
  ),
  // The limit is worded as a number of characters: 50 gives "Viết ít nhất 50 ký tự."
  sharing_minimum_words: ({ number }: Values<'number'>) => `Viết ít nhất ${number} ký tự.`,
  coin_rewards_given: ({ coin }: Values<'coin'>) => `${coin} đã trả thưởng`,

  // Mining KOVRA together
  kovra_bonus_new_signup_description: ({ bonus_new_signup }: Nodes<'bonus_new_signup'>) => (
    <VText>
      Nhận <VText bold>{bonus_new_signup} KOVRA</VText> cho mỗi người bạn đăng ký.
    </VText>
  ),
  // Rewards a new sign-up, while the next entry rewards a friend who is new to mining. The two
  // bonuses have separate arguments, so do not pass one for the other. The coin name is added
  // after the number, inside the bold run.
  view_rule_detail2: ({ kovra_new_signup_bonus }: Nodes<'kovra_new_signup_bonus'>) => (
    <VText>
      Mời mỗi thành viên đăng ký mới, bạn nhận <VText bold>{kovra_new_signup_bonus} KOVRA</VText>
    </VText>
  ),
  view_rule_detail3: ({ kovra_newbie_bonus }: Nodes<'kovra_newbie_bonus'>) => (
    <VText>
      Mời mỗi người mới đào, bạn nhận <VText bold>{kovra_newbie_bonus} KOVRA</VText>
    </VText>
  ),
  // The condition covers every member of the rooms concerned: by this wording, one person without
  // verified identity keeps the bonus locked.
  locked_room_desciption: ({ kovra_locked }: Values<'kovra_locked'>) =>
    `${kovra_locked} KOVRA tiền thưởng của bạn đang được khóa cho đến khi mọi thành viên trong các phòng này xác minh danh tính.`,
  // Spells out what expiry means: a room short of members closes by itself and pays no reward,
  // after which the user may create or join another. The 24-hour limit itself is stated in
  // expired_rule.
  expired_description: () => (
    <VText>
      Hết thời gian này, <VText bold>nếu không đủ thành viên</VText>, phòng sẽ tự động đóng và bạn{' '}
      <VText bold>không nhận được thưởng</VText> từ phòng này. Sau đó, bạn có thể tạo hoặc tham gia phòng khác.
    </VText>
  ),
  expired_rule: () => (
    <VText>
      Phòng hết hạn sau <VText bold>24 giờ</VText> kể từ khi tạo.
    </VText>
  ),
  // The bold run ends after the number, and the rest of the phrase continues in normal weight.
  // With 2 it asks for 2 more people who have never mined.
  room_alert_need_newbie: ({ need_newbie }: Nodes<'need_newbie'>) => (
    <VText size={16}>
      Phòng này cần thêm người mới đào để bắt đầu. <VText bold>Mời thêm {need_newbie}</VText> người chưa từng đào.
    </VText>
  ),
  room_alert_need_veteran: ({ need_newbie }: Nodes<'need_newbie'>) => (
    <VText size={16}>
      Phòng này còn thiếu {need_newbie} thành viên để bắt đầu. <VText bold>Mời</VText> thêm người để cùng đào.
    </VText>
  ),
  // Used when both kinds of member are wanted, since the sentence always names both; a zero would
  // be printed as "0 người". With veteran_need 1 and newbie_need 2 it asks for 1 experienced miner
  // and 2 new ones. The full stop on its own line adds no space, because JSX drops the line break
  // before it.
  room_alert_need_miner: ({ newbie_need, veteran_need }: Nodes<'newbie_need' | 'veteran_need'>) => (
    <VText>
      Để bắt đầu đào, phòng này cần{' '}
      <VText bold>
        thêm {veteran_need} người từng đào và {newbie_need} người mới đào
      </VText>
      .
    </VText>
  ),
  room_challenge_kovra_bonus_new_signup: () => (
    <VText>
      <VText bold>1 KOVRA</VText> cho mỗi thành viên đăng ký mới bạn mời
    </VText>
  ),
  // The fraction is written with a decimal comma, as is usual in Vietnamese. The number is literal
  // text, so no formatter will adapt it.
  room_challenge_kovra_bonus_newbie: () => (
    <VText>
      <VText bold>0,2 KOVRA</VText> cho mỗi người mới đào bạn mời
    </VText>
  ),
  // Here countInvited is the number still to be invited before the user enters the ranking, not
  // the number already invited.
  room_challenge_need_invited_miner: ({ countInvited }: Nodes<'countInvited'>) => (
    <VText>
      Mời thêm <VText bold>{countInvited}</VText> thành viên đăng ký mới để vào bảng xếp hạng.
    </VText>
  ),
  room_challenge_need_kyc: () => (
    <VText>
      Xác minh KYC cấp 2 trước khi tham gia.{' '}
      <ExternalLink href={helpArticle(2460994, 'vi')}>Hướng dẫn KYC</ExternalLink>
    </VText>
  ),
  // The minimum of 2 new members is written into the text. It describes the same entry condition
  // as the message above, where the caller passes the remaining number, so the two should agree.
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
  // In this entry countInvited is a threshold that a single person has to reach before the pool
  // opens. With 5 and a pool of 100 USDT, one member inviting 5 opens it, but five members
  // inviting 1 each do not, by this wording.
  room_challenge_require_unlock_reward: ({ countInvited, prizePool }: Nodes<'countInvited' | 'prizePool'>) => (
    <VText>
      Khi có người mời được ít nhất <VText bold>{countInvited} thành viên đăng ký mới</VText>, quỹ thưởng{' '}
      <VText bold>{prizePool}</VText> sẽ được mở.
    </VText>
  ),
  // Here the count belongs to the room as a whole and is what remains to reach the next pool. If
  // that pool opens at 20 new members and the room has 14, pass 6.
  room_challenge_room_need_miner: ({ countInvited, nextPrizePool }: Nodes<'countInvited' | 'nextPrizePool'>) => (
    <VText>
      Phòng cần thêm <VText bold>{countInvited}</VText> thành viên đăng ký mới để mở quỹ thưởng{' '}
      <VText bold>{nextPrizePool}</VText>.
    </VText>
  ),
  // In contrast to the entries above, countInvited is what the user has already achieved. The
  // number sign is added here, so pass the rank as 3, not #3.
  room_challenge_your_rank: ({ countInvited, rank }: Nodes<'countInvited' | 'rank'>) => (
    <VText>
      Bạn đứng thứ <VText bold>#{rank}</VText>. Bạn đã mời <VText bold>{countInvited}</VText> thành viên đăng ký mới.
    </VText>
  ),

  // Distributors
  what_is_distributor_content: () => (
    <VText>
      Nhà phân phối đưa Vantorix trực tiếp đến người dùng qua một mạng lưới có nhiều nhánh.{'\n'}
      {'\n'}Nếu mở rộng mạng lưới hiệu quả, bạn nhận hoa hồng cao hơn chương trình giới thiệu.{'\n'}
      {'\n'}Lưu ý: đây không phải là <ExternalLink href="/referral">chương trình giới thiệu</ExternalLink>. Là nhà phân
      phối, bạn có thể nhận hoa hồng từ cả hai chương trình.
    </VText>
  ),
  // The list is built from newlines and hyphens inside one text block, so each break and each
  // space in braces takes part in the layout. By the figures given, each of the four funds P6 to
  // P9 holds 0,25% of revenue, which makes 1% in total, and sharing starts at level 6.
  distributor_benefit_content: () => (
    <VText>
      Tham gia mạng lưới nhà phân phối Vantorix để tăng thu nhập và nhận nhiều quyền lợi khác:{'\n'}-{' '}
      <VText bold>Hoa hồng lên đến 39%</VText> với 9 cấp{'\n'}- <VText bold>Chia sẻ quỹ hoa hồng</VText> từ cấp 6: các
      nhà phân phối cùng cấp chia nhau một quỹ. Mỗi quỹ P6, P7, P8 và P9 có 0,25% doanh thu toàn cầu của Vantorix từ
      giao dịch trong tháng của những người bạn giới thiệu{'\n'}-{' '}
      <VText bold>Chuyển và nhận tiền qua ví tiền pháp định</VText> miễn phí với những người bạn giới thiệu{'\n'}-{' '}
      <VText bold>Chương trình đào tạo của Vantorix</VText> giúp bạn mở rộng mạng lưới hiệu quả hơn.{' '}
      <ExternalLink href="/mission/mlm-training">Học ngay!</ExternalLink>
    </VText>
  ),
  // Takes a finished link as a node, so the caller decides where it leads and what it says. The
  // last sentence sets the rule that the better of two months counts: level 4 last month and level
  // 3 this month are recognised as level 4.
  distributor_level_explanation: ({ linkToLevelsTable }: Nodes<'linkToLevelsTable'>) => (
    <VText>
      Cấp của bạn được tính theo tổng PV trong tháng, dựa trên <VText>{linkToLevelsTable}</VText>. Cấp cao hơn giữa
      tháng này và tháng trước sẽ được ghi nhận.
    </VText>
  ),
  // Adds a second condition to the monthly volume: at least two distributors exactly one level
  // lower. For level 5 that means two people at level 4. Commission still follows the higher of
  // this month's and last month's levels.
  distributor_level_explanation_may: ({ linkToLevelsTable }: Nodes<'linkToLevelsTable'>) => (
    <VText>
      Cấp hằng tháng của bạn được tính theo hai điều kiện:
      <Ul>
        <Li>
          Tổng PV trong tháng, dựa trên <VText>{linkToLevelsTable}</VText>
        </Li>
        <Li>Có ít nhất hai nhà phân phối thấp hơn bạn một cấp</Li>
      </Ul>
      Hoa hồng được tính theo cấp cao hơn giữa tháng này và tháng trước.
    </VText>
  ),
  stop_distributors_program: () => (
    <VText>
      Chương trình nhà phân phối đã kết thúc từ 01/11/2021.{' '}
      <ExternalLink href="/forum/post/14062-announcement-the-distributor-program-is-officially-closed-a-new-opportunity-opens-for-effective-distributors?target=_blank">
        Tìm hiểu thêm
      </ExternalLink>
    </VText>
  ),
  // Sets the exchange used by the other PV texts: $1 of revenue gives 1 PV. It is revenue that
  // counts, not trade size, so a trade of $500 that brings in $3 adds 3 PV.
  what_is_PV_content: () => (
    <VText>
      PV (profit value) là giá trị lợi nhuận. 1 PV bằng $1 doanh thu của Vantorix: cứ 1$ doanh thu từ giao dịch của bạn
      hoặc của người bạn giới thiệu, bạn được cộng 1 PV. Xem cách tính PV{' '}
      <ExternalLink href="/mission/vn/mlm-course/15/lesson/39">tại đây</ExternalLink>.
    </VText>
  ),
  // Both conditions must hold: the finished course and at least 100 PV in the month, the latter
  // counted together with referred friends. The site name appears only in the visible link text,
  // while the link itself uses a path, so the path has to be edited in both places.
  receive_commissions_requirement_content: () => (
    <VText>
      Để nhận hoa hồng hằng tháng, bạn cần đáp ứng 2 điều kiện sau:{'\n'} - Hoàn thành khóa đào tạo nhà phân phối tại:{' '}
      <ExternalLink href="/btc/vn/mlm-training">{siteName()}/btc/vn/mlm-training</ExternalLink>
      {'\n'} - Cùng những người bạn giới thiệu đạt tổng cộng ít nhất 100 PV trong tháng. Xem cách tính hoa hồng{' '}
      <ExternalLink href="/mission/vn/mlm-course/15/lesson/39">tại đây</ExternalLink>.
    </VText>
  ),
  mlm_intro_training_information: ({ learnNowLink }: Nodes<'learnNowLink'>) => (
    <VText>
      Học cách mở rộng mạng lưới của bạn. <VText>{learnNowLink}</VText>
    </VText>
  ),
  // States the full monthly requirement, whereas the next entry states only the gap.
  mlm_qualified_condition_term: ({ qualifiedMlmProfitValueAmount }: Nodes<'qualifiedMlmProfitValueAmount'>) => (
    <VText>
      Đạt ít nhất <VText bold>{qualifiedMlmProfitValueAmount} PV</VText> trong tháng để đủ điều kiện.
    </VText>
  ),
  // Pass the difference, not the target: with 100 PV required and 60 reached, morePv is 40. No
  // subtraction happens here, and zero would still be shown as something to earn.
  need_more_pv_to_get_qualified: ({ morePv }: Nodes<'morePv'>) => (
    <VText>
      Bạn cần thêm <VText bold>{morePv} PV</VText> để đủ điều kiện.
    </VText>
  ),
  // The tier is the distance in the referral network, not a distributor level. The words around
  // the numbers are fixed, so pass 12 and 2 for 12 people in tier 2.
  count_downliners_with_tier: ({ downliners_count, from, tier }: Nodes<'downliners_count' | 'from' | 'tier'>) => (
    <VText>
      Đội nhóm của bạn: <VText bold>{downliners_count}</VText> người ở <VText bold>tầng {tier}</VText> (từ {from})
    </VText>
  ),
  ambassador_need_kyc_lv2: () => (
    <VText>
      Bạn cần KYC cấp 2 để trở thành đại sứ cấp 2.{' '}
      <ExternalLink href="/kovra/kyc">Xác minh KYC cấp 2 ngay</ExternalLink>
    </VText>
  ),
  // Here the number is what is still missing for the next level, and it counts only team members
  // verified to level 2. If 20 are needed and 13 qualify, pass 7.
  ambassador_need_referrals_up_level: ({ kycReferralsNeed }: Nodes<'kycReferralsNeed'>) => (
    <VText>
      Để lên cấp tiếp theo, bạn cần thêm {kycReferralsNeed} thành viên đội nhóm có KYC cấp 2. Mời thêm người và nhắc họ
      hoàn tất <ExternalLink href={helpArticle(2460994, 'vi')}>KYC cấp 2</ExternalLink>, hoặc mở{' '}
      <ExternalLink href="/kovra/kovra-downliners">danh sách đội nhóm</ExternalLink> để xem ai cần bạn giúp.
    </VText>
  ),
  // Unlike the entry above, downlines is the full requirement, not the remainder. The percent
  // signs are in the text: 20, 10 and 5 promise 10% from tier 1 and 5% from tier 2 once 20 team
  // members are verified.
  ambassador_level_4_5_desc: ({ downlines, tier_1, tier_2 }: Values<'downlines' | 'tier_1' | 'tier_2'>) =>
    `Khi bạn có KYC cấp 2 và ${downlines} thành viên đội nhóm cũng có KYC cấp 2, bạn nhận ${tier_1}% KOVRA từ tầng 1 và ${tier_2}% KOVRA từ tầng 2.`,
  // The word for "month" is not in the text, so it has to come with the value: "tháng 5" gives
  // "Cấp trong tháng 5", while a bare 5 would give "Cấp trong 5".
  level_in_month: ({ month }: Values<'month'>) => `Cấp trong ${month}`,
  credit_user_have_points: ({ points }: Values<'points'>) => `Điểm của bạn: ${points}`,
  // marketingEmail is called for both the link target and the visible text, so the address shown
  // and the address written to come from the same source.
  advertisement_assets_description: () => (
    <VText>
      Logo và hình ảnh để quảng bá Vantorix. Cần thêm? Viết cho{' '}
      <ExternalLink href={`mailto:${marketingEmail()}`}>{marketingEmail()}</ExternalLink>.
    </VText>
  ),

  // Lucky draws
  lucky_trade_due_date: ({ campaign_name, due_date }: Values<'campaign_name' | 'due_date'>) =>
    `${campaign_name} kết thúc vào ${due_date}`,
  lucky_trade_congrats: 'Chúc mừng bạn',
  // The first of ten winning messages that differ only in wording. All ten take amount and
  // due_date, so a caller can switch between them without changing the arguments. Keep that true
  // when editing one.
  lucky_trade_coin_gift1: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount} đã vào ví của bạn. Bạn vẫn có thể trúng tiếp đến ${due_date}.`,
  lucky_trade_coin_gift2: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `May mắn ghé thăm bạn: ${amount}. Rút thăm kéo dài đến ${due_date}.`,
  lucky_trade_coin_gift3: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Thêm ${amount} dành riêng cho bạn. Còn nhiều quà đến ${due_date}.`,
  lucky_trade_coin_gift4: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Hôm nay là ngày may mắn của bạn: bạn trúng ${amount}. Thử vận may tiếp đến ${due_date}.`,
  lucky_trade_coin_gift5: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Lời cảm ơn nhỏ từ chúng tôi: ${amount}. Còn nhiều quà chờ bạn đến ${due_date}.`,
  // This variant puts "ngày" before the date, while its neighbours do not. A due_date that already
  // starts with that word would repeat it here.
  lucky_trade_coin_gift6: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount} đã tìm đến ví của bạn. Rút thăm kết thúc ngày ${due_date}.`,
  lucky_trade_coin_gift7: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Bạn trúng ${amount}. Bạn bè tham gia đến ${due_date} cũng có thể trúng.`,
  lucky_trade_coin_gift8: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `May mắn đã chọn bạn: ${amount}. Có thể bạn lại được chọn đến ${due_date}.`,
  lucky_trade_coin_gift9: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Bạn vừa có thêm ${amount}. Những món quà tiếp theo được rút thăm đến ${due_date}.`,
  lucky_trade_coin_gift10: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Món này chúng tôi tặng: ${amount}. Quay lại nhận thêm quà đến ${due_date}.`,
  // Consolation messages share a numbered family of keys but not one form. Most take a username
  // and return a string; number 2 returns markup and number 13 is a plain string with no
  // arguments. Code that picks one by number has to handle all three.
  lucky_trade_good_luck_next_time1: ({ username }: Values<'username'>) =>
    `Lần này chưa có quà, ${username}. Lượt rút thăm tới là cơ hội mới.`,
  lucky_trade_good_luck_next_time3: ({ username }: Values<'username'>) =>
    `Hôm nay chưa phải lúc, ${username}. May mắn thích những người quay lại.`,
  lucky_trade_good_luck_next_time4: ({ username }: Values<'username'>) =>
    `Suýt nữa rồi, ${username}. Giao dịch tiếp theo của bạn lại được rút thăm.`,
  lucky_trade_good_luck_next_time5: ({ username }: Values<'username'>) =>
    `May mắn đang nghỉ một chút, ${username}. Giao dịch tới sẽ gặp lại bạn.`,
  lucky_trade_good_luck_next_time6: ({ username }: Values<'username'>) =>
    `Lần này quà thuộc về người khác, ${username}. Món tiếp theo có thể là của bạn.`,
  lucky_trade_good_luck_next_time7: ({ username }: Values<'username'>) =>
    `Cứ tiếp tục nhé, ${username}: mỗi giao dịch là thêm một vé.`,
  lucky_trade_good_luck_next_time8: ({ username }: Values<'username'>) =>
    `Chưa trúng nhưng cũng không mất gì, ${username}. Hãy thử lại ở giao dịch tới.`,
  lucky_trade_good_luck_next_time9: ({ username }: Values<'username'>) =>
    `Rồi sẽ đến lượt bạn, ${username}. Cảm ơn bạn đã giao dịch cùng chúng tôi.`,
  lucky_trade_good_luck_next_time10: ({ username }: Values<'username'>) =>
    `Lần này may mắn đi lối khác, ${username}. Có thể nó sẽ gặp bạn ở giao dịch tới.`,
  lucky_trade_good_luck_next_time11: ({ username }: Values<'username'>) =>
    `Hôm nay rút thăm hơi yên ắng, ${username}. Ngày mai lại có lượt mới.`,
  lucky_trade_good_luck_next_time12: ({ username }: Values<'username'>) =>
    `Cảm ơn bạn đã tham gia, ${username}. Hẹn gặp ở lượt rút thăm tới.`,
  // Takes Nodes and returns markup because the name is bold, so its result cannot be joined into a
  // string as the ones above can.
  lucky_trade_good_luck_next_time2: ({ username }: Nodes<'username'>) => (
    <VText>
      Này <VText bold>{username}</VText>, vũ trụ nhắn bạn: cứ tiếp tục giao dịch, món quà may mắn có thể xuất hiện lần
      tới. Giao dịch càng lớn, quà càng to. #Pellucor
    </VText>
  ),
  lucky_trade_good_luck_next_time13: 'Hôm nay có quà đang đến với bạn. Giao dịch ngay! #Pellucor',
  // The wording asks for a trade above the minimum, not equal to it: with 100, a trade of exactly
  // 100 USDT falls short. This is the only one of the four variants that also needs a username.
  lucky_trade_trade_more1: ({ min_volume_usdt, username }: Nodes<'min_volume_usdt' | 'username'>) => (
    <VText>
      <VText bold>{username}</VText> ơi, vũ trụ muốn bạn biết: giao dịch trên <VText bold>{min_volume_usdt} USDT</VText>{' '}
      để có một lượt rút thăm may mắn. #Pellucor
    </VText>
  ),
  // Like the two variants after it, needs only the minimum volume. The unit is inside the bold
  // run, so pass the number alone.
  lucky_trade_trade_more2: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      Suýt nữa thì trúng! Vũ trụ dành quà cho những giao dịch trên <VText bold>{min_volume_usdt} USDT</VText>. #Pellucor
    </VText>
  ),
  lucky_trade_trade_more3: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      Ôi, bạn suýt nhận được quà! Giao dịch trên <VText bold>{min_volume_usdt} USDT</VText> để có nhiều cơ hội nhận quà
      đặc biệt. Giao dịch ngay! #Pellucor
    </VText>
  ),
  // Promises a chance and not a gift: the text says the prize may be the user's after a larger
  // trade. Keep that reservation when rewording.
  lucky_trade_trade_more4: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      Gần được rồi! Giao dịch tiếp theo trên <VText bold>{min_volume_usdt} USDT</VText>, món quà đặc biệt có thể là của
      bạn. #Pellucor
    </VText>
  ),
  trade_more_for_more_gift: 'Giao dịch nhiều hơn, nhận nhiều quà hơn',
  reward_center_use: 'Dùng',
  reward_center_use_later: 'Dùng sau',
};
