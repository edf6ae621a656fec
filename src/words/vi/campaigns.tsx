/*
 * Holds the Vietnamese wording for campaigns: a friendship race, a lucky wheel, coupons, gift
 * boxes, a handbook, two community pages and an investment contest. Nearly everything is a plain
 * string or a function returning one; two contest banners return VText markup because parts of
 * their sentences are bold. A screen therefore has to call a function entry before showing it, and
 * render a banner's result as an element, not join it to other text. Values are inserted without
 * formatting, so units and date formats are settled by the caller.
 */
import type { Translated, Values } from '@/i18n/table';
import { VText } from '@/ui/kit/VText';
import type { campaigns as english } from '../en/campaigns';

/**
 * The type argument comes from the English table, so an entry that is a function there should stay
 * a function here, with the same argument names. Changing a string into markup, or the reverse,
 * affects the code that shows it and not just this language.
 */
export const campaigns: Translated<typeof english> = {
  // Playing
  request_switch_new_version: 'Hãy cập nhật ứng dụng để chơi trò này.',

  // Friendship race
  race_title: 'Đường đua tình bạn',
  race_text: 'Mỗi khi người bạn mời swap, bạn tiến lên. Họ swap càng nhiều, bạn đi càng xa.',
  race_swap: 'Swap ngay',
  race_rules: 'Thể lệ cuộc đua',
  // One wording covers every count, because Vietnamese nouns have no plural form: 0 gives "Bạn bè:
  // 0" and 3 gives "Bạn bè: 3".
  race_friends: ({ count }: Values<'count'>) => `Bạn bè: ${count}`,
  // The wording says the reward has already reached the wallet, so amount should be what was paid
  // out, not what is expected. Pass it with its unit.
  race_reward: ({ amount }: Values<'amount'>) => `Phần thưởng đã vào ví của bạn: ${amount}`,

  // Lucky wheel
  wheel_title: 'Vòng quay may mắn',
  wheel_open: 'Mở vòng quay',
  wheel_spin: 'Quay',
  // Nothing is counted or joined here. If several gifts are to be named, the caller has to hand
  // them over already separated.
  wheel_gifts: ({ gifts }: Values<'gifts'>) => `Quà trên vòng quay: ${gifts}`,
  wheel_has_turn: 'Hôm nay bạn có một lượt quay.',
  wheel_no_turn: 'Hôm nay bạn đã hết lượt quay. Hãy quay lại vào ngày mai.',
  // The share depends on identity verification up to level 2, a level written into the text and
  // not passed in. Pass a bare number, since the percent sign follows it: 30 gives "Bạn nhận 30%
  // khi danh tính của bạn được xác minh đến cấp 2."
  wheel_part_kyc: ({ percent }: Values<'percent'>) =>
    `Bạn nhận ${percent}% khi danh tính của bạn được xác minh đến cấp 2.`,
  // This share is earned by selling coins for rand. The currency is fixed in the wording, so the
  // entry does not suit a sale in another currency.
  wheel_part_sale: ({ percent }: Values<'percent'>) => `Bạn nhận ${percent}% khi bán coin lấy rand.`,
  // Unlike the two entries above, this one speaks of a share already paid. If 30% of a gift has
  // been released and 70% still waits on a condition, pass 30 here.
  wheel_part_paid: ({ percent }: Values<'percent'>) => `${percent}% đã vào ví của bạn.`,
  // A deadline for the remaining conditions, with no word for "day" or "hour" before the value.
  // Pass text that reads well straight after "đến", such as "18:00 ngày 31/05".
  wheel_parts_until: ({ time }: Values<'time'>) => `Bạn có thời gian đến ${time}.`,
  wheel_next_kyc: 'Xác minh danh tính',
  wheel_next_sale: 'Bán coin lấy rand',
  solvira_win_gift_title: 'Bạn đã trúng',
  solvira_unlock_des: 'Quà đã vào ví của bạn.',
  solvira_unlock_reward_now: 'Mở ví',

  // Every campaign
  load_more: 'Xem thêm',
  solvira_register_with_email: 'Tạo tài khoản bằng email',

  // Coupons
  coupon_code: 'Mã coupon',
  coupon_code_required: 'Nhập mã coupon của bạn.',
  coupon_use: 'Dùng coupon',
  coupon_use_successfully: 'Đã dùng coupon. Phần thưởng đã vào ví của bạn.',
  coupon_log_in: 'Đăng nhập để dùng coupon',
  // The word "ngày" is already in the sentence, unlike in may_until below. Pass 31/05, not "ngày
  // 31/05", or the word appears twice.
  coupon_until: ({ date }: Values<'date'>) => `Bạn có thể dùng coupon đến ngày ${date}.`,
  coupon_over: 'Chương trình đã kết thúc. Coupon của chương trình không còn hiệu lực.',
  coupon_rules: 'Bạn nhận được gì',
  coupon_video: 'Xem video',

  // Sell in May
  may_until: ({ date }: Values<'date'>) => `Bạn có thể tham gia đến ${date}.`,
  may_daily: 'Hộp quà mỗi ngày',
  may_trade: 'Hộp quà từ giao dịch',
  // Pass the number left to open. With 5 boxes earned and 2 opened, the text should read "Số hộp
  // chưa mở: 3".
  may_left: ({ count }: Values<'count'>) => `Số hộp chưa mở: ${count}`,
  // Makes sense only while another box is still to come; may_last is the wording for the final
  // boxes.
  may_next: ({ time }: Values<'time'>) => `Có hộp mới lúc ${time}.`,
  may_over: 'Chương trình đã kết thúc. Quà bạn đã trúng nằm trong ví của bạn.',
  may_last: 'Đây là những hộp cuối cùng.',
  // By this wording a box depends on two things: the trade is the first with that person, and it
  // reaches the threshold, which itself counts. With least at 50 USDT, a first trade of exactly 50
  // earns a box, while a second trade of 80 with the same person does not. The total in traded is
  // shown for information, so here it would be 130 USDT for one box.
  may_for_trades: ({ least, traded }: Values<'least' | 'traded'>) =>
    `Giao dịch đầu tiên của bạn với mỗi người mang lại một hộp nếu từ ${least} trở lên. Đến nay bạn đã giao dịch ${traded}.`,
  may_open: 'Mở một hộp',
  may_gifts: 'Quà của bạn',
  may_no_gifts: 'Chưa có quà nào. Quà bạn trúng sẽ vào thẳng ví.',

  // Spin to win
  spin_business_title: 'Nhận thanh toán bằng coin',
  spin_business_text: 'Khách trả bằng điện thoại, tiền vào ví của bạn.',
  spin_payday_title: 'Đầu tư một ít mỗi kỳ lương',
  spin_payday_text: 'Chọn coin và bắt đầu với số tiền bạn không cần dùng đến.',
  spin_rand_title: 'Đổi coin sang rand',
  spin_rand_text: 'Xem trước số tiền bạn nhận, đã gồm phí.',

  // A handbook about coins
  handbook_get: 'Nhận cẩm nang',
  handbook_open: 'Mở cẩm nang',
  phone_is_required: 'Nhập số điện thoại của bạn.',
  phone_invalid: 'Chỉ nhập chữ số, không có dấu cách hay ký hiệu.',
  solvira_crypto_handbook_op_1: 'Trước khi bắt đầu',
  solvira_crypto_handbook_op_1_1: 'Coin là gì',
  solvira_crypto_handbook_op_1_2: 'Coin được giữ ở đâu',
  solvira_crypto_handbook_op_1_3: 'Vì sao giá thay đổi',
  solvira_crypto_handbook_op_2: 'Những coin đầu tiên',
  solvira_crypto_handbook_op_2_1: 'Cách chọn người bán',
  solvira_crypto_handbook_op_2_2: 'Cách trả tiền cho người bán',
  solvira_crypto_handbook_op_2_3: 'Chi phí gồm những gì',
  solvira_crypto_handbook_op_3: 'Giữ những gì bạn có',
  solvira_crypto_handbook_op_3_1: 'Liên kết đăng nhập và mã',
  solvira_crypto_handbook_op_3_2: 'Cách nhận ra lừa đảo',
  solvira_crypto_handbook_op_3_3: 'Khiếu nại là gì',
  solvira_crypto_handbook_op_4: 'Những bước tiếp theo',
  solvira_crypto_handbook_op_4_1: 'Mua một ít mỗi tháng',
  solvira_crypto_handbook_op_4_2: 'Khi nào nên bán',

  // Morvane
  mrv_intro_text: 'Học về coin, kiếm thêm từ coin và cùng tiến bộ với những người như bạn.',
  mrv_activities_title: 'Bạn có thể làm gì',
  mrv_activities_content_post_one: 'Trả lời câu hỏi dưới bài viết.',
  mrv_activities_title_two: 'Nhận xét một bài viết',
  mrv_activities_content_post_two: 'Cho mọi người biết bạn nghĩ gì.',
  mrv_join_now: 'Tham gia',
  mrv_comming_soon: 'Sắp ra mắt',
  mrv_core_value_title: 'Điều chúng tôi hướng đến',
  mrv_core_values_01_des: 'Hiểu rõ thứ mình mua trước khi mua.',
  mrv_core_values_02_des: 'Kiếm thêm nhờ những gì bạn biết.',
  mrv_core_values_03_des: 'Cùng người khác đi xa hơn.',
  mrv_about_op_1: 'Bắt đầu từ số tiền nhỏ',
  mrv_about_op_1_sub: 'Chỉ dùng tiền nhàn rỗi.',
  mrv_about_op_2: 'Một ứng dụng',
  mrv_about_op_2_sub: 'Mua, bán, swap và đầu tư ở cùng một nơi.',
  mrv_about_op_3: 'Tiền của nước bạn',
  mrv_about_op_3_sub: 'Trả và nhận tiền bằng đồng tiền bạn dùng hằng ngày.',
  mrv_about_op_4: 'Diễn đàn',
  mrv_about_op_4_sub: 'Hỏi, trả lời và đọc kinh nghiệm của người khác.',
  mrv_about_op_5: 'Đánh giá',
  mrv_about_op_5_sub: 'Xem mọi người nói gì về người giao dịch trước khi giao dịch.',
  mrv_about_op_6: 'Hỗ trợ',
  mrv_about_op_6_sub: 'Bộ phận hỗ trợ trả lời cả ngày lẫn đêm.',

  // Solvira
  solvira_confidence: 'Tự tin',
  solvira_self_control: 'Tự chủ',
  solvira_earn_money: 'Kiếm tiền',
  solvira_intro_desc: 'Dành cho phụ nữ tự quyết định tiền của mình. Tìm hiểu về coin, hỏi người khác, bắt đầu từ ít.',
  solvira_join_fb: 'Tham gia trên Facebook',
  solvira_featured_activities: 'Cùng tham gia',
  solvira_featured_activities_sub_one: 'Mỗi hoạt động có một bài viết trong diễn đàn.',
  solvira_featured_activities_sub_two: 'Bài viết cho biết cách tham gia.',
  solvira_featured_activities_title: 'Cuộc thi ảnh',
  solvira_content_post_one: 'Kể bằng một bức ảnh: tiền của riêng bạn có ý nghĩa gì với bạn.',
  solvira_content_post_two_title: 'Trò chuyện trực tiếp',
  solvira_content_post_two: 'Những phụ nữ giao dịch coin trả lời câu hỏi của bạn.',
  solvira_content_post_three_title: 'Vòng quay Solvira',
  solvira_content_post_three: 'Cách chơi và những phần quà có thể trúng.',
  solvira_join_now: 'Xem cách tham gia',
  solvira_core_value: 'Giá trị của Solvira',
  solvira_core_value_sub: 'Hiểu tiền của mình và tự quyết định.',
  solvira_core_value_intro_one: 'Hiểu từ ngữ và các bước trước khi chi tiền.',
  solvira_core_value_intro_two: 'Định trước số tiền nhàn rỗi bạn muốn dùng và không vượt quá.',
  solvira_core_value_intro_three: 'Bán với giá bạn chọn và biết trước phí.',
  solvira_crypto_handbook: 'Cẩm nang về coin',
  solvira_about_op_1: 'Từ số tiền nhỏ',
  solvira_about_op_1_sub: 'Bạn chọn số tiền.',
  solvira_about_op_2: 'Trên điện thoại',
  solvira_about_op_2_sub: 'Coin và giao dịch của bạn, ở bất cứ đâu.',
  solvira_about_op_3: 'Với ngân hàng của bạn',
  solvira_about_op_3_sub: 'Trả và nhận bằng tiền của nước mình.',
  solvira_about_op_4: 'Cùng mọi người',
  solvira_about_op_4_sub: 'Đọc và hỏi trong diễn đàn.',
  solvira_about_op_5: 'Với người bạn chọn',
  solvira_about_op_5_sub: 'Đọc đánh giá về người giao dịch trước.',
  solvira_about_op_6: 'Có người giúp',
  solvira_about_op_6_sub: 'Bộ phận hỗ trợ trả lời cả ngày lẫn đêm.',

  // Investment contest
  investment_contest_title: 'Cuộc thi đầu tư',
  // The prize and the "no capital" claim are written into the sentence, not passed in. The next
  // banner repeats the same prize figure, so a change of prize has to be made in both. Wrapped
  // text lines are joined by JSX with a single space, so the break inside a sentence does not show
  // on screen.
  investment_contest_banner_program_describe: () => (
    <VText>
      <VText>
        Chinh phục các thử thách của cuộc thi giao dịch coin <VText bold>không cần vốn</VText>. Thi một mình hay theo
        đội, bạn đều có cơ hội nhận <VText bold>giải thưởng thật đến 100,000,000 đồng!</VText>
      </VText>
    </VText>
  ),
  // A shorter form of the offer that sets 0 đồng against the top prize, each in its own bold run.
  // The comma stays outside the bold text.
  investment_contest_banner_program_get_more: () => (
    <VText>
      <VText>
        Đầu tư <VText bold>0 đồng</VText>, nhận đến <VText bold>100,000,000 đồng</VText>
      </VText>
    </VText>
  ),
  investment_contest_banner_program_join: 'Đăng ký',
  // The parameter has no annotation, so its type comes from the table's declared type through
  // contextual typing. The word "ngày" is already there: 31/05 gives "Cuộc thi này đã kết thúc
  // ngày 31/05."
  investment_contest_over: ({ date }) => `Cuộc thi này đã kết thúc ngày ${date}. Bạn có thể đăng ký cho lần tới.`,
  investment_contest_capital: 'Không cần vốn của bạn',
  investment_contest_capital_text: 'Mọi người bắt đầu với số tiền như nhau. Không ai phải nộp tiền.',
  investment_contest_profit: 'Xếp hạng theo phần trăm lợi nhuận',
  investment_contest_profit_text: 'Mỗi tuần có bảng xếp hạng riêng, cho cá nhân và cho đội.',
  investment_contest_risk: 'Trước khi giao dịch bằng tiền của mình',
  investment_contest_risk_text:
    'Giá giảm nhanh như khi tăng. Cách làm tốt trong cuộc thi vẫn có thể khiến bạn mất tiền.',
  investment_contest_rule: 'Thể lệ',
  investment_contest_rule_participants: 'Ai có thể tham gia',
  investment_contest_rule_participants_condition: 'mọi người có tài khoản Vantorix, một mình hoặc theo đội',
  investment_contest_rule_registration_period: 'Thời gian đăng ký',
  // Starts in lower case and has no full stop, like the participants condition above, so it reads
  // as a value beside its label and not as a sentence: 31/05 gives "đến 31/05".
  investment_contest_rule_time_registration: ({ date }: Values<'date'>) => `đến ${date}`,
  investment_contest_rule_learn_more: 'Toàn bộ thể lệ',
  investment_contest_boards: 'Bảng xếp hạng',
  investment_contest_no_boards: 'Tuần đầu tiên chưa bắt đầu.',
  investment_contest_board_users: 'Cá nhân',
  investment_contest_board_teams: 'Đội',
  investment_contest_board_name: 'Tên',
  investment_contest_board_members: 'Số người',
  investment_contest_board_profit: 'Lợi nhuận',
  investment_contest_team_challenge: 'Thử thách đội',
  investment_contest_team_challenge_challenge: 'Việc cần làm',
  investment_contest_team_challenge_reward: 'Đội của bạn nhận',
  investment_contest_team_challenge_invite_friend: 'Mời một người bạn vào đội',
  investment_contest_team_challenge_profit: ' (lợi nhuận)',
  investment_contest_team_challenge_join_now: 'Đăng ký cùng đội',
  investment_contest_partner: 'Đối tác',
  investment_contest_about_us: 'Về Vantorix',
  investment_contest_about_us_established: 'Mọi người giao dịch coin với nhau tại đây từ năm 2014.',
  investment_contest_about_us_trading_platform:
    'Chúng tôi khóa coin của người bán cho đến khi thanh toán được xác nhận.',
  investment_contest_about_us_join_now: 'Đăng ký ngay',
};
