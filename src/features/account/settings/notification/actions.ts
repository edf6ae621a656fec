/*
 * A request action ends in a success or an error action. Both carry the original change, which
 * tells the slice whose loading mark to take away.
 */
import { action } from '@/core/store/action';

const type = (name: string) => `vantorix/account/settings/notification-form/${name}`;

export interface NotificationChange {
  /** Of the setting. */
  name: string;
  state: boolean;
}

export const changeNotificationConfig = action<NotificationChange>(type('CHANGE_NOTIFICATION_CONFIG'));
export const changeNotificationConfigSuccess = action<NotificationChange>(type('CHANGE_NOTIFICATION_CONFIG_SUCCESS'));
export const changeNotificationConfigError = action<{ msg: string; payload: NotificationChange }>(
  type('CHANGE_NOTIFICATION_CONFIG_ERROR'),
);
