/*
 * Renders the linked accounts pages with their own slices and sagas against a fake server, then
 * checks the screen, the notices and the requests that went out. A test sets the server's answers
 * before it calls open, because the page loads its list as soon as it is shown to a user who may
 * see it. Where the order of events matters, answers are delayed or swapped between two steps.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { rootSlice } from '@/core/env';
import { setEnvConfig } from '@/core/env/globals';
import { locationSlice } from '@/core/location';
import { locationChanged } from '@/core/location/actions';
import type { Location } from '@/core/location/records';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { setToaster } from '@/core/toast';
import * as openURL from '@/platform/openURL';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import type { P2pBankingClient } from '../records';
import LinkedAccounts, { features } from '.';

const PATH = '/api/v1/p2p_banking_clients';
const DAY = 24 * 3600;
/**
 * Whole Unix seconds, as in the records. inDays(7) is fixed when the tests are set up, so later at
 * most 7 * 86400 = 604800 seconds remain, which endsSoon still counts as soon.
 */
const inDays = (days: number) => Math.floor(Date.now() / 1000) + days * DAY;

/**
 * By default the consent holds for 60 more days, so no renewal is offered; a test names only the
 * facts in which its account differs.
 */
const account = (facts: Partial<P2pBankingClient> = {}): P2pBankingClient => ({
  id: 7,
  bank_name: 'Vietcombank',
  bank_account_number: '2345',
  account_holder: 'TRAN THI LINH',
  status: 'verified',
  otp_activated: true,
  consent_expires_at_timestamp: inDays(60),
  ...facts,
});

/** Somebody opens an address of these pages. */
function open(params: object = {}, { query = {}, p2p_banking_enabled = true } = {}) {
  setEnvConfig({ serverEnv: { current_country: 'vn', locale: 'en', js_date_format: 'DD/MM/YYYY' } });
  const app = renderApp(
    <LinkedAccounts match={{ params }} />,
    { slices: [rootSlice, locationSlice] },
    sessionFeature,
    ...(features ?? []),
  );
  // The query travels in the location and not in the match, because the page reads the bank's word
  // from there.
  const place = { type: 'root.p2pBanking', payload: params, query, search: '', pathname: '/p2p-banking' };
  act(() => {
    app.store.dispatch(locationChanged(place as unknown as Location));
    app.store.dispatch(
      setCurrentUser({ id: 3, username: 'linh', p2p_banking_enabled, p2p_banking_names: ['Vietcombank', 'ACB'] }),
    );
  });
  return app;
}
/**
 * Loads of the list are GET requests and may happen at various moments; what remains are the
 * requests that change something.
 */
const commands = () => server.requests.filter(({ method }) => method !== 'GET');

// Each row gives a name, the facts that differ, the text of the status and whether renewal is
// offered. The renewed account has the same 7 days left as the one before it, yet offers nothing,
// since its status is "verifying". Without otp_activated only a verified account counts as ended;
// a pending or refused one was not linked yet.
test.each<[string, Partial<P2pBankingClient>, string, boolean]>([
  ['is linked', {}, 'Linked', false],
  ['ends in a week', { consent_expires_at_timestamp: inDays(7) }, 'Linked', true],
  ['was just renewed', { status: 'verifying', consent_expires_at_timestamp: inDays(7) }, 'Being checked', false],
  ['has ended', { otp_activated: false }, 'Consent ended', true],
  [
    'was left at the bank without a word',
    { status: 'pending', otp_activated: false },
    'Waiting for your consent',
    false,
  ],
  ['was refused', { status: 'verify_failed', otp_activated: false }, 'Not linked', false],
])('an account that %s says so, and can be renewed when that helps', async (_, facts, status, canBeRenewed) => {
  server.answers(PATH, [account(facts)]);
  open();
  expect(await screen.findByText('****2345')).toBeOnTheScreen();
  expect(screen.getByTestId('status')).toHaveTextContent(status);
  // queryAllByRole gives an empty list where getByRole would throw, so one line covers both
  // outcomes.
  expect(screen.queryAllByRole('button', { name: 'Renew consent' })).toHaveLength(canBeRenewed ? 1 : 0);
});

test('who links a bank reads what it will tell us, and goes to its own page', async () => {
  const left = jest.spyOn(openURL, 'openURL').mockResolvedValue(true);
  server.answers(PATH, [account()]);
  server.answers(PATH, { ...account({ status: 'pending' }), consent_url: 'https://bank.test/ask' }, { method: 'POST' });
  open({ action: 'create' });
  expect(await screen.findByText("We can't send money, change anything or see your balance.")).toBeOnTheScreen();
  expect(screen.queryByText('Vietcombank')).toBeNull(); // it is linked already
  fireEvent.press(screen.getByText('ACB'));
  const go = screen.getByRole('button', { name: 'Continue at ACB' });
  // The second press comes while the first request is still running and must not link the bank
  // twice. The list of commands below has to match in length too, so a second POST would fail the
  // test.
  fireEvent.press(go);
  fireEvent.press(go);
  await waitFor(() => expect(left).toHaveBeenCalledWith('https://bank.test/ask', '_self'));
  // The return address has to end with the bare path, without an account or a query.
  expect(commands()).toMatchObject([
    { method: 'POST', body: { bank_name: 'ACB', return_url: expect.stringMatching(/^https?:.*\/p2p-banking$/) } },
  ]);
  left.mockRestore();
});

