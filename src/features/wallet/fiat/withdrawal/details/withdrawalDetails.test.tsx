/*
 * Drives the withdrawal page by its texts and buttons, against prepared server answers and a store
 * with the session, socket and page features. `open` sets the answers, renders the page and logs
 * the user in; a test then changes an answer, sends a socket message or presses a button, and
 * reads what the page says. Answers for the same path are replaced as a test goes on, so the
 * moment at which one is set decides which load gets it. Navigation ends up in `moves`, which is
 * emptied before each test.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { takeEvery } from 'typed-redux-saga';
import type { Amount } from '@/core/amounts';
import { hearServerTime } from '@/core/clock';
import { locationSlice } from '@/core/location';
import { stateGo } from '@/core/location/actions';
import type { RouteAction } from '@/core/location/records';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { messagesMissed, socketMessageReceived } from '@/core/socket';
import { socketFeature } from '@/core/socket/feature';
import { dispatchAction, reinitializeReducers } from '@/core/store';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { openWalletMarket } from '@/testing/wallet';
import { fiatWithdrawal, payoutAccount } from '../example';
import type { FiatWithdrawal } from '../records';
import WithdrawalPage, { features } from '.';

const path = '/api/v1/fiat_withdrawals/9';
const moves: RouteAction[] = [];
beforeEach(() => {
  moves.splice(0);
  openWalletMarket({ country_currencies: { vn: 'VND' }, country_fiat_deposits: { vn: {} } });
});
afterEach(() => void dispatchAction(reinitializeReducers()));

/** Linh opens the page of the withdrawal 9. */
function open(shown?: Partial<FiatWithdrawal>) {
  // An empty object counts as well: `open({})` answers with the example as it is, 2,000,000 VND in
  // `processing`.
  if (shown) server.answers(path, fiatWithdrawal(shown));
  server.answers('/api/v1/estimated_withdrawal_durations/fiat', { durations: { Vietcombank: '1 to 5 minutes' } });
  server.answers('/api/v2/country_banks', ['Vietcombank']);
  server.answers('/api/v1/fiat_withdrawals/best_bank_names', []);
  const page = (id: string) => <WithdrawalPage match={{ params: { id } }} />;
  const { store, ...app } = renderApp(page('9'), sessionFeature, socketFeature, ...(features ?? []), {
    slices: [locationSlice],
    routines: {
      *noteMoves() {
        yield* takeEvery(stateGo, ({ payload }) => void moves.push(payload));
      },
    },
  });
  // The id 3 is also the `user_id` of the example withdrawal.
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh' })));
  /** The servers tell of every withdrawal of the user. */
  const arrives = (facts: Partial<FiatWithdrawal>) => {
    const channel = 'undefined:fiat_withdrawal';
    // The facts are laid over the example, not over the message before. A field that an earlier
    // message had changed is back at the example's value unless it is named again.
    const data = { channel, event: 'updated', fiat_withdrawal: fiatWithdrawal(facts) };
    act(() => void store.dispatch(socketMessageReceived({ eventFullName: `socket:${channel}:updated`, data })));
  };
  return { store, arrives, page, ...app };
}
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));

test('a withdrawal moves on by itself; news of others change nothing, and a cut line is made up for', async () => {
  const { store, arrives } = open({});
  // The minutes are those given for Vietcombank, the bank in the example's account.
  expect(await screen.findByText(/preparing the transfer.* 1 to 5 minutes\.$/)).toBeOnTheScreen();
  // This one has another id than the open page, so the status of 9 has to stay as it was.
  arrives({ id: 10, status: 'cancelled' });
  expect(screen.getByText('In progress')).toBeOnTheScreen();
  arrives({ status: 'pending', cancellable: false });
  expect(await screen.findByText(/on its way to your bank/)).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Cancel withdrawal' })).toBeNull();

  // No message tells of this change. It is found because `messagesMissed` makes the hook load the
  // path again.
  server.answers(path, fiatWithdrawal({ status: 'delivered', cancellable: false }));
  act(() => void store.dispatch(messagesMissed()));
  expect(await screen.findByText('Delivered')).toBeOnTheScreen();
});

