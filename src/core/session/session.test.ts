/*
 * Runs the session's sagas and slices in a real store against a fake server, and checks who is
 * signed in afterwards, what is left in storage and which page opens. Each test makes its store
 * with start(), sets the server's answers, dispatches an action or plays news from another tab,
 * and waits for the state to follow. Storage outlives a store, so a second start() acts as a
 * restart; the listeners belong to the latest store alone.
 */
import { waitFor } from '@testing-library/react-native';
import { post } from '@/core/http';
import { stateGo } from '@/core/location/actions';
import { notificationsFeature } from '@/core/notifications/feature';
import { selectPendingNotificationCount } from '@/core/notifications/slice';
import { assignStore, createAppStore } from '@/core/store';
import { appAsyncStorage } from '@/platform/storage';
import { server } from '@/testing/server';
import { selectCurrentUser, selectIsLoggedIn, selectIsUserLoading, selectWebsocketToken } from '.';
import {
  assignNewUser,
  authLogin,
  goToAfterLoginState,
  logOut,
  reloadUser,
  setAfterLoginState,
  setCurrentUser,
} from './actions';
import { sessionFeature } from './feature';
import type { CurrentUserRecord } from './records';

// The browser's keychain takes the place of the phone's, and stores made within one test share it,
// as the restart below needs.
jest.mock('@/platform/keychain', () => jest.requireActual('@/platform/keychain.web'));
jest.spyOn(console, 'error').mockImplementation(() => {});
/** Of the store that was made last. */
let mockListeners: ((news: unknown) => void)[] = [];
/**
 * Jest lifts its mock factories above the other code and lets them use outer variables when their
 * names begin with "mock".
 */
const mockHear = (news: unknown) => {
  for (const hear of mockListeners) hear(news);
};
const mockTell = jest.fn();
jest.mock('@/platform/otherTabs', () => ({
  otherTabs: {
    // The wrapper looks mockTell up at the call, not when the factory runs, which may be before
    // mockTell exists.
    tell: (news: unknown) => mockTell(news),
    listen(hear: (news: unknown) => void) {
      mockListeners.push(hear);
      return () => {};
    },
  },
}));

const linh: CurrentUserRecord = { id: 7, username: 'linh', email: 'linh@example.com', socket_token: 'OPENSROOMS' };

async function start() {
  // Otherwise the stores of earlier tests would hear this test's news and act on it too.
  mockListeners = [];
  const went = jest.fn();
  const { appStore, rehydrateStore } = createAppStore({
    features: [sessionFeature, notificationsFeature],
    // A bug that the store reports is thrown instead of passing unnoticed.
    report: bug => {
      throw bug;
    },
    middlewares: [
      () => next => action => {
        // Notes the destination before the action goes on, so moves that sagas ask for are seen as
        // well.
        if ((action as { type: string }).type === stateGo.type) went((action as ReturnType<typeof stateGo>).payload);
        return next(action);
      },
    ],
  });
  assignStore(appStore);
  await rehydrateStore();
  // Works right after reloadUser, which has already set loading to true. On a refusal loading ends
  // after the user is removed, so the state can be checked then.
  const isSettled = () => waitFor(() => expect(selectIsUserLoading(appStore.getState())).toBe(false));
  return { ...appStore, went, isSettled };
}
/**
 * All keys and values in one string, so that a test can search for a word wherever it was stored.
 */
const onDevice = async () => JSON.stringify(await appAsyncStorage.multiGet(await appAsyncStorage.getAllKeys()));

// A user left in storage would be signed in at the next test's start.
beforeEach(async () => {
  for (const key of await appAsyncStorage.getAllKeys()) await appAsyncStorage.removeItem(key);
});

