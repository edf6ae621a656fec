/*
 * Runs the confirmation page and the cancel page against a fake server and checks what was sent,
 * what is shown and where the user is led. The helper open renders the page and logs a user in,
 * enter types a code and presses Confirm, and sent lists the POST requests. Answers are set before
 * the step that asks for them, and a later one for the same path and method takes the place of the
 * earlier.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { takeEvery } from 'typed-redux-saga';
import { saveTouchIdKey } from '@/core/biometrics';
import { biometricsFeature } from '@/core/biometrics/feature';
import { flashMessagesSlice, selectFlashMessages } from '@/core/flash';
import { takeCachedFlashMessages } from '@/core/flash/cache';
import { locationChanged, stateGo } from '@/core/location/actions';
import type { Location } from '@/core/location/records';
import { locationSlice } from '@/core/location/slice';
import { setCurrentUser } from '@/core/session/actions';
import { currentUserSlice } from '@/core/session/slice';
import { withdrawalCreateFeature } from '@/features/wallet/coin/withdrawal/feature';
import { fiatWithdrawalHistoryFeature } from '@/features/wallet/dashboard/histories/fiat-withdrawals/feature';
import * as sensor from '@/platform/biometrics';
import * as openURL from '@/platform/openURL';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import ActionConfirmationPage from '.';
import CancelPage from './cancel';
import { actionConfirmationFeature } from './feature';
import type { ActionConfirmation } from './records';

// Bare mocks, so that a test decides how a prompt ends; left alone, authenticate returns
// undefined.
jest.mock('@/platform/biometrics', () => ({ isBiometrySupported: jest.fn(), authenticate: jest.fn() }));
// The web variants run for real, so that a key saved by a test can be read back.
jest.mock('@/platform/keychain', () => jest.requireActual('@/platform/keychain.web'));
jest.mock('@/platform/guardedSecrets', () => jest.requireActual('@/platform/guardedSecrets.web'));

const path = '/api/v1/action_confirmations/7';
const waiting: ActionConfirmation = {
  id: 7,
  status: 'pending',
  actionable_type: 'PeerCertificate',
  actionable: { username: 'chidi' },
};
const removal = '/api/v1/action_verifications/4/cancel';
/**
 * The same confirmation after a right code.
 */
const confirmed = { ...waiting, status: 'confirmed' };
/**
 * Where a confirmed PeerCertificate for chidi must lead.
 */
const toChidi = { type: 'root.profile', payload: { username: 'chidi', redirect: true } };

/** The page of confirmation 7. `moves` tells where its user was sent. */
function open(user: object, from: object = {}) {
  // Filled by the routine below and returned to the test, which can look at it at any later
  // moment.
  const moves: unknown[] = [];
  // A small navigation of its own: a stateGo is noted but not carried out, so the page stays
  // rendered after its user was led on.
  const navigation = {
    slices: [locationSlice, currentUserSlice, flashMessagesSlice],
    *watchMoves() {
      yield* takeEvery(stateGo, ({ payload }) => void moves.push(payload));
    },
  };
  // What a test gives as from joins the id in the payload, such as the redirectUrl of an app.
  const location: Location = {
    type: 'root.actionConfirmationConfirm',
    payload: { id: '7', ...from },
    ...{ query: {}, search: '', pathname: '/action/7/confirm' },
  };
  const { store } = renderApp(
    <ActionConfirmationPage match={{ params: { id: '7' } }} location={location} />,
    { slices: navigation.slices, routines: { watchMoves: navigation.watchMoves } },
    actionConfirmationFeature,
    biometricsFeature,
    withdrawalCreateFeature,
    fiatWithdrawalHistoryFeature,
  );
  // Inside act, so that React has taken in the location and the user before the test goes on.
  // Fields given in user override the defaults.
  act(() => {
    store.dispatch(locationChanged(location));
    store.dispatch(setCurrentUser({ id: 3, username: 'thandi', ...user }));
  });
  return { store, moves };
}
/**
 * Waits for the field, as the confirmation has to load first, and then presses whatever was typed,
 * too short or not.
 */
const enter = async (code: string) => {
  fireEvent.changeText(await screen.findByTestId('otp'), code);
  fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));
};
/**
 * Loading a confirmation is no POST, so an empty list means that nothing was submitted.
 */
const sent = () => server.requests.filter(({ method }) => method === 'POST');

