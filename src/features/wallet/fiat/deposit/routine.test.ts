/*
 * Drives the deposit feature from the outside: actions go into a real store, answers come from a
 * fake server, and the tests read the resulting state, toasts and moves. Each test starts with
 * open(), which builds a fresh store for user 3. Answers have to be registered before the dispatch
 * that asks for them, because the routines send their requests at once. After a dispatch the tests
 * wait in real time for the routines to finish. Live news is imitated by dispatching the socket's
 * own message action.
 */
import { createElement } from 'react';
import { takeEvery } from 'typed-redux-saga';
import { flashMessagesSlice, selectFlashMessages } from '@/core/flash';
import { locationSlice } from '@/core/location';
import { locationChanged, stateGo } from '@/core/location/actions';
import type { Location } from '@/core/location/records';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { socketMessageReceived } from '@/core/socket';
import { messagesMissed } from '@/core/socket/actions';
import { socketFeature } from '@/core/socket/feature';
import { dispatchAction } from '@/core/store';
import { setToaster } from '@/core/toast';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { openWalletMarket } from '@/testing/wallet';
import {
  cancelFiatDeposit,
  confirmMoneySent,
  fetchCurrentFiatDeposit,
  generateFiatDeposit,
  subscribeFiatDepositChannel,
  suggestFiatDepositAmount,
  unsubscribeFiatDepositChannel,
} from './actions';
import { fiatDeposit } from './example';
import { currentFiatDepositSelector, fiatWalletDepositFeature, selectDepositNotice, selectFiatDeposit } from './index';
import type { FiatDeposit } from './records';
import { fiatWalletDepositSlice } from './slice';

const PATH = '/api/v1/fiat_deposits';
/**
 * Real time, not fake timers. An answer that is delayed by 10 ms still arrives within these 20.
 */
const soon = () => new Promise(resolve => setTimeout(resolve, 20));
/**
 * Only the pathname varies here, so the rest of the location stays blank behind the cast.
 */
const at = (pathname: string) =>
  locationChanged({ type: '', payload: {}, query: {}, search: '', pathname } as Location);

function open() {
  openWalletMarket();
  const moves: unknown[] = [];
  const notices: unknown[] = [];
  // Toasts end up in notices, in the order in which they were shown; warnings and flash messages
  // do not, they are read from the state.
  setToaster({ show: text => void notices.push(text), hide() {} });
  const { store } = renderApp(createElement('div'), sessionFeature, socketFeature, fiatWalletDepositFeature, {
    slices: [locationSlice, flashMessagesSlice],
    routines: {
      // Notes where the app was sent. The payload is the whole target, with its type, its own
      // payload and its query.
      *noteMoves() {
        yield* takeEvery(stateGo, ({ payload }) => void moves.push(payload));
      },
    },
  });
  // The id becomes part of the channel's name, so the user has to be set before any deposit is
  // followed.
  store.dispatch(setCurrentUser({ id: 3, username: 'linh' }));
  // Plays a message from the server. The name must match the one that the subscription builds, as
  // in "3:fiat_deposit_channel_7", or nobody hears it.
  const hear = (news: FiatDeposit) => {
    const channel = `3:fiat_deposit_channel_${news.id}`;
    const data = { channel, event: 'updated', ...news };
    store.dispatch(socketMessageReceived({ eventFullName: `socket:${channel}:updated`, data }));
  };
  const state = () => fiatWalletDepositSlice.select(store.getState());
  const warning = () => selectDepositNotice(store.getState())?.message;
  const statusOf = (id: number) => selectFiatDeposit(id)(store.getState())?.status;
  return { store, moves, notices, hear, state, warning, statusOf };
}

// The channels outlive a test's store.
afterEach(() => void dispatchAction(unsubscribeFiatDepositChannel()));

const atBank = (bank_name: string) => ({ fiat_deposit_details: { bank_name } });