test('after a login the name is there, and what waits for the user is counted at once', async () => {
  // "logged_in" is none of the statuses that ask for another step, so the user in the answer is
  // signed in at once.
  server.answers('/api/v1/users/login', { status: 'logged_in', user: linh }, { method: 'POST' });
  server.answers('/api/v1/notifications/', { notifications: [], meta: { pending_count: 3 } });
  const app = await start();
  app.dispatch(authLogin({ login_token: 'ONCE' }));
  await waitFor(() => expect(selectPendingNotificationCount(app.getState())).toBe(3));
  expect(selectCurrentUser(app.getState())).toEqual(linh);
});

// The columns are the status of the user's record, that of the loyalty profile, and whether the
// user stays. 401 and 404 lie between 400 and 499 and sign out; 500 lies outside, and 429 is
// excepted.
test.each([
  ['a session that ended signs out', 401, 200, false],
  ['a user who is gone is signed out', 404, 200, false],
  ['trouble on the server keeps the user', 500, 200, true],
  ['asking too often keeps the user', 429, 200, true],
  ['a missing loyalty profile keeps the user', 200, 404, true],
])('%s', async (_, me, loyalty, staysSignedIn) => {
  server.answers('/api/v1/users/me', linh, { status: me });
  server.answers('/api/v1/loyalties/profile', {}, { status: loyalty });
  const app = await start();
  // Puts the record straight into the slice, without the steps that assignNewUser sets off, such
  // as telling other tabs.
  app.dispatch(setCurrentUser(linh));
  app.dispatch(reloadUser());
  await app.isSettled();
  expect(selectIsLoggedIn(app.getState())).toBe(staysSignedIn);
});

test('whoever signed in elsewhere finds nothing of the last user', async () => {
  server.answers('/api/v1/notifications/', { notifications: [], meta: { pending_count: 3 } });
  const app = await start();
  app.dispatch(assignNewUser(linh));
  await waitFor(() => expect(selectPendingNotificationCount(app.getState())).toBe(3));

  // The delay leaves the new user's count unanswered when it is checked below, so a 0 there shows
  // that the old 3 was cleared.
  server.answers('/api/v1/notifications/', { notifications: [] }, { delay: 100 });
  server.answers('/api/v1/users/me', { id: 8, username: 'chidi' });
  // The answer has id 8 while the state holds 7, so the old user is forgotten before the new one
  // is signed in.
  app.dispatch(reloadUser());
  await waitFor(() => expect(selectCurrentUser(app.getState())?.username).toBe('chidi'));
  expect(selectPendingNotificationCount(app.getState())).toBe(0);
});

test('tabs of one browser hear whose session it is, and begin anew', async () => {
  const app = await start();
  const name = () => selectCurrentUser(app.getState())?.username;
  server.answers('/api/v1/users/me', linh);
  mockTell.mockClear();
  // Nobody is signed in here, so 7 differs from the own id and the tab asks the server who it is.
  mockHear({ signedIn: 7 });
  await waitFor(() => expect(name()).toBe('linh'));
  expect(mockTell).toHaveBeenLastCalledWith({ signedIn: 7 });

  server.answers('/api/v1/users/me', { id: 8, username: 'chidi' });
  mockHear({ signedIn: 8 });
  await waitFor(() => expect(name()).toBe('chidi'));
  // Without a mode in the payload this is the move for a changed user, not the one that follows a
  // first login.
  await waitFor(() => expect(app.went).toHaveBeenCalledWith({ type: 'root.landing' }));
  expect(mockTell).not.toHaveBeenCalledWith({ left: 7 }); // the session goes on, as somebody else's

  // The own id is 8 by now, so news about 7 changes nothing.
  mockHear({ left: 7 });
  expect(name()).toBe('chidi');
  mockHear({ left: 8 });
  await waitFor(() => expect(name()).toBeUndefined());
});

test('a command says whose it is; refused because somebody else has signed in, the app becomes theirs', async () => {
  const app = await start();
  app.dispatch(setCurrentUser(linh));
  const fetched = jest.spyOn(globalThis, 'fetch');
  server.answers('/api/v1/users/me', { id: 8, username: 'chidi' });
  server.refuses('/api/v1/trades/', 'You are chidi now.', { method: 'POST', status: 409, error_code: 'other_user' });
  await expect(post('/api/v1/trades/', {})).rejects.toThrow('You are chidi now.');
  // The first call is the command itself; the request for the new user's record comes after its
  // refusal.
  expect(fetched.mock.calls[0]?.[1]?.headers).toMatchObject({ 'X-User-Id': '7' });
  await waitFor(() => expect(selectCurrentUser(app.getState())?.username).toBe('chidi'));
  fetched.mockRestore();
});

