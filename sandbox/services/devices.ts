import type { FastifyRequest } from 'fastify';
import type { PushMessage, RemoteSettings } from '@/platform/records';
import type { Report } from '@/platform/reports';
import { recordInLanguage, said } from '../core/languages';
import type { SandboxFeature } from '../core/sandbox';
import { service } from '../core/service';

const MOST_REPORTS = 500;

/** An operator sees what happened and how often, never what people wrote: only numbers, flags and ids stay. */
const withoutTexts = (properties: Record<string, unknown>) =>
  Object.fromEntries(
    Object.entries(properties).filter(
      ([name, value]) => typeof value !== 'string' || /(^id|_id|ref|version|screen|coin|currency|country)$/i.test(name),
    ),
  );

interface Push {
  /** All phones when absent. */
  username?: string;
  title: string;
  body: string;
  /** The page that it opens. */
  path?: string;
  data?: Record<string, unknown>;
}

/** The phones that push messages reach. */
export const phones = service(({ api, users, rooms, operator }) => {
  /** Push token → the session in which that phone asked last. Once that has ended, nobody's news reach it. */
  const known = new Map<string, string | undefined>();
  api.addHook('onRequest', async request => {
    const token = request.headers['x-mobile-identifier'];
    if (typeof token === 'string' && token) known.set(token, request.session);
  });
  return {
    /** Gives how many phones it reached. */
    push({ username, title, body, path, data }: Push) {
      const user = username ? users.byName(username) : undefined;
      const all = [...known].map(([token, session]) => ({ token, owner: users.ofSession(session) }));
      const reached = all.filter(({ owner }) => !username || (user && owner === user));
      const message: PushMessage = { notification: { title, body }, data: { ...(path && { path }), ...data } };
      for (const { token, owner } of reached)
        rooms.send(`push_${token}`, 'message', recordInLanguage({ message }, owner?.language));
      operator.send({ kind: 'push', to: username || 'every phone', subject: title, text: body });
      return reached.length;
    },
  };
});

/** The services around a phone: settings from afar, push messages, and what the app reports of itself. */
export const devices: SandboxFeature = sandbox => {
  const { api, operator, domains, pageSettings } = sandbox;
  phones(sandbox); // from the first request on they are known
  const set: RemoteSettings = {};
  pageSettings.SERVICES_URL = request => `${request.protocol}://${request.host}/sandbox/services`;
  const remoteSettings = (request: FastifyRequest): RemoteSettings => {
    const addresses = domains.addresses(request);
    return { api_domains: addresses, service_domains: JSON.stringify({ domains: addresses }), ...set };
  };
  pageSettings.REMOTE_SETTINGS = remoteSettings;
  api.get('/sandbox/services/remote-settings', async request => remoteSettings(request));
  operator.add({
    name: 'remote-setting',
    group: 'Phones',
    label: 'Set a remote setting (counts from the next start of the app)',
    fields: { name: 'webview_app_enabled', value: 'true' },
    run: ({ name, value }) => Object.assign(set, { [name ?? '']: JSON.parse(value ?? 'null') }),
  });

  operator.add({
    name: 'push',
    group: 'Phones',
    label: 'Push a message to the phones of a user (no username: to all). Gives how many it reached.',
    fields: {
      username: '',
      title: said('Payment received', 'Đã nhận thanh toán'),
      body: said('Your trade partner has paid.', 'Đối tác giao dịch của bạn đã trả tiền.'),
      path: '',
      data: '{}',
    },
    run: ({ username, title = '', body = '', path, data }) =>
      phones(sandbox).push({ username, title, body, path, data: JSON.parse(data || '{}') }),
  });

  let reports: Report[] = [];
  api.post<{ Body: { reports: Report[] } }>('/sandbox/services/reports', async ({ body }) => {
    const arrived = body.reports.map(report =>
      report.service === 'crashes' ? report : { ...report, properties: withoutTexts(report.properties) },
    );
    reports = [...reports, ...arrived].slice(-MOST_REPORTS);
    return { received: arrived.length };
  });
  operator.add({
    name: 'reports',
    group: 'Phones',
    label: 'Show the latest events and crashes that the apps reported',
    fields: { count: '20' },
    run: ({ count }) => reports.slice(-Number(count)).reverse(),
  });
};
