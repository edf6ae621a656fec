import type { ChannelName } from './channels';
import { scheduleNotification } from './localNotifications';

/** Something that somebody wants to be told of later, also while the app is closed. */
export interface Reminder {
  type: string;
  /** In ms since the epoch. */
  time: number;
  title?: string;
  body?: string;
  data?: Record<string, unknown>;
}

/**
 * Plans a reminder and gives its id; nothing when its time has passed. There is one of each type: a new one takes the
 * place of the last, also of one that was planned in the other of our two phone apps.
 */
export async function planReminder({ type, time, title = '', body = '', data }: Reminder, channel?: ChannelName) {
  if (time < Date.now()) return undefined;
  const id = `page-${type}`;
  await scheduleNotification(time, title, body, data, { id, channel });
  return id;
}
