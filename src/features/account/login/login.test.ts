import { waitFor } from '@testing-library/react-native';
import { rootSlice, updateServerEnvAction } from '@/core/env';
import { flashMessagesSlice, selectFlashMessages } from '@/core/flash';
import { addFlashMessage } from '@/core/flash/actions';
import { takeCachedFlashMessages } from '@/core/flash/cache';
import { stateGo } from '@/core/location/actions';
import { selectCurrentUser } from '@/core/session';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { assignStore, createAppStore } from '@/core/store';
import { DeepLinkFactory } from '@/navigation/deep-link';
import { loginToken } from '@/navigation/deep-link/actions';
import { appAsyncStorage } from '@/platform/storage';
import { server } from '@/testing/server';
import { logoutFeature } from '../logout/feature';
import { policyFeature } from '../policy/feature';
import {
  fetchReferralInfo,
  loginPolicy,
  loginReferral,
  loginUserName,
  requestLogin,
  requestLoginFacebook,
  requestLoginGoogle,
} from './actions';
import { loginFeature } from './feature';
import { selectIsLoginGoogleSubmitting, selectLoginLink, selectReferralJoinData } from './slice';

jest.mock('@/platform/socialSignIn', () => ({
  signInFacebook: async () => ({ facebook_token: 'FB' }),
  signInGoogle: () => Promise.reject({ error: 'CANCELLED' }),
}));
jest.spyOn(console, 'error').mockImplementation(() => {});

const LOGIN = '/api/v1/users/login';
const SOCIAL = '/api/v1/users/login_with_social_network';
const linh = { id: 7, username: 'linh' };
const step = { login_token: 'T1', policy_agreement: true as const };

function start() {
  const went: unknown[] = [];
  const { appStore } = createAppStore({
    features: [{ slices: [flashMessagesSlice, rootSlice] }, sessionFeature, loginFeature, policyFeature, logoutFeature],
    report: bug => {
      throw bug;
    },
    middlewares: [
      () => next => action => {
        const { type, payload } = action as ReturnType<typeof stateGo>;
        if (type === stateGo.type) went.push(payload);
        return next(action);
      },
    ],
  });
  assignStore(appStore);
  return {
    dispatch: appStore.dispatch,
    went,
    user: () => selectCurrentUser(appStore.getState())?.username,
    notices: () => selectFlashMessages(appStore.getState()).map(({ message }) => message),
    state: appStore.getState,
  };
}

beforeEach(() => void takeCachedFlashMessages());

const answers = [
  [{ status: 'username_required', login_token: 'T2' }, 'root.login_username'],
  [
    { status: 'referral_suggested', login_token: 'T2', suggested_referral_code_or_username: 'linh' },
    'root.login_referral',
  ],
  [{ status: 'policy_agreement_required', login_token: 'T2' }, 'root.policy_default'],
] as const;
const entries = [
  ['a mailed link', LOGIN, loginToken({ login_token: 'T1' })],
  ['a new name', LOGIN, loginUserName({ ...step, username: 'mai' })],
  ['a referral', LOGIN, loginReferral({ ...step, new_referral_code_or_username: 'linh' })],
  ['an agreement', LOGIN, loginPolicy(step)],
  ['an account at another company', SOCIAL, requestLoginFacebook({})],
] as const;

test.each(entries)(
  '%s: an answer that asks for one more step leads there and signs nobody in',
  async (_, path, entry) => {
    for (const [answer, type] of answers) {
      server.answers(path, answer, { method: 'POST' });
      const app = start();
      app.dispatch(entry);
      await waitFor(() =>
        expect(app.went).toEqual([{ type, payload: expect.objectContaining({ login_token: 'T2' }) }]),
      );
      expect(app.user()).toBeUndefined();
    }
  },
);

test.each(entries)('%s: an answer without a user is a failure', async (_, path, entry) => {
  server.answers(path, { status: 'logged_in' }, { method: 'POST' });
  const app = start();
  app.dispatch(entry);
  const message = 'Something went wrong on our side. Please try again.';
  const said = () => [...app.notices(), JSON.stringify([app.state().loginUsername, takeCachedFlashMessages()])].join();
  await waitFor(() => expect(said()).toContain(message));
  expect(app.went).not.toContainEqual(expect.objectContaining({ type: 'root.login_registration_complete' }));
});

