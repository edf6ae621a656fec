/*
 * Runs the authenticator page against a fake server: the wizard, the forgetting of its key, and
 * the switch that needs a code. The helpers open the page for a user, press buttons, type codes
 * and list what was posted. Several tests search the store for the key, which must be gone once
 * the wizard is over.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { takeEvery } from 'typed-redux-saga';
import { reloadUser, setCurrentUser } from '@/core/session/actions';
import { currentUserSlice } from '@/core/session/slice';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import AuthenticatorPage, { features } from '.';
import { authenticatorAuth } from './slice';

/**
 * Has no authenticator_enabled, so the page starts as off unless a test adds it.
 */
const me = { id: 3, username: 'linh', status: 'active' };

/**
 * Draws the page first and sets the user afterwards, through the same action a test can use later
 * to change the user. A test may add watchUser to answer actions such as reloadUser.
 */
function open(user: object, watchUser?: () => Generator) {
  const session = { slices: [currentUserSlice], routines: { ...(watchUser && { watchUser }) } };
  const { store, unmount } = renderApp(<AuthenticatorPage />, session, ...features);
  act(() => void store.dispatch(setCurrentUser({ ...me, ...user })));
  return { store, unmount };
}
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * Serves the wizard and the switch's dialog alike, since both label the field the same way.
 */
const enter = (code: string) => fireEvent.changeText(screen.getByLabelText('Authenticator code'), code);
const begin = (key: object, options = {}) =>
  server.answers('/api/v1/authenticator', key, { method: 'POST', ...options });
/**
 * GET requests are left out, so positions count posts alone: in the first test 0 asks for the key,
 * 1 is the refused code and 2 the accepted one.
 */
const sent = () => server.requests.filter(({ method }) => method === 'POST').map(({ path, body }) => ({ path, body }));

test('the authenticator is on when the server has seen a right code, and its key is forgotten', async () => {
  const { store, unmount } = open({});
  begin({ otpauth_url: 'otpauth://totp/x?secret=KEY234', secret: 'KEY234' });
  press('Turn on the authenticator app');
  expect(await screen.findByText('Get an authenticator app')).toBeOnTheScreen();
  press('Next');
  expect(screen.getByText('KEY234')).toBeOnTheScreen();
  press('Next');

  server.refuses('/api/v1/authenticator/enable', 'Wrong code.', { method: 'POST' });
  enter('111111');
  press('Turn on');
  expect(screen.getByText('Enter all 6 digits.')).toBeOnTheScreen(); // those of the mail
  // The one post is the request for the key: a form with half of its codes sends nothing.
  expect(sent()).toHaveLength(1);
  fireEvent.changeText(screen.getByLabelText('Code from our email'), '654321');
  press('Turn on');
  await waitFor(() => expect(sent()).toHaveLength(2));
  // The button is disabled while the refused request runs; another press has to wait for its end.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Turn on' })).toBeEnabled());
  expect(screen.getByText('Off')).toBeOnTheScreen();

  server.answers('/api/v1/authenticator/enable', true, { method: 'POST' });
  enter('222222');
  press('Turn on');
  // This test passes no watchUser, so nothing in the test itself turns the user's authenticator
  // on.
  expect(await screen.findByText('On')).toBeOnTheScreen();
  // The mailed code is the one typed before the refusal: the form keeps it, and just the app's
  // code was entered again.
  const body = { authy_code: '222222', mailed_code: '654321' };
  expect(sent()[2]).toMatchObject({ path: '/api/v1/authenticator/enable', body });
  // Searches the whole state as text, so a copy of the key in another slice would be found too.
  expect(JSON.stringify(store.getState())).not.toContain('KEY234');
  unmount();
});

test('a wizard that is left forgets the key', async () => {
  const { store, unmount } = open({});
  begin({ otpauth_url: 'otpauth://totp/x?secret=KEY234', secret: 'KEY234' });
  press('Turn on the authenticator app');
  await screen.findByText('Get an authenticator app');
  // Runs the page's clean-up, which cancels the wizard. The store stays readable afterwards.
  unmount();
  expect(authenticatorAuth.select(store.getState()).authenticatorInfo).toBeNull();
});

