/*
 * Maps each text key to its Vietnamese words: a plain string where the text is fixed, a function
 * where values have to go into the sentence. The type is derived from the English table, so the
 * compiler checks the entries against their English counterparts. A lookup through translate
 * returns a string as it stands and calls a function with the caller's params, where one left out
 * is read as an empty string or, for the coin params, the coin in use. The functions only join
 * text: they don't round, convert or format, so amounts and currency codes have to arrive ready to
 * be read.
 */
import type { ui as english } from '../en/ui';
import type { Translated, Values } from '../table';

export const ui: Translated<typeof english> = {
  // Buttons and short words that stand everywhere
  ui_clear: 'Xóa',
  ui_more: 'Thêm',
  ui_done: 'Xong',
  ui_nothing_found: 'Không tìm thấy',
  ui_copy: 'Sao chép',
  ui_copied: 'Đã sao chép',
  ui_copy_failed: 'Chưa sao chép được. Bạn hãy chọn đoạn chữ và tự sao chép.',
  ui_send: 'Gửi',
  ui_choose_image: 'Chọn ảnh',
  ui_choose_video: 'Chọn video',
  ui_choose_document: 'Chọn tệp',
  ui_upload_failed: 'Chưa gửi được tệp. Hãy nhấn để thử lại.',
  ui_write: 'Viết',
  ui_preview: 'Xem trước',
  ui_loading: 'Đang tải',
  ui_try_again: 'Thử lại',
  ui_not_there: 'Nội dung này không còn, hoặc địa chỉ không đúng.',
  // With page 3 this gives "Trang 3".
  ui_page: ({ page }: Values<'page'>) => `Trang ${page}`,
  ui_pages: 'Các trang',
  ui_coin: 'Đồng coin',
  ui_one_day: '24 giờ',
  close: 'Đóng',
  back: 'Quay lại',
  skip: 'Bỏ qua',
  next: 'Tiếp',
  previous: 'Trước',
  next_btn: 'Tiếp',
  prevPage: 'Trước',
  nextPage: 'Tiếp',
  continue: 'Tiếp tục',
  cancel: 'Hủy',
  delete: 'Xóa',
  edit: 'Sửa',
  search: 'Tìm kiếm',
  reload: 'Tải lại',
  download: 'Tải xuống',
  optional: 'không bắt buộc',
  or: 'hoặc',
  via: 'qua',
  link: 'liên kết',
  buttonConfirm: 'Xác nhận',
  buttonCancel: 'Hủy',
  buttonUpdate: 'Lưu',
  button_confirm: 'Xác nhận',
  button_cancel: 'Hủy',
  deposit: 'Nạp',
  withdraw: 'Rút',
  buy: 'Mua',
  sell: 'Bán',
  price: 'Giá',
  amount: 'Số lượng',
  total: 'Tổng',
  username: 'Tên người dùng',
  device: 'Thiết bị',
  information: 'Thông tin',
  warning: 'Cảnh báo',

  // Dialogs
  dialogYes: 'Có',
  dialogNo: 'Không',
  dialogConfirmation: 'Xác nhận',
  dialogAreYouSure: 'Bạn có chắc không?',
  DIALOGS_CONFIRMATION: 'Xác nhận',
  DIALOGS_ERROR: 'Chưa thực hiện được',
  DIALOGS_OK: 'OK',
  offers_change: 'Thay đổi',

  // Forms and lists
  generic_empty: 'Chưa có gì ở đây',
  input_required: 'Bạn hãy điền mục này.',
  input_invalid_format: 'Nội dung chưa đúng định dạng. Bạn hãy kiểm tra lại.',
  by_countries: 'Theo quốc gia',
  leave_blank_to_select_all_countries: 'Để trống để chọn mọi quốc gia',

  // When an amount does not fit
  amount_exceeds_balance: ({ balance, currency }: Values<'balance' | 'currency'>) =>
    `Bạn có ${balance} ${currency}. Hãy nhập không quá số này.`,
  // The limit itself is allowed: with a minimum of 10, the text asks for 10 or more. The check
  // that picks this key has to accept 10, too.
  amount_greater_equal_minimum_amount: ({ minimum }: Values<'minimum'>) => `Hãy nhập từ ${minimum} trở lên.`,
  // The limit itself is not allowed: with a minimum of 10, entering exactly 10 is still too
  // little.
  amount_greater_than_minimum_amount: ({ minimum }: Values<'minimum'>) => `Hãy nhập nhiều hơn ${minimum}.`,
  // The maximum is included, so with 50 the text allows 50 itself.
  amount_lower_equal_maximum_amount: ({ maximum }: Values<'maximum'>) => `Hãy nhập không quá ${maximum}.`,
  // Names the amount entered as well as the limit, both in one currency: 5, USDT and 10 give "5
  // USDT là quá ít. Hãy nhập từ 10 USDT trở lên." The minimum is included.
  amount_value_greater_equal_min_currency_amount: ({
    currency,
    currentValue,
    minimum,
  }: Values<'currency' | 'currentValue' | 'minimum'>) =>
    `${currentValue} ${currency} là quá ít. Hãy nhập từ ${minimum} ${currency} trở lên.`,
  // As above, but the minimum is excluded: the amount has to be more than it.
  amount_value_greater_than_min_currency_amount: ({
    currency,
    currentValue,
    minimum,
  }: Values<'currency' | 'currentValue' | 'minimum'>) =>
    `${currentValue} ${currency} là quá ít. Hãy nhập nhiều hơn ${minimum} ${currency}.`,
  // The counterpart for too much, with the maximum included.
  amount_value_less_equal_max_currency_amount: ({
    currency,
    currentValue,
    maximum,
  }: Values<'currency' | 'currentValue' | 'maximum'>) =>
    `${currentValue} ${currency} là quá nhiều. Hãy nhập không quá ${maximum} ${currency}.`,
  // Takes no currency, so both values have to bring their unit with them. The minimum is excluded.
  total_amount_value_greater_than_min_currency_amount: ({
    formatted_current_value,
    formatted_minimum_value,
  }: Values<'formatted_current_value' | 'formatted_minimum_value'>) =>
    `Tổng hiện là ${formatted_current_value}. Tổng phải lớn hơn ${formatted_minimum_value}.`,
  // Also tells the reader to deposit first, so it suits places where a deposit helps; the next
  // entry only states the lack.
  insufficient_balance_to_perform_action: ({ currency }: Values<'currency'>) =>
    `Bạn không đủ ${currency} để thực hiện. Hãy nạp thêm trước.`,
  insufficient_coin_balance: ({ currency }: Values<'currency'>) => `Bạn không đủ ${currency}.`,
  // The name goes in unchanged: "BTC" gives "Số lượng BTC", so the caller decides on upper or
  // lower case.
  amount_of_coin: ({ coinName }: Values<'coinName'>) => `Số lượng ${coinName}`,
};
