/*
 * Runs both histories with their real slices and routines against a fake server and played socket
 * messages. `open` renders a screen, logs a user in and returns a function that delivers news on a
 * channel. The tests then look at what the user sees: rows and their order, dialogs, buttons and
 * messages. The store is read directly only where the edited withdrawal has to be checked.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { type ReactElement, useState } from 'react';
import { takeEvery } from 'typed-redux-saga';
import { fetchFiatAccountByCurrency } from '@/core/accounts/actions';
import { fileUploadFeature } from '@/core/file-upload';
import { locationSlice } from '@/core/location';
import { useIsLoggedIn } from '@/core/session';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { socketMessageReceived } from '@/core/socket';
import { socketFeature } from '@/core/socket/feature';
import { dispatchAction, type Feature, getState } from '@/core/store';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import * as filePicker from '@/platform/filePicker';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { openWalletMarket } from '@/testing/wallet';
import { fiatDeposit } from '../../fiat/deposit/example';
import type { FiatWithdrawal } from '../../fiat/withdrawal/records';
import { openOwnershipProofDialog } from './fiat-deposits/actions';
import { FiatDepositHistory } from './fiat-deposits/FiatDepositHistory';
import { fiatDepositHistoryFeature } from './fiat-deposits/feature';
import { OwnershipProof } from './fiat-deposits/OwnershipProof';
import { FiatWithdrawalHistory } from './fiat-withdrawals/FiatWithdrawalHistory';
import { fiatWithdrawalHistoryFeature } from './fiat-withdrawals/feature';
import { fiatWithdrawalHistory } from './fiat-withdrawals/slice';

const wallet = { coinCurrency: 'vnd' };
/**
 * Three rows fill a page, which the first test relies on when a fourth deposit arrives.
 */
const page = { current_page: 1, total_pages: 1, per_page: 3 };
/**
 * A withdrawal that can still be cancelled, created just now in seconds. `facts` is spread last,
 * so a test names only what differs.
 */
const withdrawal = (facts: Partial<FiatWithdrawal> = {}): FiatWithdrawal => ({
  id: 9,
  user_id: 3,
  currency: 'VND',
  status: 'processing',
  fiat_amount: '500000',
  withdrawal_type: 'bank_transfer',
  withdrawal_details: { bank_name: 'ACB', bank_account_number: '1903366' },
  created_at_timestamp: Math.floor(Date.now() / 1000),
  cancellable: true,
  ...facts,
});

beforeEach(() => openWalletMarket());

/**
 * The session, socket, upload and location parts are added because the histories use them;
 * `feature` is the one under test.
 */
function open(screenOf: ReactElement, feature: Feature) {
  // The screen waits for the login. Its subscription builds the channel name from the user's id,
  // so it must not mount before there is one.
  const Own = () => useIsLoggedIn() && screenOf;
  const location = { slices: [locationSlice] };
  const { store } = renderApp(<Own />, sessionFeature, socketFeature, fileUploadFeature, location, feature);
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh' })));
  // Plays a message from the server: the fields lie beside `channel` and `event`, and the full
  // name has the form `socket:3:fiat_withdrawal:updated`.
  return (channel: string, fields: object) => {
    const data = { channel, event: 'updated', ...fields };
    act(() => void store.dispatch(socketMessageReceived({ eventFullName: `socket:${channel}:updated`, data })));
  };
}
/**
 * The amounts in the order of the rows. Other currencies do not match, so a row in ZAR has to be
 * looked for by the length of this list.
 */
const amounts = () => screen.getAllByText(/ VND$/).map(one => one.props.children);

test('deposits are followed live, each in its place; those of other money are not listed', async () => {
  const list = [fiatDeposit({ id: 8 }), fiatDeposit({ id: 7, fiat_amount: '300000' })];
  server.answers('/api/v1/fiat_deposits?page=1&currency=vnd', { fiat_deposits: list, meta: page });
  const arrives = open(<FiatDepositHistory {...wallet} />, fiatDepositHistoryFeature);
  await screen.findByText('300,000 VND');
  const channel = '3:fiat_deposit_history_channel_3';
  const arrived = { fiat_amount: '300010', settled_amount: '300000' }; // less the fee
  // The row shows 300,000 and not 300,010: once the money is settled, the settled amount counts.
  arrives(channel, fiatDeposit({ id: 7, currency: 'VND', ...arrived, status: 'processed' }));
  const states = screen.getAllByText(/^(Waiting for your payment|Done)$/).map(one => one.props.children);
  // The order proves that deposit 7 was changed in its second place and not moved to the top.
  expect(states).toEqual(['Waiting for your payment', 'Done']);
  // Money of another wallet comes over the same channel, and must not show up among the VND rows
  // below.
  arrives(channel, fiatDeposit({ id: 9, currency: 'ZAR', fiat_amount: '50' }));
  arrives(channel, fiatDeposit({ id: 10, currency: 'VND', fiat_amount: '900000' }));
  expect(amounts()).toEqual(['900,000 VND', '2,000,000 VND', '300,000 VND']);
  // A fourth deposit goes on top and pushes out the last row, 300,000, because the page holds
  // three.
  arrives(channel, fiatDeposit({ id: 11, currency: 'VND', fiat_amount: '700000' })); // the page is full
  expect(amounts()).toEqual(['700,000 VND', '900,000 VND', '2,000,000 VND']);
});

