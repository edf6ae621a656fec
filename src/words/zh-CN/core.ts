/*
 * Supplies the Simplified Chinese wording shared across the app: general errors, updates, signing
 * in, units of time, the device's dialogs and the price chart. Most entries are fixed strings; the
 * few functions insert a version or a count. Three keys near the end are English messages in
 * quotes and must keep their exact spelling to be found.
 */
import type { Translated, Values } from '@/i18n/table';
import type { core as english } from '../en/core';

export const core: Translated<typeof english> = {
  other_internal_server_error: '系统出了问题。请重试。',
  fetching_data_error: '加载失败。请重试。',

  // When something goes wrong
  other_error: '出错了。请重试。',
  other_something_went_wrong: '出错了。请重试。',
  exchange_not_reached: '无法连接服务器。请检查网络后重试。',
  exchange_too_slow: '服务器响应太慢。请重试。',
  network_disconnected: '您已离线。网络恢复后，我们会立即重新连接。',
  document_uploading_time_has_expired: '证件还没上传完，时间就到了。请重新开始，获取新的验证码。',
  fatal_unexpected_error_occurs: 'Vantorix 停止运行',
  fatal_unexpected_error_message: '发生了意外错误。请重启应用，然后检查上一步操作是否成功。',
  fatal_unexpected_error_action: '重启',

  // A new version
  keep_app_up_to_date_message: ({ version }: Values<'version'>) => `新版本 ${version} 已就绪。`,
  use: '立即更新',
  // The version goes in as given, with no prefix added: '5.2' gives '新版本 5.2 可以安装了。'
  update_notice: ({ version }: Values<'version'>) => `新版本 ${version} 可以安装了。`,
  button_update: '更新',

  // Signing in
  account_email_is_required: '请输入邮箱地址。',
  account_invalid_email: '请输入完整的邮箱地址，例如 name@example.com。',
  account_logged_in: '您已登录。',
  register_or_login_to_continue: '请登录或注册后继续。',
  other_login_first: '请登录后打开此页面。',
  session_ended: '您已退出登录。重新登录即可继续刚才的操作。',
  phone_verified: '您的手机号已验证。',

  // Units of time, and how they stand beside their number
  time_format_day: '天',
  time_format_days: '天',
  time_format_hour: '小时',
  time_format_hours: '小时',
  time_format_minute: '分钟',
  time_format_minutes: '分钟',
  time_format_second: '秒',
  time_format_seconds: '秒',
  // The unit is one of the words above, already chosen by the caller: 5 and '分钟' give '5 分钟'.
  // Chinese has no plural form, so the singular and plural keys hold the same word.
  time_in_unit: ({ count, unit }: Values<'count' | 'unit'>) => `${count} ${unit}`,

  // How long ago
  time_just_now: '刚刚',
  time_minute_ago: '1 分钟前',
  // The count must be a whole number of minutes already rounded, since nothing is rounded here. A
  // single minute has its own fixed entry, with the same wording this one would give for 1.
  time_minutes_ago: ({ count }: Values<'count'>) => `${count} 分钟前`,
  time_hour_ago: '1 小时前',
  time_hours_ago: ({ count }: Values<'count'>) => `${count} 小时前`,
  time_day_ago: '1 天前',
  time_days_ago: ({ count }: Values<'count'>) => `${count} 天前`,

  // What is shown inside a dialog or read with a camera
  qr_code: '二维码',
  embedded_page: '网页',
  embedded_video: '视频',

  // Dialogs of the device
  ok: '好',
  copy: '复制',
  confirm: '确认',
  support: '客服',
  sign_in_with_account: '登录所用的账户',
  choose_date: '选择日期',
  biometrics_not_available: '此设备不支持指纹或面容识别。',
  biometrics_not_enrolled: '请先在手机设置中录入指纹或面容。',
  biometrics_cancelled: '已取消确认。',
  biometrics_failed: '未能识别。请重试。',
  'Authentication Required': '确认是您本人',
  'Authen by Touch ID': '请使用指纹或面容。',
  'Missing TouchID Key': '此设备还不能用于确认。请先在“设置”中开启指纹或面容。',

  // The price chart
  chart_no_prices: '暂时没有价格。我们会继续尝试获取。',
};
