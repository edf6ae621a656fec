import { action } from '@/core/store/action';
import type { NotificationList, UserNotification } from './records';

const type = (name: string) => `vantorix/Shared/Navbar/${name}`;

export const fetchNotifications = action<{ page?: number; per_page?: number; refreshingScreen?: string } | undefined>(
  type('FETCH_NOTIFICATIONS'),
);
export const fetchNotificationsSuccess = action<NotificationList>(type('FETCH_NOTIFICATIONS_SUCCESS'));
export const fetchNotificationsError = action(type('FETCH_NOTIFICATIONS_ERROR'));
export const updateCounts = action<{ pendingNotificationCount: number }>(type('UPDATE_COUNTS'));
/** One arrived while the app is open. */
export const updateNewNotification = action<UserNotification>(type('UPDATE_NEW_NOTIFICATION'));
export const markAsRead = action<number>('vantorix/Shared/Notification/MARK_AS_READ');