test('the owner of a locked deposit sends a video; after a refusal it need not be chosen again', async () => {
  const locked = fiatDeposit({ status: 'locked_due_to_unverified_ownership', currency: 'VND' });
  // The 7 is the id that the example deposit has when a test sets none.
  const path = '/api/v1/fiat_deposits/7/ownership_proof';
  server.answers('/api/v1/fiat_deposits', { fiat_deposits: [locked], meta: page });
  server.answers('/api/v1/videos', { filename: 'me.mp4', attachment_url: '/uploads/me.mp4' }, { method: 'POST' });
  // The upload succeeds but the proof is refused at first, so the test can tell the two steps
  // apart.
  server.refuses(path, 'Closed for an hour.', { method: 'POST' });
  jest
    .spyOn(filePicker, 'pickFiles')
    .mockResolvedValue([{ name: 'me.mp4', type: 'video/mp4', part: new Blob(), size: 90_000, address: 'me.mp4' }]);
  open(<FiatDepositHistory {...wallet} />, fiatDepositHistoryFeature);
  const openDialog = async () => fireEvent.press(await screen.findByRole('button', { name: /^Prove this account/ }));
  const confirm = () => screen.getByRole('button', { name: 'Confirm' });
  await openDialog();
  // Nothing is chosen yet, and without an address there is nothing to send.
  expect(confirm()).toBeDisabled();
  fireEvent.press(screen.getByRole('button', { name: /video/ }));
  // The button wakes up only when the upload has returned the address.
  await waitFor(() => expect(confirm()).toBeEnabled());
  fireEvent.press(confirm());
  expect(await screen.findByText('Closed for an hour.')).toBeOnTheScreen();

  server.answers(path, true, { method: 'POST' });
  await act(() => new Promise(resolve => setTimeout(resolve, 600))); // two presses at once would count as one
  fireEvent.press(confirm());
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Confirm' })).not.toBeOnTheScreen());
  const sent = server.requests.filter(one => one.path === path).map(({ body }) => body);
  // Two requests with the same address: the second try used the video of the first, with no new
  // upload. The currency went out in lower case although the deposit says `VND`.
  expect(sent).toEqual(Array(2).fill({ currency: 'vnd', ownership_proof_url: '/uploads/me.mp4' }));
  await openDialog();
  // Closing after success dropped the address, so a new question begins without a video.
  expect(confirm()).toBeDisabled();
  expect(screen.queryByText('Closed for an hour.')).toBeNull();
});

test('a deposit that was paid back meanwhile asks for no proof any more', async () => {
  const locked = fiatDeposit({ id: 7, status: 'locked_due_to_unverified_ownership' });
  server.answers('/api/v1/fiat_deposits', { fiat_deposits: [locked], meta: page });
  const arrives = open(<FiatDepositHistory {...wallet} />, fiatDepositHistoryFeature);
  fireEvent.press(await screen.findByRole('button', { name: /^Prove this account/ }));
  // News about another deposit must leave the open question alone, even if that one was refunded.
  arrives('3:fiat_deposit_history_channel_3', fiatDeposit({ id: 8, status: 'refunded' }));
  expect(screen.getByTestId('ownership-proof')).toBeOnTheScreen();
  // The same deposit is no longer locked, which closes the dialog without any press.
  arrives('3:fiat_deposit_history_channel_3', { ...locked, status: 'refunded' });
  await waitFor(() => expect(screen.queryByTestId('ownership-proof')).toBeNull());
});

test('the question whose account it was stays on the page in front, and does not follow to the next', async () => {
  const locked = fiatDeposit({ status: 'locked_due_to_unverified_ownership', currency: 'VND' });
  server.answers('/api/v1/fiat_deposits', { fiat_deposits: [locked], meta: page });
  // Filled in while `Screens` renders, so the test can change the page in front from outside.
  let goOn: (at: 'list' | 'deposit') => void = () => {};
  // Imitates a phone: the list stays mounted behind the deposit's page and merely loses focus.
  const Screens = () => {
    const [front, setFront] = useState('list');
    goOn = setFront;
    return (
      <>
        <FocusedContext value={front === 'list'}>
          <FiatDepositHistory {...wallet} />
        </FocusedContext>
        <FocusedContext value={front === 'deposit'}>{front === 'deposit' && <OwnershipProof />}</FocusedContext>
      </>
    );
  };
  open(<Screens />, fiatDepositHistoryFeature);
  await screen.findByRole('button', { name: /^Prove this account/ });
  act(() => goOn('deposit'));
  // Opened only after the change of page. The list closes the question as it loses focus, so one
  // opened earlier would be gone already.
  act(() => void dispatchAction(openOwnershipProofDialog(locked)));
  // Both pages hold an `OwnershipProof` on the same state; the one out of focus draws nothing, so
  // there is one dialog and not two.
  expect(screen.getAllByTestId('ownership-proof')).toHaveLength(1);
  await act(async () => goOn('list'));
  // The deposit's page closed the question as it went away, so the list finds nothing open when it
  // regains focus.
  expect(screen.queryByTestId('ownership-proof')).toBeNull();
});