test('a wrong code leaves the user where they are, the right one leads to the action', async () => {
  server.answers(path, waiting);
  server.refuses(`${path}/confirm`, 'Wrong code.', { method: 'POST' });
  const { store, moves } = open({ authenticator_enabled: true });
  // Two digits are stopped by the form itself, which is why no request is expected below.
  await enter('12');
  expect(await screen.findByText('Enter all 6 digits.')).toBeOnTheScreen();
  expect(sent()).toEqual([]);

  await enter('111111');
  expect(await screen.findByText('Wrong code.')).toBeOnTheScreen();
  expect(selectFlashMessages(store.getState())).toEqual([]); // it would have to be closed before the next try
  expect(moves).toEqual([]);

  // The shown_once value must not stay in the store: the end of this test searches the whole state
  // for it.
  const news = { ...confirmed, actionable: { ...confirmed.actionable, shown_once: 'KEY234' } };
  // The delay keeps this request open while Confirm is pressed a second time.
  server.answers(`${path}/confirm`, news, { method: 'POST', delay: 20 });
  fireEvent(screen.getByTestId('trust-this-device'), 'valueChange', true);
  // Whoever types on, after the refused digits, has a new code.
  await enter('111111222222');
  // This press comes while the code is being sent and must do nothing: the list below has two
  // bodies, one for the refused code and one for the right one.
  fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));
  await waitFor(() => expect(moves).toEqual([toChidi]));
  expect(sent().map(({ body }) => body)).toEqual([
    expect.objectContaining({ id: 7, token: '111111', trust_this_device: false }),
    expect.objectContaining({ token: '222222', trust_this_device: true, device: expect.anything() }),
  ]);
  // Needs a check of its own, because objectContaining lets extra fields pass: without trust, no
  // device may be sent.
  expect(sent()[0]?.body).not.toHaveProperty('device');
  expect(JSON.stringify(store.getState())).not.toContain('KEY234');
});

test('who wants to enter codes on trusted devices too is not offered to trust one', async () => {
  server.answers(path, waiting);
  open({ authenticator_enabled: true, settings: { trusted_withdrawal_otp_required: true } });
  // Waiting for the field comes first: before the form is there the switch is missing anyway, and
  // the check would prove nothing.
  await screen.findByTestId('otp');
  expect(screen.queryByTestId('trust-this-device')).toBeNull();
});

test('who entered too many wrong codes is not asked for another', async () => {
  server.answers(path, waiting);
  open({});
  await screen.findByTestId('otp');
  // Both answers are changed only once the form is open. The refusal alone would look like a wrong
  // code; the 404 for the confirmation itself is what shows that it is over.
  server.refuses(`${path}/confirm`, 'Too many wrong codes.', { method: 'POST' });
  server.answers(path, { message: 'Not found.' }, { status: 404 });
  await enter('111111');
  expect(await screen.findByText(/^This request isn't open/)).toBeOnTheScreen();
  expect(screen.queryByTestId('otp')).toBeNull();
});

test('a confirmation whose answer got lost is asked after, and never sent again', async () => {
  server.answers(path, waiting);
  const { moves } = open({ authenticator_enabled: true });
  await screen.findByTestId('otp');
  // A 502 doesn't tell whether the code was taken, so the app has to ask for the outcome rather
  // than send the code again.
  server.answers(`${path}/confirm`, 'Bad gateway', { method: 'POST', status: 502 });
  const ask = globalThis.fetch;
  // The path of that question isn't fixed in this test, so fetch is wrapped: when an address with
  // /outcome comes by, the server is given an answer for just that path, and then the request goes
  // on.
  globalThis.fetch = ((address: string, init: RequestInit) => {
    if (String(address).includes('/outcome'))
      server.answers(String(address).replace('https://exchange.test', ''), { answer: confirmed }, { method: 'POST' });
    return ask(address, init);
  }) as typeof fetch;
  await enter('222222');
  await waitFor(() => expect(moves).toEqual([toChidi]));
  // The question is a POST too, so only requests to /confirm are counted.
  expect(sent().filter(one => one.path.endsWith('/confirm'))).toHaveLength(1);
});

test('a lost line is not taken for a request that is over', async () => {
  // No answer at all, unlike a 404, leaves open whether the request still exists, so the page must
  // offer another try.
  server.isAway();
  open({ authenticator_enabled: true });
  expect(await screen.findByText("We couldn't load this. Please try again.")).toBeOnTheScreen();
  // The server can be reached again from here on, and the button repeats the same load.
  server.answers(path, waiting);
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(await screen.findByTestId('otp')).toBeOnTheScreen();
});

test('a fingerprint gives the code; a prompt that was cancelled sends nothing', async () => {
  server.answers(path, waiting);
  server.answers(`${path}/confirm`, confirmed, { method: 'POST' });
  // Saved for user 3, the id that open logs in with, since the code is asked for by the current
  // user's id.
  await saveTouchIdKey(3, 'GEZDGNBVGY3TQOJQGEZDGNBVGY3TQOJQ');
  const { moves } = open({ authenticator_enabled: true, touch_id_enabled: true });
  const confirm = await screen.findByRole('button', { name: 'Confirm' });
  expect(await screen.findByText('Confirm with your fingerprint or face.')).toBeOnTheScreen();

  // Keeps the expected failure of the prompt out of the test's output.
  jest.spyOn(console, 'error').mockImplementation();
  // Only the first prompt fails; the second gets the mock's plain undefined, which counts as
  // recognised.
  jest.mocked(sensor.authenticate).mockRejectedValueOnce(new Error('cancelled'));
  fireEvent.press(confirm);
  await waitFor(() => expect(sensor.authenticate).toHaveBeenCalledTimes(1));
  expect(sent()).toEqual([]);

  // The button is busy until the failed prompt has been dealt with, so the second press has to
  // wait for it.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Confirm' })).toBeEnabled());
  fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));
  await waitFor(() => expect(moves).toEqual([toChidi]));
  // The code is worked out during the test, so only its form of six digits is checked.
  expect(sent()[0]?.body).toMatchObject({ token: expect.stringMatching(/^\d{6}$/) });
});