test.each(['processing', 'awaiting'] as const)(
  'one that is %s for days says whom to ask, and no usual minutes',
  async status => {
    const now = Date.now();
    // The withdrawal is made at this device's present, and the server's clock is put six days
    // ahead of it. By the server it is six days old, by the device it is new, so a page that went
    // by the device would still promise the usual minutes.
    hearServerTime(new Date(now + 6 * 24 * 3600_000).toUTCString()); // this device is days behind
    // The record counts in whole seconds, the device in milliseconds.
    open({ status, created_at_timestamp: Math.floor(now / 1000) });
    expect(await screen.findByText(/longer than usual\. Contact support/)).toBeOnTheScreen();
    expect(screen.queryByText(/1 to 5 minutes/)).toBeNull();
    // Puts the heard time back to the present, so that the six days aren't carried into the next
    // test.
    hearServerTime(new Date().toUTCString());
  },
);

test('the page of another withdrawal never shows, or cancels, the one before', async () => {
  const { store, rerender, page } = open({});
  await screen.findByRole('button', { name: 'Cancel withdrawal' });
  // The load of 10 fails, so the slice still holds 9. What keeps the amount and the button of 9
  // off this page is the comparison of ids in `useFiatWithdrawal`.
  server.refuses('/api/v1/fiat_withdrawals/10', 'Too busy', { status: 503 });
  rerender(<Provider store={store}>{page('10')}</Provider>);
  expect(screen.queryByText(/2,000,000/)).toBeNull();
  expect(await screen.findByText('Too busy')).toBeOnTheScreen();
  // The error is awaited first: the load is over by then, and a button that belonged to 9 would
  // have had its chance to show.
  expect(screen.queryByRole('button', { name: 'Cancel withdrawal' })).toBeNull();
});

test('after a cancel, the page shows how the withdrawal stands', async () => {
  open({});
  server.answers(`${path}/cancel`, {}, { method: 'POST' });
  await screen.findByRole('button', { name: 'Cancel withdrawal' });
  // Set once the button is there and before it is pressed: the first load needs the cancellable
  // withdrawal, and the one after the cancel needs this.
  server.answers(path, fiatWithdrawal({ status: 'cancelled', cancellable: false }));
  await press('Cancel withdrawal');
  // The first press only opens the dialog; nothing is posted until that is confirmed.
  expect(server.requests.filter(({ method }) => method === 'POST')).toEqual([]);
  fireEvent.press(screen.getByTestId('dialog-confirm'));
  expect(await screen.findByText(/The money is back in your wallet/)).toBeOnTheScreen();
  // The currency is sent in lower case, though the record has `VND`.
  expect(server.requests.filter(({ method }) => method === 'POST')).toMatchObject([{ body: { currency: 'vnd' } }]);
});

// With a fee of 10, a pending withdrawal brings 1000 - 10 = 990 to the bank. The other two end as
// `stopped`, for which `feeOf` gives no fee, so the full 1,000 is named.
test.each<[FiatWithdrawal['status'], RegExp, boolean]>([
  ['pending', /990\.00 INR/, true],
  ['cancelled', /1,000\.00 INR/, false],
  ['error', /1,000\.00 INR/, false],
])('of 1,000 INR that are %s, the page names %s', async (status, amount, isCharged) => {
  open({ status, currency: 'INR', fiat_amount: '1000', fee: '10', cancellable: false });
  expect(await screen.findByTestId('withdrawal-now')).toHaveTextContent(amount);
  // A plain string has to match a whole text, so `990.00 INR` or `1,000.00 INR` isn't taken for
  // the fee.
  expect(screen.queryByText('10.00 INR') !== null).toBe(isCharged); // all of it went back
});

test('who is paid by another user is led to the trade in which they release', async () => {
  // A trade together with a status that is under way makes `isPaidInTrade` true, and that is what
  // brings the `openTrade` step.
  open({ status: 'awaiting', trade_ref: 'T8K2Q9', cancellable: false });
  await press('Open the trade');
  expect(screen.queryByText(/^Waiting to be/)).toBeNull(); // it may have been sent
  expect(moves).toEqual([{ type: 'root.trade', payload: { ref: 'T8K2Q9' } }]);
});

