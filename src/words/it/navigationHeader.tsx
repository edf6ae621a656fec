import type { Translated } from '@/i18n/table';
import type { navigationHeader as english } from '../en/navigationHeader';

/** The website's header: its menus, the bell, and the form for support. They open by a press and load with it. */
export const navigationHeader: Translated<typeof english> = {
  buy_crypto: 'Compra cripto',
  lending: 'Prestiti',
  menu_learn: 'Le cripto spiegate',
  menu_buy_with_usd: 'Compra con USD',
  dashboard_menu_title: 'Wallet',
  menu_price_alerts: 'Avvisi di prezzo',
  dashboard_menu_total_value: 'Valore totale',
  dashboard_menu_swap_history: 'Conversioni',
  dashboard_menu_swing_history: 'Investimenti',
  trading_history: 'Scambi',
  view_profile: 'Vedi il profilo',
  menu_verify_account: 'Verifica la tua identità',
  menu_referral: 'Invita amici',
  header_settings: 'Impostazioni',

  setting_notifications: 'Impostazioni delle notifiche',

  customer_support_request_submitted:
    'Abbiamo ricevuto il tuo messaggio. La nostra assistenza ti risponderà per email.',
  chat_request_name: 'Il tuo nome',
  chat_request_name_missing: 'Inserisci il tuo nome.',
  chat_request_email: 'Email per la nostra risposta',
  chat_request_content: 'Come possiamo aiutarti?',
  chat_request_content_missing: 'Dicci di che cosa si tratta.',
  chat_request_another: 'Scrivi un altro messaggio',
  discover: 'Scopri',
  loyalty_bronze: 'Bronzo',
  loyalty_silver: 'Argento',
  loyalty_gold: 'Oro',
};
