import type { Translated, Values } from '@/i18n/table';
import type { campaigns as english } from '../en/campaigns';

export const campaigns: Translated<typeof english> = {
  // Playing
  request_switch_new_version: 'Dùng thử phiên bản mới',

  // Lucky wheel
  wheel_title: 'Vòng quay may mắn',
  wheel_open: 'Mở vòng quay',
  wheel_spin: 'Quay',
  wheel_gifts: ({ gifts }: Values<'gifts'>) => `Quà trên vòng quay: ${gifts}`,
  wheel_has_turn: 'Hôm nay bạn có một lượt quay.',
  wheel_no_turn: 'Hôm nay bạn đã hết lượt quay. Hãy quay lại vào ngày mai.',
  solvira_win_gift_title: 'Bạn đã trúng',
  solvira_unlock_des: 'Quà đã vào ví của bạn.',
  solvira_unlock_reward_now: 'Mở ví',

  // Every campaign
  load_more: 'Xem thêm',
  solvira_register_with_email: 'Tạo tài khoản bằng email',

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
