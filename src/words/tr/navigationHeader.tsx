/*
 * Supplies the Turkish labels for the menus, the wallet and account links and the loyalty levels,
 * together with the form for writing to support. Each entry is a plain string with nothing to fill
 * in, so the table needs no parameter types.
 */
import type { Translated } from '@/i18n/table';
import type { navigationHeader as english } from '../en/navigationHeader';

/**
 * The answer to a support message is promised by e-mail, which is why the form's address label
 * says what it is for.
 */
export const navigationHeader: Translated<typeof english> = {
  buy_crypto: 'Coin al',
  lending: 'Borç al, borç ver',
  menu_learn: 'Coinleri tanıyın',
  menu_buy_with_usd: 'USD ile al',
  dashboard_menu_title: 'Cüzdan',
  menu_price_alerts: 'Fiyat alarmları',
  dashboard_menu_total_value: 'Toplam değer',
  dashboard_menu_swap_history: 'Takaslar',
  dashboard_menu_swing_history: 'Yatırımlar',
  trading_history: 'İşlemler',
  view_profile: 'Profili gör',
  menu_verify_account: 'Kimliğinizi doğrulayın',
  menu_referral: 'Arkadaş davet et',
  header_settings: 'Ayarlar',

  setting_notifications: 'Bildirim ayarları',

  customer_support_request_submitted: 'Mesajınızı aldık. Destek ekibimiz e-postayla yanıt verecek.',
  chat_request_name: 'Adınız',
  chat_request_name_missing: 'Adınızı girin.',
  chat_request_email: 'Yanıt için e-posta adresiniz',
  chat_request_content: 'Nasıl yardımcı olabiliriz?',
  chat_request_content_missing: 'Konunun ne olduğunu yazın.',
  chat_request_another: 'Bir mesaj daha yaz',
  discover: 'Keşfet',
  loyalty_bronze: 'Bronz',
  loyalty_silver: 'Gümüş',
  loyalty_gold: 'Altın',
};
