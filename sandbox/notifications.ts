/*
 * Keeps a list of notifications for each user in memory, newest first, and serves it page by page.
 * New entries come in through `notify`, which stores one and sends the same one to the user's
 * room. The routes that mark entries change the stored objects in place, so the next listing and
 * its pending count show it.
 */
import type { UserNotification } from '@/core/notifications/records';
import { type SandboxFeature, signedIn } from './core/sandbox';

/** What the exchange tells each user, and how much of it waits to be seen. */
export const notifications: SandboxFeature = ({ api, users, rooms, operator, clock }) => {
  const lists = new Map<number, UserNotification[]>();
  const listOf = (userId: number) => lists.get(userId) ?? [];
  let lastId = 0;

  // One counter gives ids to all users, so ids within one list fall from first to last but may
  // have gaps.
  const notify = (userId: number, message: string, path: string, classification = 'general') => {
    lastId += 1;
    const notification: UserNotification = {
      id: lastId,
      status: 'pending',
      classification,
      path,
      message,
      unix_time: clock.seconds(),
    };
    lists.set(userId, [notification, ...listOf(userId)]);
    rooms.send(`${userId}:user_notifications_${userId}`, 'new', notification);
  };

  api.get<{ Querystring: { page?: string; per_page?: string } }>('/api/v1/notifications/', async request => {
    const all = listOf(signedIn(request).id);
    // With 45 entries and a size of 20 there are 3 pages, and page 2 is `slice(20, 40)`.
    const size = Number(request.query.per_page ?? 20);
    const page = Number(request.query.page ?? 1);
    return {
      notifications: all.slice((page - 1) * size, page * size),
      meta: {
        pending_count: all.filter(one => one.status === 'pending').length,
        current_page: page,
        per_page: size,
        total_count: all.length,
        total_pages: Math.ceil(all.length / size),
      },
    };
  });
  for (const [path, status] of [
    ['mark_all_as_viewed', 'viewed'],
    ['mark_all_as_read', 'read'],
  ] as const) {
    api.post<{ Body: { last_id?: number } | null }>(`/api/v1/notifications/${path}`, async request => {
      // Without a `last_id` the limit is infinite, and the whole list is marked.
      const last = request.body?.last_id ?? Number.POSITIVE_INFINITY;
      // What is read stays read: marking as viewed must not take it back.
      for (const one of listOf(signedIn(request).id)) if (one.id <= last && one.status !== 'read') one.status = status;
      return true;
    });
  }
  api.post<{ Params: { id: string } }>('/api/v1/notifications/:id/mark_as_read', async request => {
    const found = listOf(signedIn(request).id).find(one => one.id === Number(request.params.id));
    if (found) found.status = 'read';
    return true;
  });

  for (const user of users.all()) notify(user.id, 'Welcome to Vantorix.', '/btc/vn');
  operator.add({
    name: 'notify',
    group: 'Accounts',
    label: 'Notify a user',
    fields: { username: 'linh', message: 'Your coin has arrived.', path: '/home/vn/dashboard/wallets' },
    run: ({ username, message, path }) => notify(users.byName(username ?? '')?.id ?? 0, message ?? '', path ?? ''),
  });
};
