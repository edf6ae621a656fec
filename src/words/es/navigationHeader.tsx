/*
 * Supplies the Spanish labels for the site's header and account menu, the short form for writing
 * to support, and the names of the loyalty levels.
 */
import type { Translated } from '@/i18n/table';
import type { navigationHeader as english } from '../en/navigationHeader';

/**
 * Each entry is a fixed string with no values to fill in, so the table can be read without calling
 * anything. A label that comes to need a name or number would have to become a function, and its
 * callers and the English table would have to change with it.
 */
export const navigationHeader: Translated<typeof english> = {
  buy_crypto: 'Comprar criptos',
  lending: 'Pedir y dar préstamos',
  menu_learn: 'Las criptos, explicadas',
  menu_buy_with_usd: 'Comprar con USD',
  dashboard_menu_title: 'Cartera',
  menu_price_alerts: 'Alertas de precio',
  dashboard_menu_total_value: 'Valor total',
  dashboard_menu_swap_history: 'Swaps',
  dashboard_menu_swing_history: 'Inversiones',
  trading_history: 'Operaciones',
  view_profile: 'Ver perfil',
  menu_verify_account: 'Verifica tu identidad',
  menu_referral: 'Invita amigos',
  header_settings: 'Ajustes',

  setting_notifications: 'Ajustes de notificaciones',

  customer_support_request_submitted: 'Recibimos tu mensaje. Nuestro equipo de soporte te responderá por correo.',
  chat_request_name: 'Tu nombre',
  chat_request_name_missing: 'Escribe tu nombre.',
  chat_request_email: 'Correo para responderte',
  chat_request_content: '¿Cómo podemos ayudarte?',
  chat_request_content_missing: 'Cuéntanos de qué se trata.',
  chat_request_another: 'Escribir otro mensaje',
  discover: 'Descubrir',
  loyalty_bronze: 'Bronce',
  loyalty_silver: 'Plata',
  loyalty_gold: 'Oro',
};