test('a wizard whose authenticator was turned on elsewhere forgets the key too', async () => {
  const { store } = open({});
  begin({ otpauth_url: 'otpauth://totp/x?secret=KEY234', secret: 'KEY234' });
  press('Turn on the authenticator app');
  await screen.findByText('Get an authenticator app');
  // The page stays open here, so the key has to go through the effect that watches isOn, not
  // through the clean-up.
  act(() => void store.dispatch(setCurrentUser({ ...me, authenticator_enabled: true })));
  expect(JSON.stringify(store.getState())).not.toContain('KEY234');
});

test('a key that comes once its page was left is not kept', async () => {
  const { store, unmount } = open({});
  // The delay lets the page be left before the key arrives.
  begin({ otpauth_url: 'otpauth://totp/x', secret: 'KEY234' }, { delay: 10 });
  press('Turn on the authenticator app');
  unmount();
  // 50 ms is well past the delay of 10, so the late answer has had its time.
  await new Promise(resolve => setTimeout(resolve, 50));
  // Shows that the key was really asked for; otherwise the next check would pass without proving
  // anything.
  expect(server.requests).toHaveLength(1);
  expect(JSON.stringify(store.getState())).not.toContain('KEY234');
});

test('whose authenticator was turned off elsewhere learns it from a refused code', async () => {
  const { store } = open({ authenticator_enabled: true }, function* () {
    // Answers the reload that follows a refused code with a user whose authenticator is off. The
    // page then swaps its view, and the dialog goes with it.
    yield* takeEvery(reloadUser, () => void store.dispatch(setCurrentUser({ ...me, authenticator_enabled: false })));
  });
  // A pattern, because the test ID gets " checked" at its end while the switch is on.
  fireEvent(screen.getByTestId(/^require-otp-on-trusted-device/), 'valueChange', true);
  server.answers('/api/v1/users/toggle_setting', { wrong_authy: true }, { method: 'POST' });
  enter('111111');
  press('Confirm');
  expect(await screen.findByRole('button', { name: 'Turn on the authenticator app' })).toBeOnTheScreen();
});

test('a switch that needs a code shows what the server has, whatever was pressed', async () => {
  open({ authenticator_enabled: true });
  const toggle = () => screen.getByTestId(/^require-otp-on-trusted-device/);
  const isOn = () => toggle().props.testID.endsWith(' checked');
  const flip = () => fireEvent(toggle(), 'valueChange', !isOn());
  const answer = (body: object) => server.answers('/api/v1/users/toggle_setting', body, { method: 'POST' });

  flip();
  expect(isOn()).toBe(true);
  press('Cancel');
  expect(isOn()).toBe(false);
  expect(sent()).toEqual([]);

  // The first change succeeds; the second must not profit from that.
  flip();
  answer({ success: true });
  enter('111111');
  press('Confirm');
  await waitFor(() => expect(screen.queryByLabelText('Authenticator code')).not.toBeOnTheScreen());
  // The wanted value is dropped by now, so this true comes from the user's record, which the
  // routine changed before it confirmed.
  expect(isOn()).toBe(true);

  // Here confirmed is still true from the first change. The effect in useOtpSwitch runs when it
  // changes, not at each press, so the dialog stays open.
  flip();
  answer({ wrong_authy: true });
  enter('222222');
  press('Confirm');
  expect(await screen.findByText(/^This code isn't right/)).toBeOnTheScreen();
  press('Cancel');
  // The switch showed false while asking; cancelling brings back the true that the first change
  // stored.
  expect(isOn()).toBe(true);
  // Two requests for three presses: the cancelled one sent nothing, and each of the others carried
  // the wanted value, not the old one.
  expect(sent().map(({ body }) => (body as { state: boolean }).state)).toEqual([true, false]);
});
