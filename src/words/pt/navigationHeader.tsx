/*
 * Holds the Portuguese labels of the navigation, the account menu, the support message form and
 * the loyalty levels as one object of plain strings without placeholders.
 */
import type { Translated } from '@/i18n/table';
import type { navigationHeader as english } from '../en/navigationHeader';

/**
 * The annotation ties this table to the type of the English one. That import is type-only, so no
 * English wording is loaded from here at run time. A label that came to need a value would have to
 * become a function, and its callers would have to call it.
 */
export const navigationHeader: Translated<typeof english> = {
  buy_crypto: 'Comprar',
  lending: 'Empréstimos',
  menu_learn: 'Entenda as criptos',
  menu_buy_with_usd: 'Comprar com USD',
  dashboard_menu_title: 'Carteira',
  menu_price_alerts: 'Alertas de preço',
  dashboard_menu_total_value: 'Valor total',
  dashboard_menu_swap_history: 'Conversões',
  dashboard_menu_swing_history: 'Investimentos',
  trading_history: 'Negociações',
  view_profile: 'Ver perfil',
  menu_verify_account: 'Verificar sua identidade',
  menu_referral: 'Convidar amigos',
  header_settings: 'Configurações',

  setting_notifications: 'Configurar notificações',

  customer_support_request_submitted: 'Recebemos sua mensagem. Nossa equipe de suporte vai responder por e-mail.',
  chat_request_name: 'Seu nome',
  chat_request_name_missing: 'Digite seu nome.',
  chat_request_email: 'E-mail para a resposta',
  chat_request_content: 'Como podemos ajudar?',
  chat_request_content_missing: 'Conte do que se trata.',
  chat_request_another: 'Escrever outra mensagem',
  discover: 'Descobrir',
  loyalty_bronze: 'Bronze',
  loyalty_silver: 'Prata',
  loyalty_gold: 'Ouro',
};
