/** Push messages and the notifications that the app shows of its own. */
export { getChannelId } from './channels';
export { createNotification, scheduleNotification, showNotification } from './localNotifications';
export {
  getFcmToken,
  getInitialNotification,
  initFirebase,
  listenBackgroundNotification,
  listenFcmMessage,
  listenFcmTokenRefresh,
} from './messages';
export { planReminder, type Reminder } from './reminders';
export { soundPlayer } from './soundPlayer';
