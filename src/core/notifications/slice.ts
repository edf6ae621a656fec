import { defineSlice, type RootState } from '@/core/store';
import {
  fetchNotifications,
  fetchNotificationsError,
  fetchNotificationsSuccess,
  markAllNotificationsStatus,
  markAsRead,
  setCountrySelecting,
  setLanguageSelecting,
  toggleMute,
  toggleSpeakerAlertIcon,
  toggleSystemMessagesPopup,
  updateCounts,
  updateNewNotification,
} from './actions';
import type { NotificationList, UserNotification } from './records';

interface NavbarState {
  notifications: UserNotification[];
  notificationsMeta?: NotificationList['meta'];
  fetchingNotifications: boolean;
  /** The last load failed: an empty list says nothing then. */
  notificationsFailed: boolean;
  pendingNotificationCount: number;
  /** The newest one known: marking all stops there, so that one that arrives meanwhile stays unseen. */
  lastNotificationId?: number;
  /** No sound for notifications. */
  muted: boolean;
  /** The operator's messages: whether their badge may show, and whether they are open. */
  speakerAlertIconDisplayed: boolean;
  systemMessagesPopupOpened: boolean;
  /** The website's dialogs in which a language or a market is chosen are open. */
  languageSelecting: boolean;
  countrySelecting: boolean;
}

const initial: NavbarState = {
  notifications: [],
  fetchingNotifications: false,
  notificationsFailed: false,
  pendingNotificationCount: 0,
  muted: false,
  speakerAlertIconDisplayed: false,
  systemMessagesPopupOpened: false,
  languageSelecting: false,
  countrySelecting: false,
};

const newest = (state: NavbarState, arrived: UserNotification[]) =>
  Math.max(state.lastNotificationId ?? 0, ...arrived.map(one => one.id)) || undefined;

export const navbarSlice = defineSlice({
  key: 'navbar',
  initial,
  on: on => {
    on(fetchNotifications, state => ({ ...state, fetchingNotifications: true, notificationsFailed: false }));
    on(fetchNotificationsSuccess, (state, { notifications, meta }) => ({
      ...state,
      notifications,
      notificationsMeta: meta,
      fetchingNotifications: false,
      lastNotificationId: newest(state, notifications),
    }));
    on(fetchNotificationsError, state => ({ ...state, fetchingNotifications: false, notificationsFailed: true }));
    on(updateCounts, (state, counts) => ({ ...state, ...counts }));
    on(updateNewNotification, (state, arrived) => ({
      ...state,
      lastNotificationId: newest(state, [arrived]),
      // The list may be open: on its first page the new one stands on top.
      notifications:
        (state.notificationsMeta?.current_page ?? 1) === 1
          ? [arrived, ...state.notifications.filter(({ id }) => id !== arrived.id)]
          : state.notifications,
    }));
    on(markAllNotificationsStatus, (state, { status, upTo = Number.POSITIVE_INFINITY, only }) => ({
      ...state,
      // To have seen the list makes nothing unread that was opened before.
      notifications: state.notifications.map(one =>
        one.id > upTo || (only !== undefined && one.id !== only) || (status === 'viewed' && one.status !== 'pending')
          ? one
          : { ...one, status },
      ),
    }));
    on(markAsRead, (state, id) => ({
      ...state,
      notifications: state.notifications.map(one => (one.id === id ? { ...one, status: 'read' } : one)),
    }));
    on(toggleMute, state => ({ ...state, muted: !state.muted }));
    on(toggleSpeakerAlertIcon, (state, speakerAlertIconDisplayed) => ({ ...state, speakerAlertIconDisplayed }));
    on(toggleSystemMessagesPopup, (state, systemMessagesPopupOpened) => ({ ...state, systemMessagesPopupOpened }));
    on(setLanguageSelecting, (state, languageSelecting) => ({ ...state, languageSelecting }));
    on(setCountrySelecting, (state, countrySelecting) => ({ ...state, countrySelecting }));
  },
  resetAtLogout: true,
});

export const selectNotifications = (state: RootState) => navbarSlice.select(state).notifications;
export const selectNotificationsMeta = (state: RootState) => navbarSlice.select(state).notificationsMeta;
export const selectFetchingNotifications = (state: RootState) => navbarSlice.select(state).fetchingNotifications;
export const selectNotificationsFailed = (state: RootState) => navbarSlice.select(state).notificationsFailed;
export const selectPendingNotificationCount = (state: RootState) => navbarSlice.select(state).pendingNotificationCount;
export const selectLastNotificationId = (state: RootState) => navbarSlice.select(state).lastNotificationId;
/** Whether the sound is off. */
export const selectCurrentSoundState = (state: RootState) => navbarSlice.select(state).muted;
export const selectSpeakerAlertIconDisplayed = (state: RootState) =>
  navbarSlice.select(state).speakerAlertIconDisplayed;
export const selectSystemMessagesPopupOpened = (state: RootState) =>
  navbarSlice.select(state).systemMessagesPopupOpened;
export const selectLanguageSelecting = (state: RootState) => navbarSlice.select(state).languageSelecting;
export const selectCountrySelecting = (state: RootState) => navbarSlice.select(state).countrySelecting;
/** One of the two dialogs is open. */
export const selectIsLocaleSelecting = (state: RootState) =>
  selectLanguageSelecting(state) || selectCountrySelecting(state);
