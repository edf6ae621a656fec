import { defineSlice, type RootState } from '@/core/store';
import {
  fetchNotifications,
  fetchNotificationsError,
  fetchNotificationsSuccess,
  markAsRead,
  updateCounts,
  updateNewNotification,
} from './actions';
import type { NotificationList, UserNotification } from './records';

export interface NavbarState {
  notifications: UserNotification[];
  notificationsMeta?: NotificationList['meta'];
  fetchingNotifications: boolean;
  pendingNotificationCount: number;
  /** The newest one known: marking all stops there, so that one that arrives meanwhile stays unseen. */
  lastNotificationId?: number;
}

const initial: NavbarState = { notifications: [], fetchingNotifications: false, pendingNotificationCount: 0 };
const newest = (state: NavbarState, arrived: UserNotification[]) =>
  Math.max(state.lastNotificationId ?? 0, ...arrived.map(one => one.id)) || undefined;

export const navbarSlice = defineSlice({
  key: 'navbar',
  initial,
  on: on => {
    on(fetchNotifications, state => ({ ...state, fetchingNotifications: true }));
    on(fetchNotificationsSuccess, (state, { notifications, meta }) => ({
      ...state,
      notifications,
      notificationsMeta: meta,
      fetchingNotifications: false,
      lastNotificationId: newest(state, notifications),
    }));
    on(fetchNotificationsError, state => ({ ...state, fetchingNotifications: false }));
    on(updateCounts, (state, counts) => ({ ...state, ...counts }));
    on(updateNewNotification, (state, arrived) => ({ ...state, lastNotificationId: newest(state, [arrived]) }));
    on(markAsRead, (state, id) => ({
      ...state,
      notifications: state.notifications.map(one => (one.id === id ? { ...one, status: 'read' } : one)),
    }));
  },
  resetAtLogout: true,
});

export const selectNotifications = (state: RootState) => navbarSlice.select(state).notifications;
export const selectFetchingNotifications = (state: RootState) => navbarSlice.select(state).fetchingNotifications;
export const selectPendingCount = (state: RootState) => navbarSlice.select(state).pendingNotificationCount;
export const selectLastNotificationId = (state: RootState) => navbarSlice.select(state).lastNotificationId;
