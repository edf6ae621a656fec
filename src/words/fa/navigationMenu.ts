/*
 * Holds the Persian labels for the menu, its panel and the QR code pages, nearly all as fixed
 * strings. Some keys are English phrases with spaces, such as 'App Version', so they are quoted
 * and must be looked up in brackets with the same spelling and capitals.
 */
import type { Translated, Values } from '@/i18n/table';
import type { navigationMenu as english } from '../en/navigationMenu';

/** The phone's menu, the panel above its tabs, and the pages that only they lead to. */
export const navigationMenu: Translated<typeof english> = {
  menu_nfts: 'پروژه‌های هنری',
  menu_invest: 'سرمایه‌گذاری',
  menu_news: 'خبرها',
  menu_blog: 'وبلاگ',
  menu_mining: 'استخراج KOVRA',
  menu_pools: 'استخرهای نقدینگی',
  menu_public_profile: 'پروفایل عمومی شما',
  menu_welcome: 'وارد شوید تا معامله کنید و کیف پول‌هایتان را ببینید.',
  menu_new: 'جدید',
  // No unit is added, so the amount must bring its own. "12 USDT" gives "12 USDT is locked", while
  // a bare 12 would not say of what.
  menu_locked: ({ amount }: Values<'amount'>) => `${amount} قفل است`,
  menu_more: 'بیشتر',
  menu_get_the_app: 'دریافت برنامه',
  menu_loyalty: 'باشگاه مشتریان',
  'App Version': 'نسخهٔ برنامه',
  'Unique ID': 'شناسهٔ یکتا',
  Device: 'دستگاه',
  System: 'سیستم',
  'FCM Token': 'توکن FCM',
  'Available Features': 'قابلیت‌های موجود',
  'Install Source': 'منبع نصب',

  panel_new_offer: 'ثبت آگهی',
  panel_chart: 'نمودار قیمت',
  panel_qr_code: 'کد QR',
  panel_invite: 'دعوت',
  panel_verify: 'احراز هویت',

  qr_your_code: 'بگذارید دیگران این کد را اسکن کنند و برایتان USDT بفرستند.',
  qr_show: 'کد من',
  qr_scan: 'اسکن',
  qr_point_at_code: 'دوربین را روی یک کد QR از Vantorix بگیرید.',
  qr_no_camera: 'به دوربین دسترسی نداریم. در تنظیمات اجازه دهید و دوباره تلاش کنید.',
  invalid_qr_code: 'این کد QR اینجا کار نمی‌کند',
  invalid_qr_code_description: 'این کد Vantorix نیست. کد دیگری بخواهید و دوباره اسکن کنید.',
  qr_share: 'هم‌رسانی لینک',
};
