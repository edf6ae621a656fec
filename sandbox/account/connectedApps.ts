/*
 * Lets outside apps gain access to an account, and lets its owner list and end that access. A link
 * names the app and the way back; the asking route checks both, the POST route opens a
 * confirmation, and only when that is carried out does the app join the shared list. The
 * operator's action mails such a link, so that the whole path can be walked from its start.
 */
import type { AskingApp } from '@/features/account/app-authorize/askingApp';
import type { AuthorizedApp } from '@/features/account/settings/app-authorizations/records';
import { said } from '../core/languages';
import { forPeople } from '../core/people';
import { refuse } from '../core/refuse';
import { type SandboxFeature, signedIn } from '../core/sandbox';
import { accountSafety } from './accountSafety';
import { actionConfirmations } from './actionConfirmations';

/** The apps of others that may ask for access, each with its own site and how its address begins on a phone. */
const APPS = {
  'Tax Helper': { site: 'tax.example', scheme: 'taxhelper:' },
  'Portfolio Diary': { site: 'diary.example', scheme: 'portfoliodiary:' },
};
type AppName = keyof typeof APPS;
/**
 * Object.hasOwn lets only the names written in APPS through; a plain lookup would also find
 * inherited ones such as "toString". A missing or empty name is refused too.
 */
const appOf = (name?: string): AppName =>
  name && Object.hasOwn(APPS, name)
    ? (name as AppName)
    : refuse("We don't know this app.", 'Chúng tôi không biết ứng dụng này.');

/** Apps that act for people who have said yes to it. */
export const connectedApps: SandboxFeature = sandbox => {
  const { api, operator, options, users } = sandbox;
  // The access of all users in one list; the owner on each entry keeps them apart, so every lookup
  // has to compare it.
  let all: (AuthorizedApp & { owner: number })[] = [];
  let lastId = 0;
  const connect = (owner: number, app_name: string) => {
    lastId += 1;
    all.push({ id: lastId, app_name, owner });
  };
  const isConnected = (user: number, app: string) => all.some(one => one.owner === user && one.app_name === app);

  api.get('/api/v1/authorized_apps', async (request): Promise<AuthorizedApp[]> => {
    const user = signedIn(request);
    // The owner is needed only for the filter and is left out of the answer.
    return all.filter(({ owner }) => owner === user.id).map(({ id, app_name }) => ({ id, app_name }));
  });
  /** The address that brings somebody here names the app, and where they go next: anybody can write one. */
  api.get<{ Querystring: { app_name?: string; redirect_uri?: string } }>(
    '/api/v1/authorized_apps/asking',
    async (request): Promise<AskingApp> => {
      signedIn(request);
      const { redirect_uri: back } = request.query;
      const app_name = appOf(request.query.app_name);
      const { site, scheme } = APPS[app_name];
      // With no way back, or one that can't be parsed, the app's own scheme stands in, so the
      // check below lets it pass and the answer names the app as usual.
      const { protocol, host } = back && URL.canParse(back) ? new URL(back) : { protocol: scheme, host: '' };
      // Either the app's own scheme or https on its exact site will do. For Tax Helper, https on
      // tax.example passes; the same site over http fails, and so does port 8443 on it, because
      // host includes a port that isn't the default.
      if (protocol !== scheme && !(protocol === 'https:' && host === site))
        refuse(
          `This link doesn't come from ${app_name}. Go back to the app and start again from there.`,
          `Liên kết này không phải của ${app_name}. Hãy quay lại ứng dụng và bắt đầu lại từ đó.`,
        );
      return { app_name, site };
    },
  );
  api.post<{ Body: { app_name?: string; app_user_ref?: string } }>('/api/v1/authorized_apps', async request => {
    const user = signedIn(request);
    const { id: owner } = user;
    const app = appOf(request.body.app_name);
    if (isConnected(owner, app))
      refuse(
        'This app already has access to your account.',
        'Ứng dụng này đã có quyền truy cập tài khoản của bạn.',
        'app_authorized',
      );
    // Nothing is connected yet: the answer holds just the id of the confirmation, and carryOut
    // does the work later.
    const id = actionConfirmations(sandbox).ask(request, {
      actionable_type: 'AuthorizedApp',
      actionable: {},
      wish: said(`Give ${app} access to your account`, `Cho ${app} truy cập tài khoản của bạn`),
      carryOut() {
        // Asked again because time has passed: two requests for the same app can both get through
        // the first check before either is carried out. Without this line the app would be listed
        // twice and its owner told twice.
        if (isConnected(owner, app)) return undefined;
        connect(owner, app);
        accountSafety(sandbox).changed(
          user,
          said(`${app} has access to your account now`, `${app} vừa được truy cập tài khoản của bạn`),
        );
        return undefined;
      },
    });
    return { id };
  });
  api.delete<{ Params: { id: string } }>('/api/v1/authorized_apps/:id', async request => {
    const user = signedIn(request);
    // An entry goes only if both id and owner match, so the id of somebody else's entry removes
    // nothing. The answer is true either way, which makes a repeated call harmless.
    all = all.filter(({ id, owner }) => id !== Number(request.params.id) || owner !== user.id);
    return true;
  });

  operator.add({
    name: 'app-asks-for-access',
    group: 'Accounts',
    label: `Let an app ask a user for access to their account (${Object.keys(APPS).join(' or ')}); its link arrives as a mail`,
    fields: { username: 'linh', app: 'Tax Helper' },
    run({ username = '', app = '' }) {
      const { email, country_code } = users.named(username).record;
      // Encodes the values for the link: "Tax Helper" becomes "Tax+Helper". The name isn't
      // compared with APPS here; appOf does that in the routes.
      const request = new URLSearchParams({ app_name: app, app_user_ref: email });
      operator.send({
        kind: 'mail',
        to: email,
        subject: said(`Connect ${app} with Vantorix`, `Kết nối ${app} với Vantorix`),
        text: said('Open the link to let the app in.', 'Mở liên kết để cho phép ứng dụng.'),
        link: `http://localhost:${options.port}/home/${country_code}/app-authorize?${request}`,
      });
    },
  });

  // Connected directly, without a confirmation or a message to the owner.
  forPeople(sandbox, { linh: 'Portfolio Diary' }, ({ id }, app) => connect(id, app));
};