test('a withdrawal is called off in its row; what the server tells of it refreshes the balance', async () => {
  server.answers('/api/v1/fiat_withdrawals', { fiat_withdrawals: [withdrawal()], meta: page });
  // Refused first, to see that the row recovers, and accepted further down.
  server.refuses('/api/v1/fiat_withdrawals/9/cancel', 'Too late.', { method: 'POST' });
  const refreshed: unknown[] = [];
  const arrives = open(<FiatWithdrawalHistory {...wallet} />, {
    ...fiatWithdrawalHistoryFeature,
    routines: {
      ...fiatWithdrawalHistoryFeature.routines,
      // Stands in for the code that fetches the account and merely notes what was asked for.
      *watchBalance() {
        yield* takeEvery(fetchFiatAccountByCurrency, ({ payload }) => void refreshed.push(payload));
      },
    },
  });
  const cancel = () => screen.getByRole('button', { name: 'Cancel' });
  fireEvent.press(await screen.findByRole('button', { name: 'Cancel' }));
  // The press on the row asks for confirmation first; the request goes out with this second press.
  fireEvent.press(screen.getByTestId('dialog-confirm'));
  // The button is disabled while the request runs, so its being enabled shows that the refusal was
  // dealt with.
  await waitFor(() => expect(cancel()).toBeEnabled());
  expect(screen.getByText('In progress')).toBeOnTheScreen();

  const cancelled = withdrawal({ status: 'cancelled', cancellable: false });
  server.answers('/api/v1/fiat_withdrawals/9/cancel', cancelled, { method: 'POST' });
  fireEvent.press(cancel());
  fireEvent.press(screen.getByTestId('dialog-confirm'));
  expect(await screen.findByText('Cancelled')).toBeOnTheScreen();
  // The row follows the server's answer: `cancellable` is false now, and the button goes with it.
  expect(screen.queryByRole('button', { name: 'Cancel' })).toBeNull();
  // A cancelled withdrawal of which a part was delivered before is titled by its parts, not by its
  // status alone.
  const sub_payments = [{ id: 1, amount: '200000', status: 'delivered' } as const];
  arrives('3:fiat_withdrawal', { fiat_withdrawal: { ...cancelled, sub_payments } });
  expect(await screen.findByText('Partly done')).toBeOnTheScreen();
  arrives('3:fiat_withdrawal', { fiat_withdrawal: withdrawal({ status: 'delivered', cancellable: false }) });
  expect(await screen.findByText('Delivered')).toBeOnTheScreen();
  // The answer to the cancellation itself asked for no balance; otherwise there would be three
  // entries.
  expect(refreshed).toEqual([{ currency: 'vnd' }, { currency: 'vnd' }]); // with each of the two news
});

test('who leaves while they change an account is not asked again when they come back', async () => {
  server.answers('/api/v1/fiat_withdrawals', { fiat_withdrawals: [withdrawal({ status: 'error' })], meta: page });
  // Lets the test take the screen away, as a change of page would.
  let show: (isShown: boolean) => void = () => {};
  const Screen = () => {
    const [isShown, setShown] = useState(true);
    show = setShown;
    return isShown && <FiatWithdrawalHistory {...wallet} />;
  };
  open(<Screen />, fiatWithdrawalHistoryFeature);
  fireEvent.press(await screen.findByRole('button', { name: 'Change account' }));
  // Checks that the edit had really begun, or the null below would prove nothing.
  expect(fiatWithdrawalHistory.select(getState()).editingWithdrawalDetails).toBe(9);
  act(() => show(false));
  // Unmounting cleared the id, so the dialog has nothing to open for when the screen returns.
  expect(fiatWithdrawalHistory.select(getState()).editingWithdrawalDetails).toBeNull();
});

test.each(['deposits', 'withdrawals'])('%s that could not be loaded say so and can be asked for again', async kind => {
  // `as const` keeps each choice a fixed triple, so the component, the feature and the answer have
  // their own types when taken apart.
  const [History, feature, answer] =
    kind === 'deposits'
      ? ([FiatDepositHistory, fiatDepositHistoryFeature, { fiat_deposits: [fiatDeposit()] }] as const)
      : ([FiatWithdrawalHistory, fiatWithdrawalHistoryFeature, { fiat_withdrawals: [withdrawal()] }] as const);
  server.refuses(`/api/v1/fiat_${kind}`, 'Broken.');
  open(<History {...wallet} />, feature);
  const again = await screen.findByRole('button', { name: 'Try again' });
  // Replaces the refusal before the press, so the second load gets a row to show.
  server.answers(`/api/v1/fiat_${kind}`, { ...answer, meta: page });
  fireEvent.press(again);
  expect(await screen.findByText(/ VND$/)).toBeOnTheScreen();
});
