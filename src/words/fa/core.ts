/*
 * Gathers the Persian phrases that are not tied to one feature: general errors, app updates,
 * signing in, units of time, device dialogs and the empty price chart. Most entries are fixed
 * strings; the few functions insert a version or a count and neither format nor check it.
 */
import type { Translated, Values } from '@/i18n/table';
import type { core as english } from '../en/core';

/**
 * Some keys share one text, such as other_error and other_something_went_wrong, so rewording one
 * leaves the other as it was. Singular and plural units are also equal on purpose of grammar: a
 * Persian noun stays singular after a number.
 */
export const core: Translated<typeof english> = {
  other_internal_server_error: 'مشکلی در سامانهٔ ما پیش آمد. دوباره تلاش کنید.',
  fetching_data_error: 'اطلاعات دریافت نشد. دوباره تلاش کنید.',

  // When something goes wrong
  other_error: 'مشکلی پیش آمد. دوباره تلاش کنید.',
  other_something_went_wrong: 'مشکلی پیش آمد. دوباره تلاش کنید.',
  exchange_not_reached: 'به سرورهای ما وصل نشدید. اتصال اینترنت را بررسی کنید و دوباره تلاش کنید.',
  exchange_too_slow: 'سرورهای ما دیر پاسخ می‌دهند. دوباره تلاش کنید.',
  network_disconnected: 'آفلاین هستید. همین که اینترنت برگردد، دوباره وصل می‌شویم.',
  document_uploading_time_has_expired: 'مهلت بارگذاری مدارک تمام شد. از نو شروع کنید تا کد تازه بگیرید.',
  fatal_unexpected_error_occurs: 'Vantorix از کار افتاد',
  fatal_unexpected_error_message:
    'خطایی پیش‌بینی‌نشده رخ داد. برنامه را دوباره باز کنید و ببینید آخرین کارتان انجام شده است یا نه.',
  fatal_unexpected_error_action: 'اجرای دوباره',

  // A new version
  keep_app_up_to_date_message: ({ version }: Values<'version'>) => `نسخهٔ ${version} آماده است.`,
  use: 'به‌روزرسانی',
  // Says the version is ready to install, where keep_app_up_to_date_message only says it is ready.
  // '2.4.0' gives "نسخهٔ 2.4.0 آمادهٔ نصب است."
  update_notice: ({ version }: Values<'version'>) => `نسخهٔ ${version} آمادهٔ نصب است.`,
  button_update: 'به‌روزرسانی',

  // Signing in
  account_email_is_required: 'ایمیل خود را وارد کنید.',
  account_invalid_email: 'ایمیل را کامل وارد کنید، مثل name@example.com.',
  account_logged_in: 'وارد حساب خود شدید.',
  register_or_login_to_continue: 'برای ادامه وارد شوید یا ثبت‌نام کنید.',
  other_login_first: 'برای دیدن این صفحه وارد شوید.',
  session_ended: 'از حساب خود خارج شده‌اید. دوباره وارد شوید تا کارتان را از همان‌جا ادامه دهید.',
  phone_verified: 'شمارهٔ تلفن شما تأیید شده است.',

  // Units of time, and how they stand beside their number
  time_format_day: 'روز',
  time_format_days: 'روز',
  time_format_hour: 'ساعت',
  time_format_hours: 'ساعت',
  time_format_minute: 'دقیقه',
  time_format_minutes: 'دقیقه',
  time_format_second: 'ثانیه',
  time_format_seconds: 'ثانیه',
  // The unit is inserted as it stands, so it must already be Persian, like the time_format entries
  // above: '3' with time_format_days gives "3 روز".
  time_in_unit: ({ count, unit }: Values<'count' | 'unit'>) => `${count} ${unit}`,

  // How long ago
  time_just_now: 'همین حالا',
  time_minute_ago: '1 دقیقه پیش',
  // A count of 1 would produce exactly the text of time_minute_ago, since the noun does not
  // change.
  time_minutes_ago: ({ count }: Values<'count'>) => `${count} دقیقه پیش`,
  time_hour_ago: '1 ساعت پیش',
  time_hours_ago: ({ count }: Values<'count'>) => `${count} ساعت پیش`,
  time_day_ago: '1 روز پیش',
  // Takes whole days already worked out; nothing here turns hours into days.
  time_days_ago: ({ count }: Values<'count'>) => `${count} روز پیش`,

  // What is shown inside a dialog or read with a camera
  qr_code: 'کد QR',
  embedded_page: 'صفحهٔ وب',
  embedded_video: 'ویدیو',

  // Dialogs of the device
  ok: 'باشه',
  copy: 'کپی',
  confirm: 'تأیید',
  support: 'پشتیبانی',
  sign_in_with_account: 'ورود با',
  choose_date: 'انتخاب تاریخ',
  biometrics_not_available: 'این دستگاه اثر انگشت و تشخیص چهره ندارد.',
  biometrics_not_enrolled: 'اول اثر انگشت یا تشخیص چهره را در تنظیمات گوشی فعال کنید.',
  biometrics_cancelled: 'تأیید لغو شد.',
  biometrics_failed: 'شما را نشناختیم. دوباره تلاش کنید.',
  'Authentication Required': 'تأیید کنید که خودتان هستید',
  'Authen by Touch ID': 'از اثر انگشت یا چهرهٔ خود استفاده کنید.',
  'Missing TouchID Key': 'هنوز نمی‌توانید با این دستگاه تأیید کنید. اول اثر انگشت یا چهره را در تنظیمات فعال کنید.',

  // The price chart
  chart_no_prices: 'فعلاً قیمتی نیست. همچنان تلاش می‌کنیم.',
};
