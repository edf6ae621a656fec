/*
 * Vietnamese wording that many screens can share: failures, app updates, signing in, elapsed time,
 * device dialogs and the empty price chart. It is a stateless object of strings, plus a few
 * functions that place a version or a count into a sentence. The functions do no rounding,
 * formatting or choice of unit, so the caller picks the entry and passes values ready to show.
 */
import type { Translated, Values } from '@/i18n/table';
import type { core as english } from '../en/core';

/**
 * Singular and plural unit keys hold the same word because Vietnamese nouns do not change with
 * number; both keys remain so that code choosing between them finds either one.
 */
export const core: Translated<typeof english> = {
  other_internal_server_error: 'Hệ thống đang gặp sự cố. Vui lòng thử lại.',
  fetching_data_error: 'Không tải được dữ liệu. Vui lòng thử lại.',

  // When something goes wrong
  other_error: 'Đã xảy ra lỗi. Vui lòng thử lại.',
  other_something_went_wrong: 'Đã xảy ra lỗi. Vui lòng thử lại.',
  exchange_not_reached: 'Không kết nối được với máy chủ. Vui lòng kiểm tra mạng rồi thử lại.',
  exchange_too_slow: 'Máy chủ phản hồi quá chậm. Vui lòng thử lại.',
  network_disconnected: 'Bạn đang ngoại tuyến. Chúng tôi sẽ kết nối lại ngay khi có mạng.',
  document_uploading_time_has_expired: 'Đã hết thời gian tải giấy tờ lên. Vui lòng bắt đầu lại để nhận mã mới.',
  fatal_unexpected_error_occurs: 'Vantorix đã ngừng hoạt động',
  fatal_unexpected_error_message:
    'Đã xảy ra lỗi ngoài dự kiến. Hãy khởi động lại ứng dụng, rồi kiểm tra xem bước vừa rồi đã được thực hiện chưa.',
  fatal_unexpected_error_action: 'Khởi động lại',

  // A new version
  keep_app_up_to_date_message: ({ version }: Values<'version'>) => `Đã có phiên bản ${version}.`,
  use: 'Cập nhật ngay',
  // The version is printed as given after 'Phiên bản', so it should come without a word or prefix
  // of its own.
  update_notice: ({ version }: Values<'version'>) => `Phiên bản ${version} đã sẵn sàng để cài đặt.`,
  button_update: 'Cập nhật',

  // Signing in
  account_email_is_required: 'Vui lòng nhập địa chỉ email.',
  account_invalid_email: 'Vui lòng nhập đầy đủ địa chỉ email, ví dụ ten@example.com.',
  account_logged_in: 'Bạn đã đăng nhập.',
  register_or_login_to_continue: 'Đăng nhập hoặc tạo tài khoản để tiếp tục.',
  other_login_first: 'Đăng nhập để mở trang này.',
  session_ended: 'Bạn đã bị đăng xuất. Đăng nhập lại để tiếp tục việc đang làm.',
  phone_verified: 'Số điện thoại của bạn đã được xác minh.',

  // Units of time, and how they stand beside their number
  time_format_day: 'ngày',
  time_format_days: 'ngày',
  time_format_hour: 'giờ',
  time_format_hours: 'giờ',
  time_format_minute: 'phút',
  time_format_minutes: 'phút',
  time_format_second: 'giây',
  time_format_seconds: 'giây',
  // The unit must already be a translated word, such as one from the time_format entries: count 3
  // with 'giờ' gives '3 giờ'. Number, space, unit is the order set here.
  time_in_unit: ({ count, unit }: Values<'count' | 'unit'>) => `${count} ${unit}`,

  // How long ago
  time_just_now: 'Vừa xong',
  time_minute_ago: '1 phút trước',
  // Expects a whole number, since 2.5 would be printed as it stands.
  time_minutes_ago: ({ count }: Values<'count'>) => `${count} phút trước`,
  time_hour_ago: '1 giờ trước',
  // A count of 1 reads exactly like time_hour_ago, '1 giờ trước'.
  time_hours_ago: ({ count }: Values<'count'>) => `${count} giờ trước`,
  time_day_ago: '1 ngày trước',
  // Days are the largest unit in this group, so 45 days reads '45 ngày trước'.
  time_days_ago: ({ count }: Values<'count'>) => `${count} ngày trước`,

  // What is shown inside a dialog or read with a camera
  qr_code: 'Mã QR',
  embedded_page: 'Trang web',
  embedded_video: 'Video',

  // Dialogs of the device
  ok: 'OK',
  copy: 'Sao chép',
  confirm: 'Xác nhận',
  support: 'Hỗ trợ',
  sign_in_with_account: 'Đăng nhập bằng',
  choose_date: 'Chọn ngày',
  biometrics_not_available: 'Thiết bị này không hỗ trợ vân tay hoặc nhận diện khuôn mặt.',
  biometrics_not_enrolled: 'Hãy thiết lập vân tay hoặc khuôn mặt trong phần cài đặt của điện thoại trước.',
  biometrics_cancelled: 'Đã hủy xác nhận.',
  biometrics_failed: 'Không nhận diện được. Vui lòng thử lại.',
  'Authentication Required': 'Xác nhận chính chủ',
  'Authen by Touch ID': 'Dùng vân tay hoặc khuôn mặt của bạn.',
  'Missing TouchID Key':
    'Chưa dùng được thiết bị này để xác nhận. Hãy bật xác nhận bằng vân tay hoặc khuôn mặt trong Cài đặt trước.',

  // The price chart
  chart_no_prices: 'Hiện chưa có giá. Chúng tôi sẽ tiếp tục thử.',
};
