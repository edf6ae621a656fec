import type { UserNotification } from '@/core/notifications/records';
import type { Clock } from './clock';
import type { Rooms } from './rooms';

/** What the exchange tells its users inside the app. */
export interface Notices {
  /** `path` is the page that it leads to; `classification` chooses its icon. */
  notify(userId: number, notice: Pick<UserNotification, 'message' | 'path'> & { classification?: string }): void;
  /** Newest first. */
  of(userId: number): UserNotification[];
}

export function makeNotices(rooms: Rooms, clock: Clock): Notices {
  const lists = new Map<number, UserNotification[]>();
  let lastId = 0;
  const of = (userId: number) => lists.get(userId) ?? [];
  return {
    of,
    notify(userId, { classification = 'general', ...notice }) {
      lastId += 1;
      const facts = { id: lastId, status: 'pending', classification, unix_time: clock.seconds() } as const;
      const notification: UserNotification = { ...notice, ...facts };
      lists.set(userId, [notification, ...of(userId)]);
      rooms.send(`${userId}:user_notifications_${userId}`, 'new', notification);
    },
  };
}
