import type { Translated } from '@/i18n/table';
import type { navigationHeader as english } from '../en/navigationHeader';

/** The website's header: its menus, the bell, and the form for support. They open by a press and load with it. */
export const navigationHeader: Translated<typeof english> = {
  buy_crypto: 'Sayi coin',
  lending: 'Karɓa da ba da bashi',
  menu_learn: 'Bayanin coins',
  menu_buy_with_usd: 'Saya da USD',
  dashboard_menu_title: 'Wallet',
  menu_price_alerts: 'Sanarwar farashi',
  dashboard_menu_total_value: 'Jimlar kuɗi',
  dashboard_menu_swap_history: 'Musaya',
  dashboard_menu_swing_history: 'Zuba jari',
  trading_history: 'Ciniki',
  view_profile: 'Duba profile',
  menu_verify_account: 'Tabbatar da shaidarku',
  menu_referral: 'Gayyato abokai',
  header_settings: 'Saituna',

  setting_notifications: 'Saitunan sanarwa',

  customer_support_request_submitted: 'Mun samu saƙonku. Customer care za su ba ku amsa ta email.',
  chat_request_name: 'Sunanku',
  chat_request_name_missing: 'Ku rubuta sunanku.',
  chat_request_email: 'Email da za mu tura amsa',
  chat_request_content: 'Me za mu taimaka muku da shi?',
  chat_request_content_missing: 'Ku gaya mana abin da ya shafa.',
  chat_request_another: 'Rubuta wani saƙo',
  discover: 'Bincika',
  loyalty_bronze: 'Tagulla',
  loyalty_silver: 'Azurfa',
  loyalty_gold: 'Zinariya',
};