test('who has opened another page meanwhile is not taken off it', async () => {
  const left = jest.spyOn(openURL, 'openURL').mockResolvedValue(true);
  const waiting = account({ status: 'pending', otp_activated: false });
  const asked = { ...waiting, consent_url: 'https://bank.test/ask' };
  server.answers(PATH, [waiting]);
  // The delay keeps the request open long enough for the location to change before the bank's
  // address arrives.
  server.answers(`${PATH}/7/reverify`, asked, { method: 'PUT', delay: 20 });
  const { store } = open({ id: '7' });
  const go = await screen.findByRole('button', { name: 'Continue at Vietcombank' });
  fireEvent.press(go);
  const wallets = { type: 'root.dashboard.wallets', payload: {}, query: {}, search: '', pathname: '/wallets' };
  act(() => void store.dispatch(locationChanged(wallets as unknown as Location)));
  // The button is enabled again only after leftForBank, which the saga puts after the point where
  // it would have opened the bank. Checking earlier would prove nothing.
  await waitFor(() => expect(go).toBeEnabled());
  expect(left).not.toHaveBeenCalled();
  left.mockRestore();
});

test('whoever comes back from the bank brings its word once; an address without one links nothing', async () => {
  server.answers(PATH, []);
  server.answers(`${PATH}/7/consent`, account({ status: 'verifying', otp_activated: false }), { method: 'PUT' });
  open({}, { query: { p2p_banking_client: '7', state: 'WORD' } });
  await waitFor(() => expect(commands()).toMatchObject([{ path: `${PATH}/7/consent`, body: { state: 'WORD' } }]));
  // Forgets the PUT of the first visit, so that the second one is judged by its own requests.
  server.requests = [];
  open({}, { query: { p2p_banking_client: '7' } });
  // Waits until the page has asked for something; before that, an empty list of commands would be
  // no evidence.
  await waitFor(() => expect(server.requests.length).toBeGreaterThan(0));
  expect(commands()).toEqual([]);
});

test('a consent is withdrawn with one press, and the account stays when the servers refuse', async () => {
  const heard: unknown[] = [];
  setToaster({ show: (text, { type }) => void heard.push(`${type}: ${text}`), hide() {} });
  server.answers(PATH, [account()]);
  server.refuses(`${PATH}/7/remove`, 'Try again in a minute.', { method: 'POST' });
  open({ id: '7' });
  fireEvent.press(await screen.findByRole('button', { name: 'Withdraw consent' }));
  await waitFor(() => expect(heard).toEqual(['danger: Try again in a minute.']));
  // The account leaves the store only on success, so a refusal leaves its details on the screen.
  expect(screen.getByText('TRAN THI LINH')).toBeOnTheScreen();

  server.answers(`${PATH}/7/remove`, true, { method: 'POST' });
  fireEvent.press(screen.getByRole('button', { name: 'Withdraw consent' }));
  // The earlier refusal is still in the list, hence toContain and not toEqual.
  await waitFor(() => expect(heard).toContain('success: Done. Your bank no longer tells us of payments.'));
  expect(screen.queryByText('TRAN THI LINH')).toBeNull();
});

test('who gives up linking an account is not told that its bank told us of payments so far', async () => {
  const heard: unknown[] = [];
  setToaster({ show: text => void heard.push(text), hide() {} });
  // With otp_activated false, the saga removes the account but skips the notice about payments.
  server.answers(PATH, [account({ status: 'pending', otp_activated: false })]);
  server.answers(`${PATH}/7/remove`, true, { method: 'POST' });
  open({ id: '7' });
  fireEvent.press(await screen.findByRole('button', { name: 'Remove this account' }));
  expect(await screen.findByText(/^We can't find this bank account/)).toBeOnTheScreen(); // the page leads on to the list
  expect(heard).toEqual([]);
});

test('an account that was removed in another window leaves the list once somebody uses it', async () => {
  server.answers(PATH, [account({ otp_activated: false })]);
  // The status 404 is what makes the saga load the list again after the message.
  server.refuses(`${PATH}/7/reverify`, 'This bank account is no longer linked.', { method: 'PUT', status: 404 });
  open();
  const renew = await screen.findByRole('button', { name: 'Renew consent' });
  // Swapped after the first load and before the press, so that only a second load can empty the
  // list.
  server.answers(PATH, []);
  fireEvent.press(renew);
  expect(await screen.findByText("You haven't linked a bank account yet.")).toBeOnTheScreen();
});

test('for whom it is not open, nothing is asked for', async () => {
  open({}, { p2p_banking_enabled: false });
  expect(await screen.findByTestId('p2p-banking-no-invitation')).toBeOnTheScreen();
  // Not even the list is loaded, so this looks at all requests and not just at the commands.
  expect(server.requests).toEqual([]);
});
