/** Notifications: what the exchange tells the user, how much of it is new, and the list to read it in. */

export { handleNotification } from './arrival';
export { notificationsFeature } from './feature';
export { selectPendingNotificationCount } from './slice';
