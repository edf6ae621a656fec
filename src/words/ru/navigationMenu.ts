/*
 * Labels and short messages for the phone's menu, panel and QR pages, kept as one flat object of
 * strings with a single function among them. Some keys are quoted English labels such as 'App
 * Version'; they are found only by exact spelling, capitals and spaces included, so rewording such
 * a key breaks its lookup.
 */
import type { Translated, Values } from '@/i18n/table';
import type { navigationMenu as english } from '../en/navigationMenu';

/** The phone's menu, the panel above its tabs, and the pages that only they lead to. */
export const navigationMenu: Translated<typeof english> = {
  menu_nfts: 'Творческие проекты',
  menu_invest: 'Инвестиции',
  menu_news: 'Новости',
  menu_blog: 'Блог',
  menu_mining: 'Майнинг KOVRA',
  menu_pools: 'Пулы ликвидности',
  menu_public_profile: 'Ваш открытый профиль',
  menu_welcome: 'Войдите, чтобы заключать сделки и видеть свои кошельки.',
  menu_new: 'Новое',
  // The amount has to bring its own unit, since only «в резерве» is added: «0.5 BTC» gives «0.5
  // BTC в резерве».
  menu_locked: ({ amount }: Values<'amount'>) => `${amount} в резерве`,
  menu_more: 'Ещё',
  menu_get_the_app: 'Скачать приложение',
  menu_loyalty: 'Программа лояльности',
  'App Version': 'Версия приложения',
  'Unique ID': 'Уникальный номер',
  Device: 'Устройство',
  System: 'Система',
  'FCM Token': 'Токен FCM',
  'Available Features': 'Доступные функции',
  'Install Source': 'Источник установки',

  panel_new_offer: 'Создать объявление',
  panel_chart: 'График цены',
  panel_qr_code: 'QR-код',
  panel_invite: 'Пригласить',
  panel_verify: 'Подтвердить',

  qr_your_code: 'Дайте другим отсканировать этот код, чтобы отправить вам USDT.',
  qr_show: 'Мой код',
  qr_scan: 'Сканировать',
  qr_point_at_code: 'Наведите камеру на QR-код Vantorix.',
  qr_no_camera: 'Не удалось включить камеру. Разрешите доступ к ней в настройках и попробуйте ещё раз.',
  invalid_qr_code: 'Этот QR-код здесь не работает',
  invalid_qr_code_description: 'Это не код Vantorix. Попросите другой и отсканируйте его.',
  qr_share: 'Поделиться ссылкой',
};
