/*
 * Lists a signed-in user's notices page by page, lets them mark notices as viewed or read, and
 * greets the accounts that exist at the start. The routes change the status of the stored entries
 * in place, so the next list shows it.
 */
import { said } from '../core/languages';
import { type PageQuery, pageOf } from '../core/paging';
import { type SandboxFeature, signedIn } from '../core/sandbox';

/** The list of what the exchange told a user, and how much of it waits to be seen. */
export const notifications: SandboxFeature = ({ api, users, notices, operator }) => {
  api.get<{ Querystring: PageQuery }>('/api/v1/notifications/', async request => {
    const all = notices.of(signedIn(request).id);
    const { items, meta } = pageOf(all, request.query);
    // The pending count covers the whole list, not just the page that is returned.
    return {
      notifications: items,
      meta: { ...meta, pending_count: all.filter(one => one.status === 'pending').length },
    };
  });
  for (const [path, status] of [
    ['mark_all_as_viewed', 'viewed'],
    ['mark_all_as_read', 'read'],
  ] as const) {
    api.post<{ Body: { last_id?: number } }>(`/api/v1/notifications/${path}`, async request => {
      // Without `last_id` the whole list is marked. With 7, notice 8 keeps its status, as the
      // reader may not have seen it yet.
      const last = request.body.last_id ?? Number.POSITIVE_INFINITY;
      // What is read never goes back to viewed.
      for (const one of notices.of(signedIn(request).id))
        if (one.id <= last && one.status !== 'read') one.status = status;
      return true;
    });
  }
  api.post<{ Params: { id: string } }>('/api/v1/notifications/:id/mark_as_read', async request => {
    // The search covers the user's own notices only; an unknown id changes nothing and still
    // answers true.
    const found = notices.of(signedIn(request).id).find(one => one.id === Number(request.params.id));
    if (found) found.status = 'read';
    return true;
  });

  // This runs once during setup, so somebody who signs up later gets no welcome from it.
  for (const { id, record } of users.all())
    notices.notify(id, {
      message: said('Welcome to Vantorix.', 'Chào mừng bạn đến với Vantorix.'),
      path: `/btc/${record.country_code}`,
    });
  operator.add({
    name: 'notify',
    group: 'Accounts',
    label: 'Notify a user',
    fields: {
      username: 'linh',
      message: said('Your coin has arrived.', 'Bạn đã nhận được coin.'),
      path: '/home/vn/dashboard/wallets',
    },
    run: ({ username, message = '', path = '' }) => notices.notify(users.named(username).id, { message, path }),
  });
};
