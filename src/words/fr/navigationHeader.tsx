/*
 * Gives the French labels for the site menu, the support request form and the loyalty levels, all
 * as fixed strings, so no entry has to be called or given values.
 */
import type { Translated } from '@/i18n/table';
import type { navigationHeader as english } from '../en/navigationHeader';

/**
 * "Argent" is the silver level between "Bronze" and "Or" here, whereas in the mission texts the
 * same word means money. The confirmation of a support request promises a reply by e-mail, which
 * fits the form label asking for an address for that reply.
 */
export const navigationHeader: Translated<typeof english> = {
  buy_crypto: 'Acheter',
  lending: 'Emprunter et prêter',
  menu_learn: 'Comprendre les cryptos',
  menu_buy_with_usd: 'Acheter en USD',
  dashboard_menu_title: 'Portefeuille',
  menu_price_alerts: 'Alertes de prix',
  dashboard_menu_total_value: 'Valeur totale',
  dashboard_menu_swap_history: 'Swaps',
  dashboard_menu_swing_history: 'Investissements',
  trading_history: 'Transactions',
  view_profile: 'Voir le profil',
  menu_verify_account: 'Vérifier votre identité',
  menu_referral: 'Inviter des amis',
  header_settings: 'Paramètres',

  setting_notifications: 'Réglages des notifications',

  customer_support_request_submitted:
    'Nous avons bien reçu votre message. Notre service client vous répondra par e-mail.',
  chat_request_name: 'Votre nom',
  chat_request_name_missing: 'Saisissez votre nom.',
  chat_request_email: 'E-mail pour notre réponse',
  chat_request_content: 'Comment pouvons-nous vous aider ?',
  chat_request_content_missing: "Dites-nous de quoi il s'agit.",
  chat_request_another: 'Écrire un autre message',
  discover: 'Découvrir',
  loyalty_bronze: 'Bronze',
  loyalty_silver: 'Argent',
  loyalty_gold: 'Or',
};