// The bank chosen in the form is compared with the one in the answer, and a warning appears only
// when both are known and differ. The cancelled order names two different banks as well, BIDV and
// ACB, but its handler returns before it compares them.
test.each([
  ['the bank that was chosen', 'BIDV', atBank('BIDV'), undefined],
  ['another bank', 'BIDV', atBank('Vietcombank'), / BIDV can .* Vietcombank/],
  ['a bank, without one having been chosen', undefined, atBank('Vietcombank'), undefined],
  ['no bank yet', 'BIDV', { fiat_deposit_details: {} }, undefined],
  ['nothing: it is cancelled already', 'BIDV', { status: 'cancelled', ...atBank('ACB') } as const, undefined],
])('an order goes to %s', async (_, from_bank_name, facts, words) => {
  const { store, warning } = open();
  const ordered = fiatDeposit(facts);
  server.answers(`${PATH}/`, ordered, { method: 'POST' });
  // An order that isn't cancelled is followed straight away, and joining its channel asks for the
  // deposit again. This is the answer to that second question.
  server.answers(`${PATH}/7`, ordered);
  const callback = jest.fn();
  const formData = { currency: 'vnd', fiat_amount: 2000000, payment_method: 'local_bank', from_bank_name };
  store.dispatch(generateFiatDeposit({ formData, callback }));
  // Dropped, because the first order is still under way: the callback below runs once, with the id
  // 7.
  store.dispatch(generateFiatDeposit({ formData, callback })); // a second press
  await soon();
  expect(callback.mock.calls).toEqual([[7]]);
  expect(currentFiatDepositSelector(store.getState())).toEqual(ordered);
  if (words) expect(warning()).toMatch(words);
  else expect(warning()).toBeUndefined();
});

test('an amount that can be taken changes nothing; for another one the server names what it takes', async () => {
  const { store, state, warning } = open();
  const isTaken = jest.fn();
  const ask = async (fiatAmount: string | number, answer: string | number) => {
    server.answers(`${PATH}/suggest_fiat_amount`, answer, { method: 'POST' });
    store.dispatch(suggestFiatDepositAmount({ fiatAmount, currency: 'vnd', callback: isTaken }));
    await soon();
  };
  // A number is asked and a string comes back. They are compared by value, so 100 and "100" are
  // the same amount.
  await ask(100, '100');
  expect(isTaken).toHaveBeenLastCalledWith(true);
  expect(warning()).toBeUndefined();

  // The state keeps the server's amount as it was sent, "250000000.0", while the warning shows it
  // grouped and without the idle zero.
  await ask('500000000', '250000000.0');
  expect(isTaken).toHaveBeenLastCalledWith(false);
  expect(state().suggestedAmount).toBe('250000000.0');
  expect(warning()).toBe('Please deposit 250,000,000 VND instead.');

  // The handler puts nothing when an amount is taken, so asking again must itself do away with the
  // earlier suggestion and its warning.
  await ask('250000000', '250000000.0');
  expect(state().suggestedAmount).toBeUndefined();
  expect(warning()).toBeUndefined();

  // A refusal also counts as not taken, but its words go to the flash messages instead of the
  // deposit's warning.
  server.refuses(`${PATH}/suggest_fiat_amount`, 'Come back tomorrow.', { method: 'POST' });
  store.dispatch(suggestFiatDepositAmount({ fiatAmount: 1, currency: 'vnd', callback: isTaken }));
  await soon();
  expect(isTaken).toHaveBeenLastCalledWith(false);
  expect(selectFlashMessages(store.getState())).toMatchObject([{ type: 'danger', message: 'Come back tomorrow.' }]);
});

test('a deposit under way opens in place of a new order, unless its user has gone elsewhere', async () => {
  const { store, moves } = open();
  const ask = async (answer: unknown, goes?: string) => {
    // The delay leaves time to go elsewhere between the question and its answer.
    server.answers(`${PATH}/current_fiat_deposit`, answer, { delay: 10 });
    store.dispatch(at('/fiat-deposit-creation/vnd'));
    store.dispatch(fetchCurrentFiatDeposit({ currency: 'vnd' }));
    if (goes) store.dispatch(at(goes));
    await soon();
  };
  // Three ways to stay put: no deposit under way, one without the permission that the handler asks
  // for, and one whose answer comes after the user has left for the wallets.
  await ask(null);
  await ask(fiatDeposit({ allow_create_new_deposit: false }));
  await ask(fiatDeposit({ allow_create_new_deposit: true }), '/dashboard/wallets');
  expect(moves).toEqual([]);
  // The same answer as before, but now the user is still on the page. The redirect is true because
  // the action didn't ask to stay behind.
  await ask(fiatDeposit({ allow_create_new_deposit: true }));
  expect(moves).toEqual([
    { type: 'root.fiatDepositDetails', payload: { id: 7, redirect: true }, query: { unfinished: true } },
  ]);
});

