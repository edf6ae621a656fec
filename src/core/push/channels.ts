import { createChannel } from '@/platform/notifications';
import type { NotificationChannel } from '@/platform/records';

export type ChannelName = 'vantorix-general' | 'vantorix-reminder' | 'vantorix-account' | 'schedule_notification';

const lightColor = '#9b59b6';
const buzz = { vibrationPattern: [400, 200], badge: true };

/** Where Android files our notifications. A user switches each off on its own. */
const channels: Record<ChannelName, NotificationChannel> = {
  'vantorix-general': { id: 'vantorix-general', name: 'Vantorix General', lightColor, sound: 'default' },
  'vantorix-reminder': { id: 'vantorix-reminder', name: 'Vantorix Reminder', lightColor, sound: 'default', ...buzz },
  'vantorix-account': {
    id: 'vantorix-account',
    name: 'Vantorix Account',
    lightColor,
    sound: 'default',
    bypassDnd: true,
    ...buzz,
  },
  /** What the website asks the older app for. */
  schedule_notification: { id: 'schedule_notification', name: 'Schedule Notification Channel', lightColor },
};

/** Any other name means the general channel. */
export const channelOf = (name: string) => channels[name as ChannelName] ?? channels['vantorix-general'];

/** The id of the channel, which is made when it does not exist yet. */
export const getChannelId = (name: string): Promise<string> => createChannel(channelOf(name));

/** For messages that arrive before the app has started or while it is closed. */
export const createDefaultChannel = () =>
  createChannel({
    id: 'default',
    name: 'Default Channel',
    sound: 'ding.mp3',
    vibrationPattern: [400, 200],
    isPublic: true,
  });
