import * as Notifications from 'expo-notifications';
import * as TaskManager from 'expo-task-manager';
import { Platform } from 'react-native';
import type { LocalNotificationSpec, NotificationService, NotificationTrigger, PushMessage } from './records';

const isAndroid = Platform.OS === 'android';
const SILENT_MESSAGE = 'silent-message';

const isFromOutside = ({ trigger }: Notifications.NotificationRequest) =>
  !!trigger && 'type' in trigger && trigger.type === 'push';

// Of messages from outside the app makes its own notification, so the phone must not show a second one.
Notifications.setNotificationHandler({
  handleNotification: async ({ request }) => ({
    shouldShowBanner: !isFromOutside(request),
    shouldShowList: !isFromOutside(request),
    shouldPlaySound: !isFromOutside(request),
    shouldSetBadge: !isFromOutside(request),
  }),
});

const toMessage = ({ request: { content } }: Notifications.Notification): PushMessage => ({
  title: content.title ?? undefined,
  data: content.data,
  notification:
    content.title || content.body
      ? { title: content.title ?? undefined, body: content.body ?? undefined, sound: content.sound ?? undefined }
      : undefined,
});

function toTrigger(channelId: string, trigger?: NotificationTrigger): Notifications.NotificationTriggerInput {
  if (!trigger) return { channelId };
  const date = new Date(trigger.timestamp);
  const time = { channelId, hour: date.getHours(), minute: date.getMinutes() };
  const { DAILY, WEEKLY, DATE } = Notifications.SchedulableTriggerInputTypes;
  if (trigger.repeatFrequency === 'daily') return { type: DAILY, ...time };
  if (trigger.repeatFrequency === 'weekly') return { type: WEEKLY, weekday: date.getDay() + 1, ...time };
  return { type: DATE, date, channelId };
}

const toContent = ({
  title,
  body,
  data,
  android,
  ios,
}: LocalNotificationSpec): Notifications.NotificationContentInput => ({
  title,
  body,
  data,
  badge: ios.badgeCount,
  sound: (isAndroid ? android.sound : ios.sound) ?? 'default',
  vibrate: android.vibrationPattern,
  interruptionLevel: ios.critical ? 'critical' : 'active',
});

export const {
  createChannel,
  displayNotification,
  cancelNotification,
  cancelPlanned,
  clearNotifications,
  setBadge,
  getPushToken,
  listenPushToken,
  listenMessages,
  listenSilentMessages,
  readInitialMessage,
  listenOpened,
}: NotificationService = {
  async createChannel({ id, name, badge, isPublic, ...rest }) {
    if (!isAndroid) return id;
    await Notifications.setNotificationChannelAsync(id, {
      ...rest,
      name,
      importance: Notifications.AndroidImportance.DEFAULT,
      enableVibrate: rest.vibrationPattern ? true : undefined,
      showBadge: badge,
      lockscreenVisibility: isPublic ? Notifications.AndroidNotificationVisibility.PUBLIC : undefined,
    });
    return id;
  },
  async displayNotification(spec, trigger) {
    await Notifications.scheduleNotificationAsync({
      identifier: spec.id,
      content: toContent(spec),
      trigger: toTrigger(spec.android.channelId, trigger),
    });
  },
  cancelNotification: id => Notifications.cancelScheduledNotificationAsync(id),
  cancelPlanned: () => Notifications.cancelAllScheduledNotificationsAsync(),
  clearNotifications: () => Notifications.dismissAllNotificationsAsync(),
  setBadge: async count => void (await Notifications.setBadgeCountAsync(count)),
  getPushToken: async () => String((await Notifications.getDevicePushTokenAsync()).data),
  listenPushToken(handler) {
    const subscription = Notifications.addPushTokenListener(token => handler(String(token.data)));
    return () => subscription.remove();
  },
  listenMessages(handler) {
    const subscription = Notifications.addNotificationReceivedListener(notification => {
      if (isFromOutside(notification.request)) handler(toMessage(notification));
    });
    return () => subscription.remove();
  },
  listenSilentMessages(handler) {
    TaskManager.defineTask<Notifications.NotificationTaskPayload>(SILENT_MESSAGE, async ({ data: payload }) => {
      // The phone has shown those with a text; a tap arrives here too and is no message.
      if ('actionIdentifier' in payload || payload.notification) return;
      const { dataString, ...data } = payload.data;
      await handler({ data: dataString ? JSON.parse(dataString) : data });
    });
    void Notifications.registerTaskAsync(SILENT_MESSAGE);
  },
  async readInitialMessage() {
    const response = Notifications.getLastNotificationResponse();
    return response ? toMessage(response.notification) : undefined;
  },
  listenOpened(handler) {
    const subscription = Notifications.addNotificationResponseReceivedListener(response =>
      handler(toMessage(response.notification)),
    );
    return () => subscription.remove();
  },
};