test('a one-time token is sent once, however often the button is pressed', async () => {
  server.answers(LOGIN, { user: linh }, { method: 'POST', delay: 30 });
  const app = start();
  app.dispatch(loginReferral({ ...step, new_referral_code_or_username: 'linh' }));
  app.dispatch(loginReferral({ ...step, new_referral_code_or_username: 'linh' }));
  await waitFor(() => expect(app.went).toEqual([{ type: 'root.login_registration_complete' }]));
  expect(server.requests.filter(({ path }) => path === LOGIN)).toHaveLength(1);
});

test('an old login mail, opened again, signs nobody out: its page says who is signed in', async () => {
  server.refuses(LOGIN, 'This login link has been used.', { method: 'POST' });
  const app = start();
  app.dispatch(setCurrentUser(linh));
  app.dispatch(loginToken({ login_token: 'USED' }));
  await waitFor(() => expect(app.went).toEqual([{ type: 'root.login_token', payload: { login_token: 'USED' } }]));
  expect(app.user()).toBe('linh');
  expect(selectLoginLink(app.state())?.problem).toBe('This login link has been used.');
});

test('an entry that is refused can be changed on its page; after other failures the login begins anew', async () => {
  const app = start();
  app.dispatch(addFlashMessage({ type: 'info', message: 'Older news' }));
  server.refuses(LOGIN, 'There is no such user.', { method: 'POST' });
  app.dispatch(loginReferral({ ...step, new_referral_code_or_username: 'nobody' }));
  await waitFor(() => expect(app.notices()).toEqual(['There is no such user.']));
  expect(app.went).toEqual([]);

  server.refuses(LOGIN, 'Out of order.', { method: 'POST', status: 500 });
  app.dispatch(loginPolicy(step));
  await waitFor(() => expect(app.went).toEqual([{ type: 'root.login', payload: {} }]));
  expect(takeCachedFlashMessages()).toEqual([{ type: 'danger', text: 'Out of order.' }]);
});

test('a referral that cannot be noted costs no newcomer the way in', async () => {
  server.answers(LOGIN, { status: 'username_required', login_token: 'T2', referral_code: 'GONE' }, { method: 'POST' });
  const app = start();
  app.dispatch(loginToken({ login_token: 'T1' }));
  await waitFor(() => expect(app.went).toMatchObject([{ type: 'root.login_username' }]));

  app.dispatch(fetchReferralInfo({ referral_code: 'GONE' }));
  await waitFor(() => expect(app.went).toMatchObject([{}, { type: 'root.login' }]));
  expect(selectReferralJoinData(app.state())).toBeUndefined();
});

test('who brought a visitor here is told with the sign-in, and nothing that is not known', async () => {
  server.answers(SOCIAL, { user: linh }, { method: 'POST' });
  const app = start();
  app.dispatch(updateServerEnvAction({ ref: 'R1', utm_campaign: 'spring' }));
  app.dispatch(requestLoginFacebook({ merchantProdRef: 'P1' }));
  await waitFor(() => expect(app.user()).toBe('linh'));
  const { body } = server.requests.find(({ path }) => path === SOCIAL) ?? {};
  expect(body).toEqual({ facebook_token: 'FB', ref: 'R1', utm_campaign: 'spring', merchant_product_ref: 'P1' });
});

test('whoever goes back from the page of another company is told nothing, and can choose again', async () => {
  const app = start();
  app.dispatch(requestLoginGoogle({ actionPayload: {} }));
  expect(selectIsLoginGoogleSubmitting(app.state())).toBe(true);
  await waitFor(() => expect(selectIsLoginGoogleSubmitting(app.state())).toBe(false));
  expect(app.notices()).toEqual([]);
});

