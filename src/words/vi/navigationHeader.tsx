/*
 * Gives the Vietnamese labels for the site header and account menu, along with the texts of a
 * support message form and three loyalty tiers. The entries are all plain strings, so none needs
 * arguments.
 */
import type { Translated } from '@/i18n/table';
import type { navigationHeader as english } from '../en/navigationHeader';

/**
 * The keys dashboard_menu_swap_history and dashboard_menu_swing_history are easy to mix up: the
 * first reads 'Swap', the second 'Đầu tư', meaning investment.
 */
export const navigationHeader: Translated<typeof english> = {
  buy_crypto: 'Mua coin',
  lending: 'Vay và cho vay',
  menu_learn: 'Kiến thức coin',
  menu_buy_with_usd: 'Mua bằng USD',
  dashboard_menu_title: 'Ví',
  menu_price_alerts: 'Cảnh báo giá',
  dashboard_menu_total_value: 'Tổng giá trị',
  dashboard_menu_swap_history: 'Swap',
  dashboard_menu_swing_history: 'Đầu tư',
  trading_history: 'Giao dịch',
  view_profile: 'Xem hồ sơ',
  menu_verify_account: 'Xác minh danh tính',
  menu_referral: 'Mời bạn bè',
  header_settings: 'Cài đặt',

  setting_notifications: 'Cài đặt thông báo',

  customer_support_request_submitted: 'Chúng tôi đã nhận được tin nhắn của bạn. Bộ phận hỗ trợ sẽ trả lời qua email.',
  chat_request_name: 'Tên của bạn',
  chat_request_name_missing: 'Nhập tên của bạn.',
  chat_request_email: 'Email nhận câu trả lời',
  chat_request_content: 'Chúng tôi có thể giúp gì cho bạn?',
  chat_request_content_missing: 'Cho chúng tôi biết bạn cần hỗ trợ việc gì.',
  chat_request_another: 'Viết tin nhắn khác',
  discover: 'Khám phá',
  loyalty_bronze: 'Đồng',
  loyalty_silver: 'Bạc',
  loyalty_gold: 'Vàng',
};
