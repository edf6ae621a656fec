import { act, waitFor } from '@testing-library/react-native';
import { takeEvery } from 'typed-redux-saga';
import { rootSlice } from '@/core/env';
import { locationSlice } from '@/core/location';
import { stateGo } from '@/core/location/actions';
import { goToAfterLoginState } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { loginToken } from '@/navigation/deep-link/actions';
import { browserPage } from '@/platform/browserPage';
import { host } from '@/platform/host';
import { openPage } from '@/testing/openPage';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { loginFeature } from './feature';
import { GoogleOauthCallbackView } from './google-callback/GoogleOauthCallbackView';
import * as invitation from './referral-join';
import { LoginReferralJoin } from './referral-join/LoginReferralJoin';
import { LoginTokenPage } from './token/LoginTokenPage';

jest.mock('@/platform/target', () => ({
  ...jest.requireActual('@/platform/target'),
  isWeb: true,
  isNativeApp: false,
  anyIOS: () => true,
}));
jest.spyOn(console, 'error').mockImplementation(() => {});

const load = jest.spyOn(browserPage, 'load').mockImplementation(() => {});
const open = (address: string, query = {}) => {
  browserPage.show({ address });
  const initial = { type: 'root.login_token', payload: { login_token: 'T1' }, query, search: '', pathname: address };
  return { slices: [rootSlice, { ...locationSlice, reducer: () => initial, select: () => initial }] };
};
const sent = () => server.requests.map(({ body }) => body);

beforeEach(() => load.mockClear());
afterEach(() => {
  Object.assign(host, { DESKTOP_APP: undefined, DESKTOP_WEB: undefined });
});

test('a mailed link is handed to no other app, on an iPhone neither', async () => {
  renderApp(<LoginTokenPage />, open('/btc/vn-en/login/T1'), sessionFeature, loginFeature);
  await waitFor(() => expect(sent()).toContainEqual({ login_token: 'T1' }));
  expect(load).not.toHaveBeenCalled();
});

test.each([
  [
    'into a mining room',
    { room_id: 12 },
    { type: 'root.landing', payload: { mode: 'kovra' }, query: { room_id: 12, invited_by: 'linh' } },
  ],
  ['to a course', { course: '16' }, { type: 'root.mlmTrainingCourseDetail', payload: { id: '16' } }],
])('whom a friend invites %s finds it after the login', async (_, query, goal) => {
  const moves: unknown[] = [];
  function* watchMoves() {
    yield* takeEvery(stateGo, ({ payload }) => void moves.push(payload));
  }
  const link = open('/home/vn/join/linh', query);
  const page = <LoginReferralJoin match={{ params: { referral_code: 'linh' } }} />;
  const { store } = renderApp(page, link, sessionFeature, loginFeature, { routines: { watchMoves } });
  await waitFor(() => expect(moves).toMatchObject([{ type: 'root.login' }]));
  act(() => void store.dispatch(goToAfterLoginState()));
  await waitFor(() => expect(moves[1]).toMatchObject(goal));
});

test('on a phone, whose invitation lies below the login, a newcomer gets past both with the mailed link', async () => {
  const { moves, store } = openPage(invitation, { referral_code: 'linh' });
  await waitFor(() => expect(moves).toMatchObject([{ type: 'root.login' }]));
  server.answers('/api/v1/users/login', { status: 'username_required', login_token: 'T1' }, { method: 'POST' });
  act(() => void store.dispatch(loginToken({ login_token: 'T1' })));
  await waitFor(() => expect(moves).toHaveLength(2));
  await act(() => new Promise(resolve => setTimeout(resolve, 50)));
  expect(moves.slice(1)).toMatchObject([{ type: 'root.login_username' }]);
});

test('an invitation of nobody says so at the login; who has an account reads whom invitations are for', async () => {
  const unknown = "This referral link doesn't work.";
  server.refuses('/api/v1/referral_trackings/ip', unknown, { method: 'POST', status: 404 });
  const stranger = openPage(invitation, { referral_code: 'nobody' });
  await waitFor(() => expect(stranger.moves).toMatchObject([{ payload: { reason: 'login_invitation_unknown' } }]));
  expect(stranger.notices).toEqual([]);

  const linh = openPage(invitation, { referral_code: 'chidi' }, {});
  expect(linh.notices).toEqual([expect.stringMatching(/^You already have an account/)]);
});

const callback = '/login/oauth/google-callback';

test('Google sends the user of the desktop app through the browser back into the app, which signs in', async () => {
  host.DESKTOP_WEB = true;
  const browser = renderApp(<GoogleOauthCallbackView />, open(`${callback}#id_token=G1`), sessionFeature, loginFeature);
  expect(load).toHaveBeenCalledWith(`vantorix:/${callback}#id_token=G1`);
  browser.unmount();

  host.DESKTOP_APP = true;
  renderApp(<GoogleOauthCallbackView />, open(`${callback}#id_token=G1`), sessionFeature, loginFeature);
  await waitFor(() => expect(sent()).toContainEqual({ google_token: 'G1' }));
});
