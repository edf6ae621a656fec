import { displayNotification } from '@/platform/notifications';
import type { LocalNotificationSpec, NotificationTrigger } from '@/platform/records';
import { type ChannelName, channelOf, getChannelId } from './channels';

interface NotificationOptions {
  id?: string;
  title: string;
  body: string;
  /** Comes back when the user taps the notification: a link, a path or a state to open. */
  data?: Record<string, unknown>;
  badgeCount?: number;
  sound?: string;
  /** Whether it stands for a message from outside. */
  remote?: boolean;
  channel?: ChannelName;
}

const categories: Record<string, string> = { 'vantorix-reminder': 'reminder', 'vantorix-account': 'status' };

/** Fills the record that the phone's notification service takes. */
export async function createNotification({
  id,
  title,
  body,
  data,
  badgeCount,
  sound,
  remote = false,
  channel = 'vantorix-general',
}: NotificationOptions): Promise<LocalNotificationSpec> {
  const channelId = await getChannelId(channel);
  const { vibrationPattern, bypassDnd = false } = channelOf(channel);
  const given = { ...(badgeCount !== undefined && { badgeCount }), ...(sound && { sound }) };
  return {
    ...(id && { id }),
    title,
    body,
    data,
    android: {
      channelId,
      category: categories[channelId] ?? 'message',
      importance: 'default',
      lights: ['#9b59b6', 600, 300],
      sound: 'default',
      vibrationPattern,
      defaults: 'all',
      pressAction: { id: 'default' },
      ...given,
    },
    ios: { critical: bypassDnd, ...given },
    remote,
  };
}

/** Shows a notification now, or when the trigger says. */
export async function showNotification(options: NotificationOptions, trigger?: NotificationTrigger): Promise<void> {
  await displayNotification(await createNotification(options), trigger);
}

/** Shows a notification at that time (ms since the epoch), also on a phone that lies idle. */
export const scheduleNotification = (
  time: number,
  title: string,
  body: string,
  data?: Record<string, unknown>,
  {
    repeatFrequency,
    ...options
  }: Pick<NotificationOptions, 'id' | 'badgeCount' | 'sound' | 'channel'> &
    Pick<NotificationTrigger, 'repeatFrequency'> = {},
): Promise<void> =>
  showNotification(
    { title, body, data, ...options },
    { type: 'timestamp', timestamp: time, alarmManager: { allowWhileIdle: true }, repeatFrequency },
  );
