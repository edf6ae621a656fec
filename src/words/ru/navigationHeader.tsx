import type { Translated } from '@/i18n/table';
import type { navigationHeader as english } from '../en/navigationHeader';

/** The website's header: its menus, the bell, and the form for support. They open by a press and load with it. */
export const navigationHeader: Translated<typeof english> = {
  buy_crypto: 'Купить',
  lending: 'Занять и дать в долг',
  menu_learn: 'О криптовалюте',
  menu_buy_with_usd: 'Купить за USD',
  dashboard_menu_title: 'Кошелёк',
  menu_price_alerts: 'Оповещения о ценах',
  dashboard_menu_total_value: 'Общая стоимость',
  dashboard_menu_swap_history: 'Обмены',
  dashboard_menu_swing_history: 'Инвестиции',
  trading_history: 'Сделки',
  view_profile: 'Открыть профиль',
  menu_verify_account: 'Подтвердить личность',
  menu_referral: 'Пригласить друзей',
  header_settings: 'Настройки',

  setting_notifications: 'Настройки уведомлений',

  customer_support_request_submitted: 'Ваше сообщение получено. Служба поддержки ответит по почте.',
  chat_request_name: 'Ваше имя',
  chat_request_name_missing: 'Введите имя.',
  chat_request_email: 'Почта для ответа',
  chat_request_content: 'Чем вам помочь?',
  chat_request_content_missing: 'Напишите, о чём речь.',
  chat_request_another: 'Написать ещё одно сообщение',
  discover: 'Обзор',
  loyalty_bronze: 'Бронза',
  loyalty_silver: 'Серебро',
  loyalty_gold: 'Золото',
};
