/*
 * Holds the Vietnamese wording for campaigns and games: a friendship race, a lucky wheel, gift
 * boxes, a handbook and a community page. Each entry is a plain string or a function that places
 * named values in a template literal, so the result is text and no markup is needed. Amounts,
 * dates and times are inserted as they arrive, which leaves formatting to the caller.
 */
import type { Translated, Values } from '@/i18n/table';
import type { campaigns as english } from '../en/campaigns';

/**
 * Numbered keys such as the handbook ones form an outline: op_1 is a chapter heading and op_1_1 to
 * op_1_3 are its topics. Keep the numbers in step with the wording when topics move.
 */
export const campaigns: Translated<typeof english> = {
  // Playing
  request_switch_new_version: 'Hãy cập nhật ứng dụng để chơi trò này.',

  // Friendship race
  race_title: 'Đường đua tình bạn',
  race_text: 'Bạn bè bạn mời thực hiện swap, bạn tiến lên: họ swap càng nhiều, bạn đi càng xa.',
  race_rules: 'Thể lệ cuộc đua',
  // Vietnamese nouns do not change with number, so one wording serves 0, 1 and 3 alike and no
  // plural branch is needed.
  race_friends: ({ count }: Values<'count'>) => `Bạn bè: ${count}`,
  // Include the unit in amount, since the label adds none.
  race_reward: ({ amount }: Values<'amount'>) => `Phần thưởng của bạn: ${amount}`,

  // Lucky wheel
  wheel_title: 'Vòng quay may mắn',
  wheel_open: 'Mở vòng quay',
  wheel_spin: 'Quay',
  // The label ends in a colon, so whatever is passed follows it as it stands.
  wheel_gifts: ({ gifts }: Values<'gifts'>) => `Quà trên vòng quay: ${gifts}`,
  wheel_has_turn: 'Hôm nay bạn có một lượt quay.',
  wheel_no_turn: 'Hôm nay bạn đã hết lượt quay. Hãy quay lại vào ngày mai.',
  solvira_win_gift_title: 'Bạn đã trúng',
  solvira_unlock_des: 'Quà đã vào ví của bạn.',
  solvira_unlock_reward_now: 'Mở ví',

  // Every campaign
  load_more: 'Xem thêm',
  solvira_register_with_email: 'Tạo tài khoản bằng email',

  // Sell in May
  may_until: ({ date }: Values<'date'>) => `Bạn có thể tham gia đến ${date}.`,
  may_daily: 'Hộp quà mỗi ngày',
  may_trade: 'Hộp quà từ giao dịch',
  // This counts boxes still unopened, not boxes won so far: after opening 2 of 5, pass 3.
  may_left: ({ count }: Values<'count'>) => `Số hộp chưa mở: ${count}`,
  // The word for "at" is already in the text, so pass only the time: 09:00 gives "Có hộp mới lúc
  // 09:00."
  may_next: ({ time }: Values<'time'>) => `Có hộp mới lúc ${time}.`,
  may_last: 'Đây là những hộp cuối cùng.',
  // The two values play different parts: least is the threshold for a single trade, and traded is
  // the running total. With a threshold of 50 USDT, trades of 50 and 30 earn one box by this
  // wording, while the total shown is 80 USDT.
  may_for_trades: ({ least, traded }: Values<'least' | 'traded'>) =>
    `Mỗi giao dịch từ ${least} mang lại một hộp. Đến nay bạn đã giao dịch ${traded}.`,
  may_open: 'Mở một hộp',
  may_gifts: 'Quà của bạn',
  may_no_gifts: 'Chưa có quà nào. Quà bạn trúng sẽ vào thẳng ví.',

  // Spin to win
  spin_business_title: 'Nhận thanh toán bằng coin',
  spin_business_text: 'Khách trả bằng điện thoại, tiền vào ví của bạn.',
  spin_payday_title: 'Đầu tư một ít mỗi kỳ lương',
  spin_payday_text: 'Chọn coin và bắt đầu với số tiền bạn có thể để dành.',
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
  solvira_crypto_handbook_op_2_1: 'Cách chọn quảng cáo',
  solvira_crypto_handbook_op_2_2: 'Cách trả tiền cho người bán',
  solvira_crypto_handbook_op_2_3: 'Chi phí gồm những gì',
  solvira_crypto_handbook_op_3: 'Giữ những gì bạn có',
  solvira_crypto_handbook_op_3_1: 'Mật khẩu và mã',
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
  mrv_core_values_02_des: 'Biến hiểu biết thành thu nhập.',
  mrv_core_values_03_des: 'Cùng người khác đi xa hơn.',
  mrv_about_op_1: 'Bắt đầu từ số tiền nhỏ',
  mrv_about_op_1_sub: 'Chỉ dùng khoản tiền bạn có thể để dành.',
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
};
