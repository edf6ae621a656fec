/*
 * Gathers the Russian messages that don't belong to one page: failures, updates, sign-in, time,
 * device dialogs and the price chart. Most entries are fixed strings, while those that carry a
 * version or a count are functions returning a string. The time entries work as a set: a unit
 * label is chosen first and then joined to its number, whereas the "ago" phrases are complete in
 * themselves.
 */
import type { Translated, Values } from '@/i18n/table';
import type { core as english } from '../en/core';

/**
 * Some keys are English phrases in quotes, such as 'Missing TouchID Key'. They are looked up by
 * that exact text, so changing a letter or a capital in one loses its translation.
 */
export const core: Translated<typeof english> = {
  other_internal_server_error: 'У нас что-то пошло не так. Попробуйте ещё раз.',
  fetching_data_error: 'Не удалось загрузить данные. Попробуйте ещё раз.',

  // When something goes wrong
  other_error: 'Что-то пошло не так. Попробуйте ещё раз.',
  other_something_went_wrong: 'Что-то пошло не так. Попробуйте ещё раз.',
  exchange_not_reached: 'Нет связи с нашими серверами. Проверьте соединение и попробуйте ещё раз.',
  exchange_too_slow: 'Наши серверы отвечают слишком долго. Попробуйте ещё раз.',
  network_disconnected: 'Вы не в сети. Мы подключимся снова, как только связь появится.',
  document_uploading_time_has_expired:
    'Время вышло, а документы ещё не загружены. Начните заново, чтобы получить новый код.',
  fatal_unexpected_error_occurs: 'Приложение Vantorix остановилось',
  fatal_unexpected_error_message:
    'Произошла непредвиденная ошибка. Перезапустите приложение и проверьте, выполнено ли ваше последнее действие.',
  fatal_unexpected_error_action: 'Перезапустить',

  // A new version
  keep_app_up_to_date_message: ({ version }: Values<'version'>) => `Версия ${version} готова.`,
  use: 'Обновить сейчас',
  // The word "Версия" is already in the sentence, so pass the bare number: '2.4.0' gives "Версия
  // 2.4.0 готова к установке."
  update_notice: ({ version }: Values<'version'>) => `Версия ${version} готова к установке.`,
  button_update: 'Обновить',

  // Signing in
  account_email_is_required: 'Введите адрес почты.',
  account_invalid_email: 'Введите адрес почты полностью, например name@example.com.',
  account_logged_in: 'Вы вошли в аккаунт.',
  register_or_login_to_continue: 'Войдите или создайте аккаунт, чтобы продолжить.',
  other_login_first: 'Войдите, чтобы открыть эту страницу.',
  session_ended: 'Вы вышли из аккаунта. Войдите снова, чтобы продолжить с того же места.',
  phone_verified: 'Ваш номер телефона подтверждён.',

  // Units of time, and how they stand beside their number
  time_format_day: 'день',
  time_format_days: 'дн',
  time_format_hour: 'час',
  time_format_hours: 'ч',
  time_format_minute: 'мин',
  time_format_minutes: 'мин',
  time_format_second: 'с',
  time_format_seconds: 'с',
  // Unit must already be translated and chosen to suit the count: 1 with time_format_day gives "1
  // день", 5 with time_format_days gives "5 дн". Passing the singular with 5 would give the
  // ungrammatical "5 день".
  time_in_unit: ({ count, unit }: Values<'count' | 'unit'>) => `${count} ${unit}`,

  // How long ago
  time_just_now: 'Только что',
  time_minute_ago: 'Минуту назад',
  // The abbreviation spares the choice between "минуты" and "минут": 2 and 5 both take "мин". A
  // single minute has its own entry without a number.
  time_minutes_ago: ({ count }: Values<'count'>) => `${count} мин назад`,
  time_hour_ago: 'Час назад',
  // "ч" stands for both "часа" and "часов", so 3 and 7 need no separate forms.
  time_hours_ago: ({ count }: Values<'count'>) => `${count} ч назад`,
  time_day_ago: 'День назад',
  // Here the shortened word carries a full stop, "4 дн. назад", unlike the bare time_format_days,
  // so the two can't be swapped without changing the look.
  time_days_ago: ({ count }: Values<'count'>) => `${count} дн. назад`,

  // What is shown inside a dialog or read with a camera
  qr_code: 'QR-код',
  embedded_page: 'Веб-страница',
  embedded_video: 'Видео',

  // Dialogs of the device
  ok: 'ОК',
  copy: 'Копировать',
  confirm: 'Подтвердить',
  support: 'Поддержка',
  sign_in_with_account: 'Войти как',
  choose_date: 'Выберите дату',
  biometrics_not_available: 'Это устройство не поддерживает распознавание по отпечатку пальца или лицу.',
  biometrics_not_enrolled: 'Сначала настройте распознавание по отпечатку пальца или лицу в настройках телефона.',
  biometrics_cancelled: 'Подтверждение отменено.',
  biometrics_failed: 'Не удалось вас распознать. Попробуйте ещё раз.',
  'Authentication Required': 'Подтвердите, что это вы',
  'Authen by Touch ID': 'Используйте отпечаток пальца или лицо.',
  'Missing TouchID Key':
    'Это устройство пока не может подтверждать действия за вас. Сначала включите отпечаток пальца или лицо в настройках.',

  // The price chart
  chart_no_prices: 'Сейчас цен нет. Мы продолжаем их запрашивать.',
};
