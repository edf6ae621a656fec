import type { Translated } from '@/i18n/table';
import type { navigationHeader as english } from '../en/navigationHeader';

/** The website's header: its menus, the bell, and the form for support. They open by a press and load with it. */
export const navigationHeader: Translated<typeof english> = {
  buy_crypto: '買幣',
  lending: '借貸',
  menu_learn: '加密貨幣入門',
  menu_buy_with_usd: '用 USD 買幣',
  dashboard_menu_title: '錢包',
  menu_price_alerts: '價格提醒',
  dashboard_menu_total_value: '總價值',
  dashboard_menu_swap_history: '兌換紀錄',
  dashboard_menu_swing_history: '投資紀錄',
  trading_history: '交易紀錄',
  view_profile: '查看個人頁面',
  menu_verify_account: '身分驗證',
  menu_referral: '邀請好友',
  header_settings: '設定',

  setting_notifications: '通知設定',

  customer_support_request_submitted: '我們已收到您的留言。客服會以電子郵件回覆。',
  chat_request_name: '您的姓名',
  chat_request_name_missing: '請輸入您的姓名。',
  chat_request_email: '接收回覆的電子郵件',
  chat_request_content: '需要什麼幫助？',
  chat_request_content_missing: '請說明是什麼事情。',
  chat_request_another: '再寫一則留言',
  discover: '探索',
  loyalty_bronze: '青銅',
  loyalty_silver: '白銀',
  loyalty_gold: '黃金',
};
