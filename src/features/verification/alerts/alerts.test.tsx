/*
 * Checks the account alerts at two levels. The table calls alertsFor with a user record and
 * compares the names and their order. The other tests mostly render the alerts with a store, set
 * page and user by dispatching actions, and read what appears on screen, with a test server giving
 * the answers.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { flashMessagesSlice } from '@/core/flash';
import { locationChanged } from '@/core/location/actions';
import { locationSlice } from '@/core/location/slice';
import { setCurrentUser } from '@/core/session/actions';
import type { CurrentUserRecord } from '@/core/session/records';
import { currentUserSlice } from '@/core/session/slice';
import type { Action } from '@/core/store';
import { closeAccountFeature } from '@/features/account/settings/close-account/feature';
import { loadWords } from '@/i18n';
import { buildLocation } from '@/navigation';
import { FlashMessageView } from '@/navigation/flash';
import * as target from '@/platform/target';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { accessDevicesLoaded } from '../access-devices/actions';
import { accessDevicesFeature } from '../access-devices/feature';
import { AccountAlerts } from '.';
import './AlertList';
import { alertsFor } from './alertsFor';
import { messageIndex } from './messageIndex';

const UNSUSPEND = '/api/v1/users/unsuspend';
const now = Date.parse('2027-01-31T10:00:00Z');
beforeEach(() => loadWords('verification', 'account'));

/**
 * Somebody with nothing to settle, so a case names only the facts that differ. These are spread
 * last and can overwrite a default even with undefined, as the row about a record read from the
 * device does.
 */
const user = (facts: Partial<CurrentUserRecord> = {}): CurrentUserRecord => ({
  id: 4,
  username: 'nam',
  phone_number_verified: true,
  doc_status: 'verified',
  level: 2,
  authenticator_enabled: true,
  ...facts,
});
const gift = { receiver_phone_number: '+84 9', coin_amount: '5', coin_currency: 'usdt', sender_username: 'linh' };

// Each row holds a title, the differing facts and the expected names in order. Events add up, as
// in closing, accessLimited and authenticatorRemoval, while advice comes one piece at a time: a
// VPN that isn't allowed hides the missing authenticator.
test.each<[string, Partial<CurrentUserRecord>, string[]]>([
  ['all is well', {}, []],
  [
    'a record that was read from the device',
    { phone_number_verified: undefined, doc_status: undefined, level: undefined, authenticator_enabled: undefined },
    [],
  ],
  ['a newcomer', { phone_number_verified: false, phone_warning: true, doc_status: 'empty' }, ['addPhone']],
  ['a newcomer whom nobody warned', { phone_number_verified: false, doc_status: 'empty' }, ['verifyPhone']],
  ['coins wait for a number', { phone_number_verified: false, pending_coin_gift: gift }, ['addPhone']],
  ['a number was verified just now', { phone_warning: true, pending_coin_gift: gift }, []],
  ['refused documents', { doc_status: 'rejected' }, ['verifyDocuments']],
  ['documents under review', { doc_status: 'verifying' }, []],
  ['nobody takes their documents', { basic_doc_status: 'permanently_rejected', doc_status: 'empty' }, []],
  ['no authenticator', { authenticator_enabled: false }, ['authenticator']],
  ['a fingerprint in its place', { authenticator_enabled: false, touch_id_enabled: true }, []],
  ['a VPN that is not allowed', { uses_vpn: true, authenticator_enabled: false }, ['allowVpn']],
  ['a VPN that is allowed', { uses_vpn: true, vpn_access: true }, []],
  [
    'events come before advice',
    {
      status: 'suspended',
      suspended_at: '2027-01-01',
      is_in_blacklist: true,
      doc_status: 'empty',
      action_verifications: [{ action: 'change_email!' }, { action: 'disable_authenticator!' }],
    },
    ['closing', 'accessLimited', 'authenticatorRemoval'],
  ],
  ['a locked account has one way out', { status: 'banned', is_in_blacklist: true, doc_status: 'empty' }, ['locked']],
  ['another pending confirmation', { action_verifications: [{ action: 'change_email!' }] }, []],
  ['coins can be sent again', { coin_transfers_stopped_until: now / 1000 - 1 }, []],
  ['coins cannot be sent yet', { coin_transfers_stopped_until: now / 1000 + 1 }, ['transfersStopped']],
])('%s', (_, facts, alerts) => {
  // Holds the clock still, so that the two rows about sending coins lie exactly one second before
  // and after it. The record counts in seconds, hence their division by 1000.
  jest.spyOn(Date, 'now').mockReturnValue(now);
  expect(alertsFor({ user: user(facts), page: 'root.settings', hasNewDevices: false })).toEqual(alerts);
});

