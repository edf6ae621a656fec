/*
 * Defines the actions by which screens, sagas and the navbar slice speak to each other about
 * notifications. A fetch ends in its success or its error action, and either one ends the loading
 * state. The requests to mark something start a server call, after which
 * `markAllNotificationsStatus` carries the result into the list.
 */
import { action } from '@/core/store/action';
import type { NotificationList, UserNotification } from './records';

const type = (name: string) => `vantorix/Shared/Navbar/${name}`;

/**
 * `refreshingScreen` names the screen whose spinner waits for this load; it is taken out before
 * the rest becomes the query.
 */
type FetchNotifications = { page?: number; per_page?: number; refreshingScreen?: string };

export const fetchNotifications = action<FetchNotifications | undefined>(type('FETCH_NOTIFICATIONS'));
export const fetchNotificationsSuccess = action<NotificationList>(type('FETCH_NOTIFICATIONS_SUCCESS'));
export const fetchNotificationsError = action(type('FETCH_NOTIFICATIONS_ERROR'));

export const markAllAsViewed = action(type('MARK_ALL_AS_VIEWED'));
export const markAllAsRead = action(type('MARK_ALL_AS_READ'));
/** `upTo` is the newest one that was seen; later ones keep their status. With `only` it is about that one alone. */
export const markAllNotificationsStatus = action<{ status: UserNotification['status']; upTo?: number; only?: number }>(
  type('MARK_ALL_NOTIFICATIONS_STATUS'),
);
/**
 * The slice shows it as read at once, before the server has been asked.
 */
export const markAsRead = action<number>('vantorix/Shared/Notification/MARK_AS_READ');
/**
 * Carries the new total, not a difference: whoever counts one more has to add it beforehand.
 */
export const updateCounts = action<{ pendingNotificationCount: number }>(type('UPDATE_COUNTS'));
/** One arrived while the app is open. */
export const updateNewNotification = action<UserNotification>(type('UPDATE_NEW_NOTIFICATION'));

export const playSoundSuccess = action(type('PLAY_SOUND_SUCCESS'));
export const playSoundError = action(type('PLAY_SOUND_ERROR'));
export const toggleMute = action(type('TOGGLE_MUTE'));
export const toggleSpeakerAlertIcon = action<boolean>(type('TOGGLE_SPEAKER_ALERT_ICON'));
export const toggleSystemMessagesPopup = action<boolean>(type('TOGGLE_SYSTEM_MESSAGES_POPUP'));
export const setLanguageSelecting = action<boolean>(type('SET_LANGUAGE_SELECTING'));
export const setCountrySelecting = action<boolean>(type('SET_COUNTRY_SELECTING'));
