import type { Translated } from '@/i18n/table';
import type { navigationHeader as english } from '../en/navigationHeader';

/** The website's header: its menus, the bell, and the form for support. They open by a press and load with it. */
export const navigationHeader: Translated<typeof english> = {
  buy_crypto: 'خرید رمزارز',
  lending: 'وام گرفتن و وام دادن',
  menu_learn: 'آشنایی با رمزارز',
  menu_buy_with_usd: 'خرید با USD',
  dashboard_menu_title: 'کیف پول',
  menu_price_alerts: 'هشدارهای قیمت',
  dashboard_menu_total_value: 'ارزش کل',
  dashboard_menu_swap_history: 'تبدیل‌ها',
  dashboard_menu_swing_history: 'سرمایه‌گذاری‌ها',
  trading_history: 'معامله‌ها',
  view_profile: 'دیدن پروفایل',
  menu_verify_account: 'احراز هویت',
  menu_referral: 'دعوت از دوستان',
  header_settings: 'تنظیمات',

  setting_notifications: 'تنظیمات اعلان‌ها',

  customer_support_request_submitted: 'پیامتان رسید. تیم پشتیبانی با ایمیل پاسخ می‌دهد.',
  chat_request_name: 'نام شما',
  chat_request_name_missing: 'نام خود را وارد کنید.',
  chat_request_email: 'ایمیل برای پاسخ ما',
  chat_request_content: 'چه کمکی از ما برمی‌آید؟',
  chat_request_content_missing: 'بنویسید موضوع چیست.',
  chat_request_another: 'نوشتن پیام دیگر',
  discover: 'کشف کنید',
  loyalty_bronze: 'برنزی',
  loyalty_silver: 'نقره‌ای',
  loyalty_gold: 'طلایی',
};