/**
 * Renders the alerts for one user on one page and returns a function for dispatching more actions.
 * The landing page is the default because AccountAlerts stays empty on pages outside its list.
 */
function openPage(facts: Partial<CurrentUserRecord>, type = 'root.landing') {
  const { store } = renderApp(
    <>
      <FlashMessageView />
      <AccountAlerts />
    </>,
    { slices: [locationSlice, currentUserSlice, flashMessagesSlice] },
    accessDevicesFeature,
    closeAccountFeature,
  );
  // The void keeps the result of the dispatch from act, which would otherwise treat a returned
  // promise as something to await.
  const tell = (action: Action) => act(() => void store.dispatch(action));
  tell(locationChanged(buildLocation({ type, payload: {}, meta: { query: {} } })));
  tell(setCurrentUser(user(facts)));
  return tell;
}

test('whoever is leaving reads until when, and can stay', async () => {
  jest.replaceProperty(target, 'isNativeApp', false);
  openPage({ status: 'suspended', suspended_at: '2027-01-31T10:00:00Z' });
  const alert = within(await screen.findByTestId('alert-account-suspended'));
  // Thirty days after the suspension: February 2027 has 28 days, so counting from 31 January ends
  // on 2 March.
  expect(alert.getByText(/March 2, 2027/)).toBeOnTheScreen();

  // A refusal has to leave the alert in place, with its message shown, so that the same link can
  // be pressed again.
  server.refuses(UNSUSPEND, 'Closed for a minute.', { method: 'POST' });
  fireEvent.press(alert.getByText('Keep my account'));
  expect(await screen.findByText('Closed for a minute.')).toBeOnTheScreen();
  // Now the answer is a user record without the suspension, and with that the alert has to go.
  server.answers(UNSUSPEND, user(), { method: 'POST' });
  fireEvent.press(alert.getByText('Keep my account'));
  await waitFor(() => expect(screen.queryByTestId('alert-account-suspended')).not.toBeOnTheScreen());
});

test('limited access names what is missing, in its order', async () => {
  // The needs come in the reverse of the order expected on screen, which shows that the component
  // sets the order.
  openPage({ access_needs: ['authenticator', 'phone', 'documents'] });
  await screen.findByTestId('access-limited');
  const links = screen.getAllByRole('link');
  const steps = ['Verify your identity', 'Verify phone number', 'Turn on the authenticator app'];
  expect(links).toHaveLength(steps.length);
  for (const [at, step] of steps.entries()) expect(links[at]).toHaveTextContent(step);
});

// Two ways to end up without steps: no needs are named at all, or the only one is documents that
// are already waiting for review.
test.each([
  ['that nothing lifts', { is_in_blacklist: true }],
  ['that waits for our look at the documents', { access_needs: ['documents' as const], doc_status: 'awaiting_review' }],
])('limited access %s says so alone', async (_, facts) => {
  openPage(facts);
  expect(await screen.findByText('Some things are switched off for your account.')).toBeOnTheScreen();
  expect(screen.queryByRole('link')).toBeNull();
});

test('a device that was dismissed stays away, under any form of its number', async () => {
  const tell = openPage({});
  tell(accessDevicesLoaded([{ id: 42, displayed_name: 'Chrome on Windows' }, { id: 7 }]));
  expect(await screen.findByText(/Chrome on Windows/)).toBeOnTheScreen();
  fireEvent.press(screen.getAllByRole('button', { name: 'Close' })[0]);
  // The same device returns with its id as the text 42 instead of the number. Dismissals are
  // stored and compared as strings, so it stays hidden, and only device 7 is left.
  tell(accessDevicesLoaded([{ id: '42', displayed_name: 'Chrome on Windows' }, { id: 7 }]));
  expect(screen.getAllByTestId('new-access-device')).toHaveLength(1);
  expect(screen.queryByText(/Chrome on Windows/)).toBeNull();
});

test('each user reads the same of four texts', async () => {
  // The wallets page has alerts only in the native app, so this also depends on the tests running
  // as one.
  openPage({ id: 5, doc_status: 'empty' }, 'root.dashboard.wallets');
  expect(
    await screen.findByText('To trade with other people, verify your identity. You need your ID and a few minutes.'),
  ).toBeOnTheScreen();
  // Ids 0, 4 and 8 share text 0 and id 7 gets text 3, as a remainder by four would give. A missing
  // id falls back to 0.
  expect([0, 4, 8, undefined, 7].map(messageIndex)).toEqual([0, 0, 0, 0, 3]);
});
