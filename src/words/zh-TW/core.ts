/*
 * Gives the Traditional Chinese wording needed across the whole app: failures, updates, signing
 * in, time, device dialogs and the price chart. Entries are plain strings, or small functions that
 * put a version, a count or a unit into a sentence. Nothing here formats or checks a value, so
 * whatever the caller passes appears as it is.
 */
import type { Translated, Values } from '@/i18n/table';
import type { core as english } from '../en/core';

/**
 * Some failures share one text under two keys, as other_error and other_something_went_wrong do,
 * so a change of wording has to be made in both. The quoted keys near the end contain spaces and
 * must match letter for letter.
 */
export const core: Translated<typeof english> = {
  other_internal_server_error: '系統出了問題。請重試。',
  fetching_data_error: '載入失敗。請重試。',

  // When something goes wrong
  other_error: '出錯了。請重試。',
  other_something_went_wrong: '出錯了。請重試。',
  exchange_not_reached: '無法連線到伺服器。請檢查網路後重試。',
  exchange_too_slow: '伺服器回應太慢。請重試。',
  network_disconnected: '您已離線。網路恢復後，我們會立即重新連線。',
  document_uploading_time_has_expired: '證件還沒上傳完，時間就到了。請重新開始，取得新的驗證碼。',
  fatal_unexpected_error_occurs: 'Vantorix 停止運作',
  fatal_unexpected_error_message: '發生了非預期的錯誤。請重新啟動 App，然後檢查上一步操作是否成功。',
  fatal_unexpected_error_action: '重新啟動',

  // A new version
  keep_app_up_to_date_message: ({ version }: Values<'version'>) => `新版本 ${version} 已準備好。`,
  use: '立即更新',
  update_notice: ({ version }: Values<'version'>) => `新版本 ${version} 可以安裝了。`,
  button_update: '更新',

  // Signing in
  account_email_is_required: '請輸入電子郵件地址。',
  account_invalid_email: '請輸入完整的電子郵件地址，例如 name@example.com。',
  account_logged_in: '您已登入。',
  register_or_login_to_continue: '請登入或註冊後繼續。',
  other_login_first: '請登入後開啟此頁面。',
  session_ended: '您已登出。重新登入即可繼續剛才的操作。',
  phone_verified: '您的手機號碼已驗證。',

  // Units of time, and how they stand beside their number
  time_format_day: '天',
  time_format_days: '天',
  time_format_hour: '小時',
  time_format_hours: '小時',
  time_format_minute: '分鐘',
  time_format_minutes: '分鐘',
  time_format_second: '秒',
  time_format_seconds: '秒',
  // Joins a number to one of the unit words above: 3 and 天 give 3 天. Singular and plural units are
  // the same word in Chinese, so either key gives a correct result.
  time_in_unit: ({ count, unit }: Values<'count' | 'unit'>) => `${count} ${unit}`,

  // How long ago
  time_just_now: '剛剛',
  time_minute_ago: '1 分鐘前',
  // A count of 1 gives exactly the text of time_minute_ago, so the two entries must be reworded
  // together. The hour and day pairs work the same way.
  time_minutes_ago: ({ count }: Values<'count'>) => `${count} 分鐘前`,
  time_hour_ago: '1 小時前',
  time_hours_ago: ({ count }: Values<'count'>) => `${count} 小時前`,
  time_day_ago: '1 天前',
  time_days_ago: ({ count }: Values<'count'>) => `${count} 天前`,

  // What is shown inside a dialog or read with a camera
  qr_code: 'QR 碼',
  embedded_page: '網頁',
  embedded_video: '影片',

  // Dialogs of the device
  ok: '好',
  copy: '複製',
  confirm: '確認',
  support: '客服',
  sign_in_with_account: '登入所用的帳戶',
  choose_date: '選擇日期',
  biometrics_not_available: '此裝置不支援指紋或臉部辨識。',
  biometrics_not_enrolled: '請先在手機設定中設定指紋或臉部。',
  biometrics_cancelled: '已取消確認。',
  biometrics_failed: '未能辨識。請重試。',
  'Authentication Required': '確認是您本人',
  'Authen by Touch ID': '請使用指紋或臉部。',
  'Missing TouchID Key': '此裝置還不能用於確認。請先在「設定」中開啟指紋或臉部。',

  // The price chart
  chart_no_prices: '目前沒有價格。我們會繼續嘗試取得。',
};