test('a large amount shows each of its parts, and what came back when one of them fails', async () => {
  const part = { amount: '10000000', status: 'processing' } as const;
  // One delivered part is enough for `isPartThere`. From here on the texts come from `nextOfRest`,
  // not from the plain rule of the status.
  const first = { id: 1, ...part, status: 'delivered' } as const;
  const { arrives } = open({ status: 'pending', sub_payments: [first, { id: 2, ...part }] });
  expect(await screen.findByTestId('sub-payment-status-1')).toHaveTextContent('Delivered');
  expect(screen.getByTestId('sub-payment-status-2')).toHaveTextContent('In progress');
  expect(screen.getByText(/^Part of the money was sent.* The rest is on its way/)).toBeOnTheScreen();
  arrives({ status: 'error', sub_payments: [first, { id: 2, ...part, status: 'error' }] });
  expect(
    await screen.findByText(/^Part of the money was sent.* The rest is back.* send only the rest again/),
  ).toBeOnTheScreen();
  // `getStatusTitle` has this title for `error` and `cancelled` only, and only when a part was
  // delivered; without one, the title would be that of the status itself.
  expect(within(screen.getByTestId('withdrawal-facts')).getByText('Partly done')).toBeOnTheScreen();
  // The account was changed: what was sent is not in the wallet.
  arrives({ status: 'processing', sub_payments: [first, { id: 2, ...part }] });
  expect(await screen.findByText(/^Part of the money was sent.* preparing the transfer of the rest/)).toBeOnTheScreen();
});

test('an account with a wrong number is put right: it is saved first, then the money goes there', async () => {
  open({ status: 'error', cancellable: false });
  await press('Change account');
  fireEvent.changeText(await screen.findByTestId('bank_account_number'), '0071009999999');
  // The whole account is sent, not just the field that was typed: the other three keep their
  // values.
  const details = { ...payoutAccount().details, bank_account_number: '0071009999999' };
  server.answers('/api/v1/fiat_withdrawal_details', payoutAccount({ id: 4, details }), { method: 'POST' });
  server.answers(`${path}/update_withdrawal_details`, details, { method: 'POST' });
  // Takes the place of the `error` answer after the page has loaded that one, so the load that
  // follows the save finds the withdrawal moving again.
  server.answers(path, fiatWithdrawal({ status: 'pending', cancellable: false, withdrawal_details: details }));
  await press('Save');
  await waitFor(() => expect(screen.queryByTestId('bank_account_number')).not.toBeOnTheScreen(), { timeout: 15_000 });
  // Also where the line that tells of it is dead.
  expect(await screen.findByText(/on its way to your bank/)).toBeOnTheScreen();
  // An array is matched by length and order too: exactly two posts, the account before the
  // withdrawal.
  expect(server.requests.filter(({ method }) => method === 'POST')).toMatchObject([
    { path: '/api/v1/fiat_withdrawal_details', body: { currency: 'vnd', fiat_withdrawal_details: details } },
    { path: `${path}/update_withdrawal_details`, body: { currency: 'vnd', withdrawal_details: details } },
  ]);
  // The saved account is `active` and needs no confirming, so the user stays on the page.
  expect(moves).toEqual([]);
});

// In the second row 2,000,000 less the delivered 700,000 leaves 1,300,000; the failed part isn't
// taken off. With no parts, `restOf` hands back `fiat_amount` untouched, which is why the first
// row expects the example's own string and the second a number.
test.each<[string, Partial<FiatWithdrawal>, Amount]>([
  ['the amount', {}, fiatWithdrawal().fiat_amount],
  [
    'only the rest',
    {
      sub_payments: [
        { id: 1, amount: '700000', status: 'delivered' },
        { id: 2, amount: '1300000', status: 'error' },
      ],
    },
    1300000,
  ],
])('an account that has to be confirmed takes %s along, to be withdrawn anew', async (_, facts, fiatAmount) => {
  open({ status: 'error', cancellable: false, ...facts });
  await press('Change account');
  fireEvent.changeText(await screen.findByTestId('bank_account_number'), '0071009999999');
  // Three ids are in play: 9 is the withdrawal, 4 the new account, and 77 the confirmation, which
  // is the one that the move has to carry.
  const added = payoutAccount({ id: 4, status: 'unconfirmed', action_confirmation_id: 77 });
  server.answers('/api/v1/fiat_withdrawal_details', added, { method: 'POST' });
  await press('Save');
  const payload = { id: 77, fiatAmount, withdrawalType: 'bank_transfer' };
  await waitFor(() => expect(moves).toEqual([{ type: 'root.actionConfirmationConfirm', payload }]));
});