test('an answer that comes after the logout signs nobody in again', async () => {
  server.answers('/api/v1/users/me', linh);
  const app = await start();
  app.dispatch(setCurrentUser(linh));
  // Both are dispatched in one go, so the request is still open when the logout wins the race in
  // askForUser.
  app.dispatch(reloadUser());
  app.dispatch(logOut());
  // Nothing marks an answer that is ignored, so the test gives it time to arrive.
  await new Promise(resolve => setTimeout(resolve, 50));
  expect(selectIsLoggedIn(app.getState())).toBe(false);
});

test('a restart knows the user, and the key to the private channels lies in no plain text', async () => {
  const before = await start();
  before.dispatch(setCurrentUser(linh));
  // Writes are throttled; flushing puts the state into storage before the check.
  await before.flush();
  expect(await onDevice()).not.toContain('OPENSROOMS');

  const after = await start();
  expect(selectCurrentUser(after.getState())?.username).toBe('linh');
  expect(selectWebsocketToken(after.getState())).toBe('OPENSROOMS');

  after.dispatch(logOut());
  await waitFor(async () => expect(await onDevice()).not.toContain('linh'));
  // The keychain is emptied after the rest.
  await waitFor(async () => expect(selectWebsocketToken((await start()).getState())).toBeUndefined());
});

test('a page on which a session ended is kept for its own user alone', async () => {
  const app = await start();
  const arrive = async (user: CurrentUserRecord) => {
    app.went.mockClear();
    app.dispatch(setAfterLoginState({ type: 'root.trade', payload: { ref: 'T1' }, leftBy: linh.id }));
    await waitFor(async () => expect(await onDevice()).toContain('T1'));
    await new Promise(resolve => setTimeout(resolve, 10));
    app.dispatch(setCurrentUser(user));
    app.dispatch(goToAfterLoginState());
    await waitFor(() => expect(app.went).toHaveBeenCalled());
    return app.went.mock.calls[0][0].type;
  };
  // The page was left by 7, so 8 lands on the start page, while 7 gets the trade back.
  expect(await arrive({ id: 8, username: 'chidi' })).toBe('root.landing');
  expect(await arrive(linh)).toBe('root.trade');
});

test('the page that asked for the login opens after it, once and for half an hour', async () => {
  const app = await start();
  const landing = { type: 'root.landing', payload: { mode: 'home' } };
  const now = jest.spyOn(Date, 'now');
  const ask = async (afterMinutes: number) => {
    // The page is kept at minute 0, and the clock then jumps: 29 minutes are 1,740,000 ms, within
    // the half hour of 1,800,000, and 31 are 1,860,000, beyond it.
    now.mockReturnValue(0);
    app.dispatch(setAfterLoginState({ type: 'root.trade', payload: { ref: 'T1' }, query: { tab: 'chat' } }));
    await waitFor(async () => expect(await onDevice()).toContain('T1'));
    await new Promise(resolve => setTimeout(resolve, 10));
    now.mockReturnValue(afterMinutes * 60_000);
    return arrive();
  };
  const arrive = async () => {
    app.went.mockClear();
    app.dispatch(goToAfterLoginState());
    await waitFor(() => expect(app.went).toHaveBeenCalled());
    return app.went.mock.calls[0][0];
  };
  expect(await ask(29)).toMatchObject({ type: 'root.trade', payload: { ref: 'T1' }, query: { tab: 'chat' } });
  // No new page was set since the last arrival, so the kept one is used up.
  expect(await arrive()).toEqual(landing);
  expect(await ask(31)).toEqual(landing);
  now.mockRestore();
});