test('deposits are followed live, also over a cut line, until nobody looks at them any more', async () => {
  const { store, hear, statusOf } = open();
  server.answers(`${PATH}/7`, fiatDeposit({ status: 'pending' }));
  server.answers(`${PATH}/8`, fiatDeposit({ id: 8 }));
  // Two at a time: following the second deposit must not end the first.
  store.dispatch(subscribeFiatDepositChannel({ id: 7, currency: 'VND' }));
  store.dispatch(subscribeFiatDepositChannel({ id: 8, currency: 'VND' }));
  await soon();
  expect(statusOf(7)).toBe('pending');
  hear(fiatDeposit({ status: 'informed' }));
  expect(statusOf(7)).toBe('informed');

  // Stands for a line that was cut. The news was never heard, so it has to be fetched: 7 goes from
  // "informed" to "verifying" without a message.
  server.answers(`${PATH}/7`, fiatDeposit({ status: 'verifying' }));
  store.dispatch(messagesMissed());
  await soon();
  expect(statusOf(7)).toBe('verifying');

  // Closing takes no id and ends both. The later news changes nothing: 7 keeps "verifying", and 8
  // keeps the "ready" that it was fetched with.
  store.dispatch(unsubscribeFiatDepositChannel());
  hear(fiatDeposit({ status: 'processed' }));
  hear(fiatDeposit({ id: 8, status: 'processed' }));
  expect([statusOf(7), statusOf(8)]).toEqual(['verifying', 'ready']);
});

test('a deposit that cannot be called off stays the current one', async () => {
  const { store, notices, state } = open();
  server.answers(`${PATH}/`, fiatDeposit(), { method: 'POST' });
  server.answers(`${PATH}/7`, fiatDeposit());
  // Ordering makes deposit 7 the current one; without it there would be nothing to keep or to
  // clear below.
  store.dispatch(generateFiatDeposit({ formData: { currency: 'vnd', fiat_amount: 1, payment_method: 'local_bank' } }));
  await soon();
  const cancel = async () => {
    const command = { currentFiatDeposit: fiatDeposit(), currency: 'VND', successMessage: 'Done', reason: 'Changed' };
    store.dispatch(cancelFiatDeposit(command));
    await soon();
  };
  // A refusal shows its words and skips the success action, so the current id stays.
  server.refuses(`${PATH}/7/cancel`, 'Too late.', { method: 'POST' });
  await cancel();
  expect(notices).toEqual(['Too late.']);
  expect(state().currentFiatDepositId).toBe(7);

  server.answers(`${PATH}/7/cancel`, true, { method: 'POST' });
  await cancel();
  expect(notices).toEqual(['Too late.', 'Done']);
  expect(state().currentFiatDepositId).toBeUndefined();
  // The cancelling is followed by a GET that refreshes the deposit, hence the search for the last
  // POST rather than the last request.
  expect(server.requests.findLast(({ method }) => method === 'POST')).toMatchObject({
    path: `${PATH}/7/cancel?currency=VND`,
    body: { reason: 'Changed' },
  });
});

test('whoever says that they paid while we are being told waits for the same answer', async () => {
  const { store } = open();
  const path = `${PATH}/7/confirm_money_sent`;
  // The answer takes long enough for the second press to fall within the first request.
  server.answers(path, fiatDeposit({ money_sent: true }), { method: 'POST', delay: 20 });
  const sayPaid = () =>
    new Promise<void>(callback => {
      // The promise resolves through the callback, so a press that is never answered would leave
      // the test hanging until it times out.
      store.dispatch(confirmMoneySent({ currentFiatDeposit: fiatDeposit({}), currency: 'VND', callback }));
    });
  await Promise.all([sayPaid(), sayPaid()]);
  // Compared by its beginning, since the currency follows as a query.
  expect(server.requests.filter(one => one.path.startsWith(path))).toHaveLength(1);
});
