import type { Translated } from '@/i18n/table';
import type { navigationHeader as english } from '../en/navigationHeader';

/** The website's header: its menus, the bell, and the form for support. They open by a press and load with it. */
export const navigationHeader: Translated<typeof english> = {
  buy_crypto: 'Köp krypto',
  lending: 'Låna och låna ut',
  menu_learn: 'Krypto förklarat',
  menu_buy_with_usd: 'Köp med USD',
  dashboard_menu_title: 'Plånbok',
  menu_price_alerts: 'Prislarm',
  dashboard_menu_total_value: 'Totalt värde',
  dashboard_menu_swap_history: 'Byten',
  dashboard_menu_swing_history: 'Investeringar',
  trading_history: 'Affärer',
  view_profile: 'Visa profil',
  menu_verify_account: 'Verifiera din identitet',
  menu_referral: 'Bjud in vänner',
  header_settings: 'Inställningar',

  setting_notifications: 'Aviseringsinställningar',

  customer_support_request_submitted: 'Vi har fått ditt meddelande. Kundtjänst svarar med e-post.',
  chat_request_name: 'Ditt namn',
  chat_request_name_missing: 'Ange ditt namn.',
  chat_request_email: 'E-post för vårt svar',
  chat_request_content: 'Vad kan vi hjälpa dig med?',
  chat_request_content_missing: 'Berätta vad det gäller.',
  chat_request_another: 'Skriv ett nytt meddelande',
  discover: 'Upptäck',
  loyalty_bronze: 'Brons',
  loyalty_silver: 'Silver',
  loyalty_gold: 'Guld',
};