test('a login link that can be sent after all is sent once, and takes the old failure away', async () => {
  const path = '/api/v1/users/request_login';
  server.refuses(path, 'Out of order.', { method: 'POST', status: 500 });
  const app = start();
  app.dispatch(requestLogin({ email: 'linh@example.com' }));
  await waitFor(() => expect(app.notices()).toEqual(['Out of order.']));

  server.answers(path, true, { method: 'POST' });
  server.requests = [];
  app.dispatch(requestLogin({ email: 'linh@example.com' }));
  app.dispatch(requestLogin({ email: 'linh@example.com' })); // pressed twice
  await waitFor(() => expect(app.went).toMatchObject([{ type: 'root.login_proceed' }]));
  expect(app.notices()).toEqual([]);
  expect(server.requests).toHaveLength(1);
});

test('a logout clears the screen at once, and the server is told until it agrees', async () => {
  const LOGOUT = '/api/v1/users/logout';
  server.refuses(LOGOUT, 'Out of order.', { method: 'POST', status: 500 });
  const app = start();
  app.dispatch(setCurrentUser(linh));
  app.dispatch({ type: 'root.logout', payload: {} }); // the page itself may be out of reach
  await waitFor(() => expect(app.user()).toBeUndefined());
  expect(app.went).toEqual([{ type: 'root.landing' }]);
  const told = () => server.requests.filter(({ path }) => path === LOGOUT).length;
  await waitFor(() => expect(told()).toBe(1));

  server.answers(LOGOUT, true, { method: 'POST' });
  await waitFor(() => expect(told()).toBe(2), { timeout: 12_000 });
  await waitFor(async () => expect(await appAsyncStorage.getItem('leftUser')).toBeNull());
});

test('a link that was not asked for here signs nobody in before its reader says so', async () => {
  const question = { status: 'login_confirmation_required', account_name: 'chidi' };
  server.answers(LOGIN, question, { method: 'POST' });
  const app = start();
  app.dispatch(loginToken({ login_token: 'T1' }));
  await waitFor(() => expect(selectLoginLink(app.state())).toEqual({ login_token: 'T1', account_name: 'chidi' }));
  expect(app.user()).toBeUndefined();

  server.answers(LOGIN, { user: { id: 8, username: 'chidi' } }, { method: 'POST' });
  app.dispatch(loginToken({ login_token: 'T1', confirmed: true }));
  await waitFor(() => expect(app.user()).toBe('chidi'));
  expect(server.requests.filter(({ path }) => path === LOGIN).at(-1)?.body).toMatchObject({ confirmed: true });
});

test('whoever is signed in chooses whether to use a link of another account: the old session ends first', async () => {
  server.answers('/api/v1/users/logout', true, { method: 'POST', delay: 30 });
  server.answers(LOGIN, { status: 'login_confirmation_required', account_name: 'chidi' }, { method: 'POST' });
  const app = start();
  app.dispatch(setCurrentUser(linh));
  app.dispatch(loginToken({ login_token: 'T1' }));
  await waitFor(() => expect(selectLoginLink(app.state())?.account_name).toBe('chidi'));
  expect(app.user()).toBe('linh');

  server.answers(LOGIN, { user: { id: 8, username: 'chidi' } }, { method: 'POST' });
  app.dispatch(loginToken({ login_token: 'T1', confirmed: true }));
  await waitFor(() => expect(app.user()).toBe('chidi'));
  const commands = server.requests.filter(({ method }) => method === 'POST').map(({ path }) => path);
  expect(commands).toEqual([LOGIN, '/api/v1/users/logout', LOGIN]);
});

test.each([
  ['nobody answered', 500, false, 1],
  ['the link was refused', 422, false, 0],
  ['nobody answered to whoever is signed in', 500, true, 1],
])('a link pressed again is tried again when %s: %i', async (_, status, isSignedIn, actions) => {
  const link = `/home/vn/login/AGAIN${status}${isSignedIn}`;
  const press = () =>
    DeepLinkFactory.build(link)
      ?.createActions()
      .filter(({ type }) => type === loginToken.type) ?? [];
  server.refuses(LOGIN, 'No.', { method: 'POST', status });
  const app = start();
  if (isSignedIn) app.dispatch(setCurrentUser(linh));
  for (const one of press()) app.dispatch(one);
  await waitFor(() => expect(app.went).toMatchObject([{ type: isSignedIn ? 'root.login_token' : 'root.login' }]));
  expect(press()).toHaveLength(actions);
});
