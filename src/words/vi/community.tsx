import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, Ul, VText } from '@/ui/markup';
import { forumPost, helpArticle, marketingEmail, siteName } from '@/ui/markup/addresses';
import type { community as english } from '../en/community';

export const community: Translated<typeof english> = {
  // Inviting friends
  new_referral_terms_2: () => (
    <VText>
      Bạn nhận thưởng khi bạn của bạn{'\n'} - xác minh danh tính{'\n'} - giao dịch trong vòng 30 ngày (không tính lệnh
      nạp<VText italic>)</VText>
    </VText>
  ),
  referral_reward_description: () => (
    <VText>
      Nhận <VText bold>200 DOGE miễn phí</VText> và <VText bold>hơn 40% hoa hồng trọn đời!</VText>
    </VText>
  ),
  referral_reward_one_time_at_two_btc: ({ amount }: Nodes<'amount'>) => (
    <VText>
      Nhận <VText bold>{amount}</VText> khi bạn của bạn giao dịch đủ 2 BTC.
    </VText>
  ),
  referral_reward_twenty_percent_in_one_year: () => (
    <VText>
      Nhận <VText bold>20%</VText> phí giao dịch của bạn bè trong <VText bold>một năm</VText>.
    </VText>
  ),
  referral_reward_two_sides: ({ amount, maxTimes }: Nodes<'amount' | 'maxTimes'>) => (
    <VText>
      Bạn nhận <VText bold>{amount}</VText>, bạn của bạn nhận <VText bold>{amount}</VText>, tối đa{' '}
      <VText bold>{maxTimes} lần</VText>.
    </VText>
  ),
  referral_terms_two_sides: ({ maxTimes }: Nodes<'maxTimes'>) => (
    <VText>
      Bạn được thưởng tối đa <VText bold>{maxTimes} lần</VText>.
    </VText>
  ),
  invitation_email_sent: ({ email }: Values<'email'>) => `Đã gửi lời mời đến ${email}.`,
  wait_for_friends: ({ count }: Values<'count'>) => `Còn thiếu ${count} người bạn`,
  referred_friends_without_document_verification: ({ count }: Values<'count'>) =>
    `${count} người bạn chưa xác minh danh tính`,
  what_your_friend_need_to_do_kyc_level_1_description: ({
    days,
    requiredTradeVolumeInUsdt,
  }: Values<'days' | 'requiredTradeVolumeInUsdt'>) =>
    `Xác minh cấp 1 và giao dịch ${requiredTradeVolumeInUsdt} USDT trong vòng ${days} ngày`,
  what_your_friend_need_to_do_kyc_level_2_description: ({
    days,
    requiredTradeVolumeInUsdt,
  }: Values<'days' | 'requiredTradeVolumeInUsdt'>) =>
    `Xác minh cấp 2 và giao dịch ${requiredTradeVolumeInUsdt} USDT trong vòng ${days} ngày`,
  qualified_trade_volume_within_days: ({ day }: Values<'day'>) => `Giao dịch trong vòng ${day} ngày`,
  need_verify_to_receive_reward: () => (
    <VText>
      Hãy xác minh <ExternalLink href={helpArticle(2460994, 'vi')}>KYC cấp 2</ExternalLink> để nhận thưởng.
    </VText>
  ),
  first_time_trade_cashback_reward_promo: ({ formattedRewardAmount }: Nodes<'formattedRewardAmount'>) => (
    <VText>
      Nhận lại{' '}
      <VText color="success">
        <VText bold>{formattedRewardAmount}</VText>
      </VText>{' '}
      cho giao dịch đầu tiên.
    </VText>
  ),
  sharing_minimum_words: ({ number }: Values<'number'>) => `Hãy viết ít nhất ${number} từ.`,
  get_free_coin: ({ coin }: Values<'coin'>) => `Nhận ${coin} miễn phí`,
  coin_rewards_given: ({ coin }: Values<'coin'>) => `${coin} đã thưởng`,
  coin_amount_locked_profit_share: ({ coinCurrency }: Values<'coinCurrency'>) =>
    `${coinCurrency} đang khóa để chia lợi nhuận`,
  coin_amount_locked_reward_as_refereree: ({ coin }: Values<'coin'>) => `${coin} đang khóa: thưởng tham gia`,
  coin_amount_locked_reward_as_referrer: ({ coin }: Values<'coin'>) => `${coin} đang khóa: thưởng mời bạn`,

  // Mining KOVRA together
  explain: ({ coin }: Values<'coin'>) => `Đào ${coin} mỗi ngày một lần trên điện thoại.`,
  kovra_bonus_new_signup_description: ({ bonus_new_signup }: Nodes<'bonus_new_signup'>) => (
    <VText>
      Nhận <VText bold>{bonus_new_signup} KOVRA</VText> cho mỗi người bạn đăng ký.
    </VText>
  ),
  view_rule_detail2: ({ kovra_new_signup_bonus }: Nodes<'kovra_new_signup_bonus'>) => (
    <VText>
      Mỗi thành viên mới mang về <VText bold>{kovra_new_signup_bonus} KOVRA</VText>.
    </VText>
  ),
  view_rule_detail3: ({ kovra_newbie_bonus }: Nodes<'kovra_newbie_bonus'>) => (
    <VText>
      Lần đào đầu tiên của họ mang về thêm <VText bold>{kovra_newbie_bonus} KOVRA</VText>.
    </VText>
  ),
  locked_room_desciption: ({ kovra_locked }: Values<'kovra_locked'>) =>
    `${kovra_locked} KOVRA đang chờ trong phòng này.`,
  room_alert_need_newbie: ({ need_newbie }: Nodes<'need_newbie'>) => (
    <VText size={16}>
      Mời thêm <VText bold>{need_newbie}</VText> thành viên mới.
    </VText>
  ),
  room_alert_need_veteran: ({ need_newbie }: Nodes<'need_newbie'>) => (
    <VText>
      Mời thêm <VText bold>{need_newbie}</VText> thành viên từng đào.
    </VText>
  ),
  room_alert_need_miner: ({ newbie_need, veteran_need }: Nodes<'newbie_need' | 'veteran_need'>) => (
    <VText>
      Còn thiếu:{' '}
      <VText bold>
        {veteran_need} thành viên cũ và {newbie_need} thành viên mới
      </VText>
      .
    </VText>
  ),
  room_challenge_kovra_bonus_new_signup: () => (
    <VText>
      Thưởng thêm KOVRA cho <VText bold>mỗi thành viên mới</VText>
    </VText>
  ),
  room_challenge_kovra_bonus_newbie: () => (
    <VText>
      Thưởng thêm KOVRA cho <VText bold>lần đào đầu tiên của họ</VText>
    </VText>
  ),
  room_challenge_need_invited_miner: ({ countInvited }: Nodes<'countInvited'>) => (
    <VText>
      Mời <VText bold>{countInvited} thành viên đăng ký mới</VText> để tham gia thử thách.
    </VText>
  ),
  room_challenge_need_kyc: () => (
    <VText>
      Hãy xác minh <ExternalLink href={helpArticle(2460994, 'vi')}>KYC cấp 2</ExternalLink> để tham gia thử thách.
    </VText>
  ),
  room_challenge_no_miner_in_ranking: () => (
    <VText>
      Chưa có ai trên bảng xếp hạng. Hãy mời <VText bold>2 thành viên đăng ký mới</VText> để dẫn đầu.
    </VText>
  ),
  room_challenge_ranking_top5: () => (
    <VText>
      <VText bold>Top 10</VText> <VText bold>nhận 80%</VText> giải thưởng.
    </VText>
  ),
  room_challenge_require_unlock_reward: ({ countInvited, prizePool }: Nodes<'countInvited' | 'prizePool'>) => (
    <VText>
      Mời <VText bold>{countInvited} thành viên đăng ký mới</VText> để mở khóa <VText bold>{prizePool}</VText>.
    </VText>
  ),
  room_challenge_room_need_miner: ({ countInvited, nextPrizePool }: Nodes<'countInvited' | 'nextPrizePool'>) => (
    <VText>
      Thêm <VText bold>{countInvited} thành viên đăng ký mới</VText> để giải thưởng tăng lên{' '}
      <VText bold>{nextPrizePool}</VText>.
    </VText>
  ),
  room_challenge_your_rank: ({ countInvited, rank }: Nodes<'countInvited' | 'rank'>) => (
    <VText>
      Bạn đứng thứ <VText bold>{rank}</VText> với <VText bold>{countInvited} thành viên đăng ký mới</VText>.
    </VText>
  ),

  // Distributors
  what_is_distributor_content: () => (
    <VText>
      Nhà phân phối giới thiệu người dùng cho Vantorix và nhận một phần phí. Hãy bắt đầu bằng cách{' '}
      <ExternalLink href="/referral">mời bạn bè</ExternalLink>.
    </VText>
  ),
  distributor_benefit_content: () => (
    <VText>
      Nhà phân phối được{'\n'}- <VText bold>chia phí giao dịch</VText> của mọi người bạn giới thiệu{'\n'}-{' '}
      <VText bold>thưởng</VText> ở mỗi cấp đạt được{'\n'}- <VText bold>hỗ trợ riêng</VText> từ đội ngũ của chúng tôi
      {'\n'}- <VText bold>đào tạo miễn phí</VText>. <ExternalLink href="/mission/mlm-course">Học ngay!</ExternalLink>
    </VText>
  ),
  distributor_level_explanation: ({ linkToLevelsTable }: Nodes<'linkToLevelsTable'>) => (
    <VText>
      Cấp của bạn tùy theo đội nhóm và giao dịch của đội. Xem <VText>{linkToLevelsTable}</VText> để biết quyền lợi từng
      cấp.
    </VText>
  ),
  distributor_level_explanation_may: ({ linkToLevelsTable }: Nodes<'linkToLevelsTable'>) => (
    <VText>
      Từ tháng 5, cấp của bạn tùy theo:
      <Ul>
        <Li>
          số người bạn giới thiệu: xem <VText>{linkToLevelsTable}</VText>
        </Li>
        <Li>khối lượng giao dịch của đội trong tháng</Li>
      </Ul>
      Cấp được tính lại vào ngày đầu mỗi tháng.
    </VText>
  ),
  stop_distributors_program: () => (
    <VText>
      Chương trình nhà phân phối kết thúc vào 01/11/2021.{' '}
      <ExternalLink href={forumPost('distributors')}>Tìm hiểu thêm</ExternalLink>
    </VText>
  ),
  what_is_PV_content: () => (
    <VText>
      PV là điểm: mỗi $1 phí đội của bạn trả được 1 điểm. Xem thêm trong{' '}
      <ExternalLink href="/mission/vn/mlm-course/15/lesson/39">bài học này</ExternalLink>.
    </VText>
  ),
  receive_commissions_requirement_content: () => (
    <VText>
      Để nhận hoa hồng, bạn cần{'\n'} - hoàn thành khóa học tại{' '}
      <ExternalLink href="/btc/vn/mlm-training">{siteName()}/btc/vn/mlm-training</ExternalLink>
      {'\n'} - tích đủ PV theo <ExternalLink href="/mission/vn/mlm-course/15/lesson/39">bài học này</ExternalLink>
    </VText>
  ),
  mlm_intro_training_information: ({ learnNowLink }: Nodes<'learnNowLink'>) => (
    <VText>
      Học cách xây dựng đội nhóm. <VText>{learnNowLink}</VText>
    </VText>
  ),
  mlm_qualified_condition_term: ({ qualifiedMlmProfitValueAmount }: Nodes<'qualifiedMlmProfitValueAmount'>) => (
    <VText>
      Bạn cần <VText bold>{qualifiedMlmProfitValueAmount} PV</VText> mỗi tháng.
    </VText>
  ),
  need_more_pv_to_get_qualified: ({ morePv }: Nodes<'morePv'>) => (
    <VText>
      Thêm <VText bold>{morePv} PV</VText> là bạn đủ điều kiện tháng này.
    </VText>
  ),
  count_downliners_with_tier: ({ downliners_count, from, tier }: Nodes<'downliners_count' | 'from' | 'tier'>) => (
    <VText>
      <VText bold>{downliners_count}</VText> người ở tầng {tier}, từ {from}
    </VText>
  ),
  ambassador_need_kyc_lv2: () => (
    <VText>
      Hãy xác minh danh tính tại <ExternalLink href="/kovra/kyc">trang này</ExternalLink> để lên cấp.
    </VText>
  ),
  ambassador_need_referrals_up_level: ({ kycReferralsNeed }: Nodes<'kycReferralsNeed'>) => (
    <VText>
      Cần thêm {kycReferralsNeed} người bạn đạt <ExternalLink href={helpArticle(2460994, 'vi')}>KYC cấp 2</ExternalLink>
      . Xem <ExternalLink href="/kovra/kovra-downliners">danh sách của bạn</ExternalLink>.
    </VText>
  ),
  ambassador_level_4_5_desc: ({ downlines, tier_1, tier_2 }: Values<'downlines' | 'tier_1' | 'tier_2'>) =>
    `Đội có ${downlines} người; bạn nhận ${tier_1} ở tầng 1 và ${tier_2} ở tầng 2`,
  level_in_month: ({ month }: Values<'month'>) => `Cấp trong ${month}`,
  credit_user_have_points: ({ points }: Values<'points'>) => `Bạn có ${points} điểm`,
  advertisement_assets_description: () => (
    <VText>
      Logo và hình ảnh cho bài đăng của bạn. Cần thêm? Hãy viết thư đến{' '}
      <ExternalLink href={`mailto:${marketingEmail()}`}>{marketingEmail()}</ExternalLink>.
    </VText>
  ),
  cpl_commission_by_months_extra_bonus_reason_cancel_rate: ({
    avg_rate,
    bonus,
    your_rate,
  }: Values<'avg_rate' | 'bonus' | 'your_rate'>) =>
    `Thưởng thêm ${bonus} vì bạn ít hủy hơn mức chung (${your_rate} so với ${avg_rate})`,
  cpl_commission_by_months_extra_bonus_reason_manual_add: ({ bonus }: Values<'bonus'>) =>
    `Thưởng thêm ${bonus} từ đội ngũ của chúng tôi`,

  // Missions and lucky draws
  mission_request_review_reminder_message: () => (
    <VText>
      Đã xong? Hãy nhấn <VText bold>Yêu cầu đánh giá</VText> để được trả công.
    </VText>
  ),
  lucky_trade_due_date: ({ campaign_name, due_date }: Values<'campaign_name' | 'due_date'>) =>
    `${campaign_name} kết thúc vào ${due_date}`,
  lucky_trade_good_luck_next_time2: ({ username }: Nodes<'username'>) => (
    <VText>
      Lần này chưa trúng, <VText bold>{username}</VText> ơi. Chúc bạn may mắn ở giao dịch sau! #Pellucor
    </VText>
  ),
  lucky_trade_good_luck_next_time13: 'Hôm nay có quà đấy. Giao dịch ngay nhé! #Pellucor',
  lucky_trade_trade_more1: ({ min_volume_usdt, username }: Nodes<'min_volume_usdt' | 'username'>) => (
    <VText>
      <VText bold>{username}</VText> ơi, giao dịch thêm <VText bold>{min_volume_usdt} USDT</VText> để quay tiếp.
      #Pellucor
    </VText>
  ),
  lucky_trade_trade_more2: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      Thêm <VText bold>{min_volume_usdt} USDT</VText> nữa là được quay tiếp. #Pellucor
    </VText>
  ),
  lucky_trade_trade_more3: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      Mỗi <VText bold>{min_volume_usdt} USDT</VText> là thêm một cơ hội. #Pellucor
    </VText>
  ),
  lucky_trade_trade_more4: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      Chỉ còn <VText bold>{min_volume_usdt} USDT</VText> nữa là đến món quà tiếp theo. #Pellucor
    </VText>
  ),
  trade_more_for_more_gift: 'Giao dịch nhiều hơn, nhận nhiều quà hơn',
  reward_center_use: 'Dùng',
  reward_center_use_later: 'Dùng sau',
  like: 'lượt thích',
  likes: 'lượt thích',
  show_more: 'Xem thêm',
  show_less: 'Thu gọn',
  Maximum: 'Tối đa',
  'Stay here': 'Ở lại đây',
};
