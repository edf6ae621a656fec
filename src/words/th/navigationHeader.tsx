import type { Translated } from '@/i18n/table';
import type { navigationHeader as english } from '../en/navigationHeader';

/** The website's header: its menus, the bell, and the form for support. They open by a press and load with it. */
export const navigationHeader: Translated<typeof english> = {
  buy_crypto: 'ซื้อเหรียญ',
  lending: 'กู้และปล่อยกู้',
  menu_learn: 'รู้จักเหรียญ',
  menu_buy_with_usd: 'ซื้อด้วย USD',
  dashboard_menu_title: 'กระเป๋าเงิน',
  menu_price_alerts: 'แจ้งเตือนราคา',
  dashboard_menu_total_value: 'มูลค่ารวม',
  dashboard_menu_swap_history: 'การแลกเหรียญ',
  dashboard_menu_swing_history: 'การลงทุน',
  trading_history: 'รายการซื้อขาย',
  view_profile: 'ดูโปรไฟล์',
  menu_verify_account: 'ยืนยันตัวตน',
  menu_referral: 'ชวนเพื่อน',
  header_settings: 'การตั้งค่า',

  setting_notifications: 'ตั้งค่าการแจ้งเตือน',

  customer_support_request_submitted: 'เราได้รับข้อความของคุณแล้ว ทีมช่วยเหลือของเราจะตอบทางอีเมล',
  chat_request_name: 'ชื่อของคุณ',
  chat_request_name_missing: 'กรอกชื่อของคุณ',
  chat_request_email: 'อีเมลสำหรับรับคำตอบ',
  chat_request_content: 'ให้เราช่วยอะไร?',
  chat_request_content_missing: 'บอกเราว่าเป็นเรื่องอะไร',
  chat_request_another: 'เขียนอีกข้อความ',
  discover: 'สำรวจ',
  loyalty_bronze: 'บรอนซ์',
  loyalty_silver: 'ซิลเวอร์',
  loyalty_gold: 'โกลด์',
};
