/*
 * Provides Vietnamese labels for the navigation menu, an app and device information list, quick
 * action panels and the QR code screens. Apart from one function for a locked amount, the entries
 * are plain strings.
 */
import type { Translated, Values } from '@/i18n/table';
import type { navigationMenu as english } from '../en/navigationMenu';

/**
 * Keys such as 'App Version' contain spaces and capitals, so they must be quoted and looked up
 * with exactly that spelling.
 */
export const navigationMenu: Translated<typeof english> = {
  menu_express: 'Mua bán nhanh',
  menu_nfts: 'Dự án sáng tạo',
  menu_invest: 'Đầu tư',
  menu_news: 'Tin tức',
  menu_blog: 'Hướng dẫn',
  menu_mining: 'Đào KOVRA',
  menu_pools: 'Bể thanh khoản',
  menu_public_profile: 'Hồ sơ công khai',
  menu_welcome: 'Đăng nhập để giao dịch và xem ví của bạn.',
  menu_new: 'Mới',
  // The amount should already include its unit: '5 USDT' gives '5 USDT đang khóa'.
  menu_locked: ({ amount }: Values<'amount'>) => `${amount} đang khóa`,
  menu_more: 'Thêm',
  menu_get_the_app: 'Tải ứng dụng',
  menu_loyalty: 'Khách hàng thân thiết',
  'App Version': 'Phiên bản ứng dụng',
  'Unique ID': 'Mã thiết bị',
  Device: 'Thiết bị',
  System: 'Hệ điều hành',
  'FCM Token': 'Mã nhận thông báo (FCM)',
  'Available Features': 'Tính năng có sẵn',
  'Install Source': 'Nguồn cài đặt',

  panel_new_offer: 'Tạo quảng cáo',
  panel_chart: 'Biểu đồ giá',
  panel_qr_code: 'Mã QR',
  panel_invite: 'Mời bạn',
  panel_verify: 'Xác minh',

  qr_your_code: 'Cho người khác quét mã này để gửi USDT cho bạn.',
  qr_show: 'Mã của tôi',
  qr_scan: 'Quét mã',
  qr_point_at_code: 'Hướng máy ảnh vào mã QR của Vantorix.',
  qr_no_camera: 'Không dùng được máy ảnh. Hãy cấp quyền trong cài đặt rồi thử lại.',
  qr_share: 'Chia sẻ liên kết',
};