test('who comes back to a confirmed action is led on; an app gets its user back only when they said yes', async () => {
  // Mocked, so that no app is really opened.
  const back = jest.spyOn(openURL, 'returnToApp').mockResolvedValue(true);
  // Confirmed already when it loads, so the page must lead on without asking for a code.
  server.answers(path, { ...confirmed, actionable_type: 'AuthorizedApp' });
  const { moves } = open({}, { redirectUrl: 'shop://done' });
  await waitFor(() => expect(back).toHaveBeenCalledWith('shop://done'));
  // Nothing is left to do on this page, should they return.
  expect(moves).toMatchObject([{ type: expect.stringMatching(/landing|app_authorizations/) }]);
});

// Each row has the type of the action and the part of the path under which it is cancelled.
test.each([
  ['CoinWithdrawal', 'coin_withdrawals'],
  ['CoinGift', 'coin_gifts'],
])('a %s can be taken back here; its user goes to the %s of that coin', async (actionable_type, list) => {
  const actionable = { id: 31, coin_currency: 'usdt' };
  server.answers(path, { ...waiting, actionable_type, actionable });
  server.answers(`/api/v1/${list}/31/cancel`, {}, { method: 'POST' });
  const { moves } = open({});
  fireEvent.press(await screen.findByRole('button', { name: "Don't send it" }));
  // Both kinds end at the withdrawal history, gifts too, with the currency taken from
  // coin_currency.
  const toWithdrawals = { currency: 'usdt', action: 'history', historyType: 'withdrawal', redirect: true };
  await waitFor(() => expect(moves).toMatchObject([{ type: 'root.dashboard.wallets', payload: toWithdrawals }]));
  // The cancel is the only POST: taking an action back needs no code.
  expect(sent().map(one => one.path)).toEqual([`/api/v1/${list}/31/cancel`]);
});

test('so can one of money; once the servers have done it, its user goes to a new one, else to the withdrawal', async () => {
  // In capitals here, but expected in lower case in the request and in the address: VND becomes
  // vnd.
  const actionable = { id: 31, currency: 'VND' };
  const cancelPath = '/api/v1/fiat_withdrawals/31/cancel';
  server.answers(path, { ...waiting, actionable_type: 'FiatWithdrawal', actionable });
  // The delay leaves time to see the page during the cancel, with Confirm disabled and nobody led
  // away yet.
  server.answers(cancelPath, { id: 31, currency: 'VND' }, { method: 'POST', delay: 100 });
  const { moves } = open({});
  fireEvent.press(await screen.findByRole('button', { name: "Don't send it" }));
  await waitFor(() => expect(sent()).toMatchObject([{ path: cancelPath, body: { currency: 'vnd' } }]));
  expect(screen.getByRole('button', { name: 'Confirm' })).toBeDisabled();
  expect(moves).toEqual([]);
  const toNew = { type: 'root.fiatWithdrawalCreation', payload: { currency: 'vnd', redirect: true } };
  await waitFor(() => expect(moves).toEqual([toNew]));

  // The form is still there, because moves are only noted, so the same button can be tried with a
  // refusal. That adds a second move, to the withdrawal itself.
  server.refuses(cancelPath, 'The money is on its way.', { method: 'POST' });
  fireEvent.press(screen.getByRole('button', { name: "Don't send it" }));
  await waitFor(() => expect(moves[1]).toMatchObject({ type: 'root.fiatWithdrawalDetails', payload: { id: 31 } }));
});

// Each row has the end of the test's title, what the server does, and the words the user must
// find.
test.each([
  ['was cancelled', () => void server.answers(removal, true, { method: 'POST' }), /^We've cancelled this request/],
  [
    'came too late',
    () => void server.refuses(removal, 'Done.', { method: 'POST', status: 404 }),
    /^This request is no/,
  ],
  ['never arrived', () => server.isAway(), /^We couldn't cancel this request/],
])('who never asked for their codes to be turned off can lock their account, also when their no %s', async (...row) => {
  const [, answer, words] = row;
  // Set before rendering, because the cancel page sends its request without a press.
  answer();
  const moves: unknown[] = [];
  const routines = {
    *watchMoves() {
      yield* takeEvery(stateGo, ({ payload }) => void moves.push(payload));
    },
  };
  renderApp(
    <CancelPage match={{ params: { id: '4' } }} location={{} as Location} />,
    { routines },
    actionConfirmationFeature,
  );
  // The same page in each of the three cases; only the message differs.
  await waitFor(() => expect(moves).toEqual([{ type: 'root.settings.deactivate_my_account' }]));
  // No flash slice is passed to this render, so the message is looked for in the cache.
  expect(takeCachedFlashMessages()).toMatchObject([{ text: expect.stringMatching(words) }]);
});
