/*
 * Drives the whole deposit page as a user would, against answers laid down on a test server. The
 * helper open() sets up the user and the deposit 7, renders the page with its features and then
 * puts the user into the store. A test goes on by changing an answer, pressing buttons or
 * dispatching socket actions, and reads the outcome from the screen, from posts() or from moves.
 * The order matters: a new answer is laid down before the press or action that should fetch it.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { takeEvery } from 'typed-redux-saga';
import { serverSeconds } from '@/core/clock';
import { setEnvConfig } from '@/core/env/globals';
import { locationSlice } from '@/core/location';
import { stateGo } from '@/core/location/actions';
import type { RouteAction } from '@/core/location/records';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { firstConnected, messagesMissed, socketMessageReceived } from '@/core/socket';
import { socketFeature } from '@/core/socket/feature';
import { dispatchAction, reinitializeReducers } from '@/core/store';
import { appAsyncStorage } from '@/platform/storage';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { fiatDeposit } from '../example';
import type { DepositPurpose, FiatDeposit } from '../records';
import DepositPage, { features } from '.';
import { readPaymentReturn } from './paymentReturn';

// Only Kenya is among the countries whose fee is shown, so the tests about fees use KES, while a
// deposit in VND has none to show.
beforeAll(() =>
  setEnvConfig({
    coinCurrencyConfig: {
      domain: 'exchange.test',
      coin_currencies: ['btc'],
      coin_names: {},
      not_coin_modes: [],
      precision_digits: { btc: 8 },
    },
    serverEnv: {
      currencies: ['VND'],
      current_country: 'vn',
      vantorix_express_enabled: true,
      country_currencies: { vn: 'VND', ke: 'KES' },
      country_fiat_deposits: { ke: { pay_via: ['mpesa', 'mobile_banking'] } },
      display_banking_qr_code: true,
      apply_fiat_deposit_fee: true,
      show_deposit_fee_countries: ['ke'],
      deposit_fee_by_country: {
        ke: [
          { from: 0, to: 5000, fee: 10 },
          { from: 5000.01, fee: 25 },
        ],
      },
    },
  }),
);
// The tests all use the deposit 7, so what one of them stored must not be there when the next
// begins.
afterEach(() => void dispatchAction(reinitializeReducers()));

const path = '/api/v1/fiat_deposits/7';
const paid = `${path}/confirm_money_sent`;
/**
 * Compares only the beginning of the path and leaves out other methods, so loading the deposit
 * with GET is not counted.
 */
const posts = (to: string) => server.requests.filter(one => one.method === 'POST' && one.path.startsWith(to));

const moves: RouteAction[] = [];
// Empties the same array in place, since the routine in open() pushes into it; moves[0] is then
// the first move of the current test.
beforeEach(() => moves.splice(0));

/** Linh opens the page of the deposit 7. */
function open(shown?: Partial<FiatDeposit>, user = {}) {
  // The same user is answered by the server and put into the store, so an override such as the
  // readiness setting holds in both.
  const linh = { id: 3, username: 'linh', p2p_v2_enabled: true, ...user };
  server.answers('/api/v1/users/me', linh);
  server.answers('/api/v1/loyalties/profile', {});
  // Without shown, no answer is laid down here: the test then decides itself how loading goes.
  if (shown) server.answers(path, fiatDeposit(shown));
  const app = renderApp(
    <DepositPage match={{ params: { id: '7' } }} />,
    ...(features ?? []),
    sessionFeature,
    socketFeature,
    {
      slices: [locationSlice],
      routines: {
        // Notes where the page wants to go, so that tests can check a route without rendering the
        // page behind it.
        *noteMoves() {
          yield* takeEvery(stateGo, ({ payload }) => void moves.push(payload));
        },
      },
    },
  );
  act(() => void app.store.dispatch(setCurrentUser(linh)));
  return app;
}

/**
 * Waits until the button is there, so it can follow directly on a step whose result comes later.
 */
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));

test('a deposit that moved on while the page waited for its live news is asked for again', async () => {
  const { store } = open({ status: 'pending' });
  await screen.findByText('Preparing your VND deposit');
  // The page is not told of this change; only the connection made below gives it a reason to ask
  // again.
  server.answers(path, fiatDeposit());
  act(() => void store.dispatch(firstConnected()));
  expect(await screen.findByText('Send your VND now')).toBeOnTheScreen();
});

test('a deposit moves on by itself, and after a cut line it is asked for once more', async () => {
  const { store } = open();
  server.refuses(path, 'Too busy', { status: 503 });
  await screen.findByRole('button', { name: 'Try again' });
  server.answers(path, fiatDeposit());
  await press('Try again');
  expect(await screen.findByText('Send your VND now')).toBeOnTheScreen();

  const channel = 'undefined:fiat_deposit_channel_7';
  // The message carries the deposit's fields beside channel and event, so the page can move on
  // while the server's answer for the path is still the old one.
  const data = { channel, event: 'updated', ...fiatDeposit({ status: 'verifying', cancellable: false }) };
  act(() => void store.dispatch(socketMessageReceived({ eventFullName: `socket:${channel}:updated`, data })));
  expect(await screen.findByText("We're checking your VND deposit")).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'I have paid' })).toBeNull();

  // Again the server knows more than the page: no update is sent for this status, and
  // messagesMissed has to lead to a new request.
  server.answers(path, fiatDeposit({ status: 'processed' }));
  act(() => void store.dispatch(messagesMissed()));
  expect(await screen.findByText('Your VND has arrived')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'See your balance' })).toBeOnTheScreen();
});

test.each([
  [60, /within a few minutes/],
  [86_400, /still checking it/],
])('who has waited %i seconds for our check reads how long it takes', async (waited, text) => {
  // Counts back from the server's clock, not the device's; 86,400 seconds make a deposit that is
  // one day old.
  open({ status: 'verifying', created_at_timestamp: serverSeconds() - waited });
  expect(await screen.findByText(text)).toBeOnTheScreen();
});

/**
 * Months count from 0, so 2 is March. The date is built in local time, which makes it 22:30 in
 * whichever time zone the tests run, and the division turns milliseconds into seconds.
 */
const lateInTheEvening = new Date(2026, 2, 1, 22, 30).getTime() / 1000;
// The pair of banks decides here: the same bank on both sides takes minutes even at night, two
// Vietnamese banks wait for the morning, and the Kenyan pair may take a day.
test.each([
  ['Vietcombank', 'Vietcombank', /within a few minutes/],
  ['BIDV', 'Vietcombank', /not arrive until the next morning/],
  ['KCB', 'Stanbic Bank', /can take up to a day/],
])('who paid from %s to %s late in the evening still reads how long that takes', async (from, bank_name, text) => {
  const banks = { from_bank_name: from, fiat_deposit_details: { bank_name } };
  open({ ...banks, money_sent: true, created_at_timestamp: lateInTheEvening });
  expect(await screen.findByTestId('deposit-now')).toHaveTextContent(text);
});

// The second status is in no table of the app, so ruleOf falls back to its rule for unknown ones.
// That one must not sound like a request to pay either.
test.each(['reflect_data_pending', 'a_new_one'])('whoever has paid is not told to deposit: %s', async status => {
  open({ status: status as FiatDeposit['status'] });
  expect(await screen.findByTestId('deposit-now')).not.toHaveTextContent(/Deposit VND/);
});

test('a wrong number is no matter of trying again', async () => {
  open();
  server.refuses(path, 'Nothing there', { status: 404 });
  expect(await screen.findByText(/^We can't find this deposit/)).toBeOnTheScreen();
});

test('one press says that it is paid and asks for the proof', async () => {
  open({ currency: 'KES', required_appendix_fields: ['pay_via'] });
  server.answers(paid, fiatDeposit({ currency: 'KES', required_appendix_fields: ['pay_via'], money_sent: true }), {
    method: 'POST',
  });
  expect(await screen.findByText('Waiting for your payment')).toBeOnTheScreen();
  expect(screen.getByTestId('fiat-deposit-info')).toBeOnTheScreen();
  await press('I have paid');
  // Waits for the request itself, as the press returns before anything is sent.
  await waitFor(() => expect(posts(paid)).toHaveLength(1));
  await waitFor(() => expect(screen.queryByText(/^(Waiting for your payment|Send your KES now)$/)).toBeNull());
  expect(screen.queryByTestId('fiat-deposit-info')).toBeNull(); // nobody pays a second time

  const submit = () => fireEvent.press(screen.getByTestId('dialog-confirm'));
  fireEvent.press(await screen.findByText('M-PESA'));
  // Too short for a phone number: the form has to stop it by itself, which the count of 0 requests
  // below proves.
  fireEvent.changeText(screen.getByTestId('sending_phone_number'), '12345678');
  submit();
  expect(await screen.findByText(/^This doesn't look right/)).toBeOnTheScreen();
  expect(posts(`${path}/appendix`)).toHaveLength(0);

  server.refuses(`${path}/appendix`, 'Not now', { method: 'POST' });
  // Typed with plus and spaces, but sent as bare digits: 254712345678.
  fireEvent.changeText(screen.getByTestId('sending_phone_number'), '+254 712 345 678');
  submit();
  expect(await screen.findByText('Not now')).toBeOnTheScreen();

  const appendix = { pay_via: 'mpesa', sending_phone_number: '254712345678' };
  const proven = fiatDeposit({ currency: 'KES', required_appendix_fields: ['pay_via'], money_sent: true, appendix });
  server.answers(`${path}/appendix`, proven, { method: 'POST' });
  // Two presses in a row may send only one request. With the refused one before, that makes 2 in
  // all, and index 1 below is the one that was accepted.
  submit();
  submit();
  expect(await screen.findByRole('button', { name: "We're checking your payment" })).toBeDisabled();
  expect(posts(`${path}/appendix`)).toHaveLength(2);
  expect(posts(`${path}/appendix`)[1]?.body).toMatchObject({ currency: 'KES', appendix });
  // The deposit already had money_sent, so handing in the proof does not report the payment a
  // second time.
  expect(posts(paid)).toHaveLength(1);
});

test('whoever proves a payment has paid, also when the line was lost as they said so', async () => {
  const asked = { currency: 'KES', required_appendix_fields: ['pay_via'] };
  open(asked);
  // The report of the payment fails, yet the form for the proof has to open all the same.
  server.refuses(paid, 'Too busy', { status: 503, method: 'POST' });
  await press('I have paid');
  await waitFor(() => expect(posts(paid)).toHaveLength(1));
  fireEvent.press(await screen.findByText('M-PESA'));
  fireEvent.changeText(screen.getByTestId('sending_phone_number'), '+254 712 345 678');

  // Leaves money_sent out: the server has the proof but still does not know of the payment, so it
  // has to be reported again.
  const proven = { ...asked, appendix: { pay_via: 'mpesa', sending_phone_number: '254712345678' } };
  server.answers(`${path}/appendix`, fiatDeposit(proven), { method: 'POST' });
  server.answers(paid, fiatDeposit({ ...proven, money_sent: true }), { method: 'POST' });
  fireEvent.press(screen.getByTestId('dialog-confirm'));
  expect(await screen.findByRole('button', { name: "We're checking your payment" })).toBeDisabled();
  // One report that failed and one that was sent after the proof.
  expect(posts(paid)).toHaveLength(2);
});

test('a deposit is called off with a reason', async () => {
  open({});
  await press('Cancel deposit');
  const confirm = () => fireEvent.press(screen.getByTestId('confirm-cancel'));
  await screen.findByTestId('cancel-reason');
  confirm();
  expect(screen.getByText("This can't be empty.")).toBeOnTheScreen();
  // The answer holds nothing of the deposit, so the cancelled status can only come from loading
  // the deposit again.
  server.answers(`${path}/cancel`, {}, { method: 'POST' });
  server.answers(path, fiatDeposit({ status: 'cancelled', cancellable: false }));
  fireEvent.changeText(screen.getByTestId('cancel-reason'), 'Wrong amount');
  confirm();
  // Looks at the first request: had the press without a reason sent one, its body would be found
  // here instead.
  await waitFor(() => expect(posts(`${path}/cancel`)[0]?.body).toMatchObject({ reason: 'Wrong amount' }));
  expect(await screen.findByText('Your VND deposit is cancelled')).toBeOnTheScreen(); // without live news
});

test('whoever has to confirm amount and message does it once on each device', async () => {
  const careful = { remittance_readiness_confirmation_enabled: true };
  const { unmount } = open({}, careful);
  await press('I am ready to pay');
  expect(await screen.findByText('0071 0009 1220 6')).toBeOnTheScreen();
  // The key ends in the deposit's ref, D7K2Q9. Saving is not awaited by the page, so the test
  // waits for it before the page is taken away.
  await waitFor(async () => expect(await appAsyncStorage.getItem('remittanceReadyTradeD7K2Q9')).toBe('true'));
  unmount();
  // Nothing is pressed this time: the account number can only appear because of what was saved.
  open({}, careful);
  expect(await screen.findByText('0071 0009 1220 6')).toBeOnTheScreen();
});

test('a payment that never arrived can be tried again', async () => {
  // The marker in front allows another try but must not be read by the user; the text is matched
  // as a whole, so a leftover marker would fail.
  open({ status: 'cancelled', status_explanation: '[PAYMENT_FAILED] No payment arrived in time.' });
  expect(await screen.findByText('No payment arrived in time.')).toBeOnTheScreen();
  // Only the answer to the retry says pending, while the path itself still answers cancelled: the
  // page has to take over what the POST returned.
  server.answers(`${path}/retry`, fiatDeposit({ status: 'pending' }), { method: 'POST' });
  await press('Try again');
  expect(await screen.findByText('Preparing your VND deposit')).toBeOnTheScreen();
});

// The band goes by what is left after the fee: 5010 less 10 is 5000 and still in the first, while
// 5025.5 less 25 is 5000.5 and in the second. Once an amount is settled, the difference counts
// instead: 5015 less 5000 is 15, and 5010 less 5010 shows no fee.
test.each<[string, string | undefined, Partial<FiatDeposit>]>([
  ['5010', '10.00 KES', {}],
  ['5025.5', '25.00 KES', { status: 'processed' }],
  ['5025.5', undefined, { status: 'refunded' }],
  ['5015', '15.00 KES', { status: 'processed', settled_amount: '5000' }],
  ['5010', undefined, { status: 'processed', settled_amount: '5010' }],
  ['5010', undefined, { currency: 'VND' }],
])('of %s the exchange keeps %s', async (fiat_amount, fee, facts) => {
  open({ currency: 'KES', fiat_amount, ...facts });
  // Waits for the details first, or a missing fee would only mean that they are not there yet.
  await screen.findByText('Amount:');
  expect(screen.queryByText('Deposit fee:') !== null).toBe(fee !== undefined);
  if (fee) expect(screen.getByText(fee)).toBeOnTheScreen();
});

test('what arrived or goes back is named, not what was asked for', async () => {
  open({ currency: 'KES', fiat_amount: '5025', settled_amount: '5000', status: 'processed' });
  expect(await screen.findByTestId('deposit-now')).toHaveTextContent(/5,000\.00 KES/);
});

test.each(['quick_trade', 'swap'])('a %s goes on with what arrived: the fee is not in the wallet', async source => {
  const money = { currency: 'KES', fiat_amount: '5025', settled_amount: '5000' };
  open({ ...money, status: 'processed', source, source_data: { destination_coin: 'usdt' } });
  await press(source === 'swap' ? 'Go to the swap' : 'Go to the market');
  // The market calls it amount and the swap sourceAmount, so the value is looked for under any
  // name.
  expect(Object.values(moves[0]?.query ?? {})).toContain('5000');
});

test('the picture of a receipt can be looked at later', async () => {
  const appendix = { pay_via: 'cash_deposit', payment_receipt: '/uploads/receipt.png' };
  open({ status: 'informed', required_appendix_fields: ['pay_via'], appendix });
  expect(await screen.findByLabelText('Payment receipt')).toBeOnTheScreen();
});

test('somebody who pays from an account that may not be theirs is asked for a proof', async () => {
  // For this status nextStepOf answers proveOwnership, whatever else the deposit says.
  open({ status: 'locked_due_to_unverified_ownership' });
  await press('Prove this account is yours');
  expect(await screen.findByTestId('ownership-proof')).toBeOnTheScreen();
});

// A country prefix before the path is accepted, and a return without a status counts as refused. A
// host that merely begins with ours, or our address inside another one's query, is no return at
// all.
test.each([
  ['https://exchange.test/home/za/fiat-deposit-details/stitch-pa-redirect?status=complete', 'approved'],
  ['https://exchange.test/fiat-deposit-details/stitch-pa-redirect?status=failed', 'refused'],
  ['https://exchange.test/fiat-deposit-details/stitch-pa-redirect', 'refused'],
  ['https://exchange.test.evil.test/fiat-deposit-details/stitch-pa-redirect?status=complete', undefined],
  ['https://bank.test/?status=complete&next=https://exchange.test/', undefined],
])('%s says that the bank has %s the payment', (address, answer) => {
  expect(readPaymentReturn(address)).toBe(answer);
});

/**
 * A market order into usdt adds nothing to the swap's query, whereas the limit order into eth
 * below has to name its type, coin and price.
 */
const toSwap = { order_type: 'market', destination_coin: 'usdt' };
test.each<[string, string, DepositPurpose | undefined, Partial<RouteAction>]>([
  ['instant_trade', 'See your balance', undefined, { type: 'root.dashboard.wallets' }],
  [
    'quick_trade',
    'Go to the market',
    { coin_currency: 'btc', trade_type: 'buy' },
    { payload: { mode: 'btc', type: 'buy' }, query: { amount: '2000000', amountCurrency: 'vnd' } },
  ],
  [
    'quick_trade',
    'Go to the market',
    { source_coin: 'vnd', destination_coin: 'btc' },
    { payload: { mode: 'btc' }, query: { amount: '2000000', amountCurrency: 'vnd' } },
  ],
  [
    'quick_trade',
    'Back to your payment',
    { destination_coin: 'usdt', tradable_ref: 'TEA7' },
    { type: 'root.merchantPaymentPay', payload: { ref: 'TEA7' } },
  ],
  [
    'quick_trade',
    'Back to your investments',
    { destination_coin: 'usdt', investment_id: 7 },
    { type: 'root.dashboard.investments' },
  ],
  [
    'vantorix_express',
    'Continue your purchase',
    { destination_coin: 'btc', source_amount: '5000000' },
    {
      type: 'root.vantorixExpress.home',
      payload: { mode: 'quick-buy-sell', currency: 'btc' },
      query: { type: 'buy', amount: '5000000' },
    },
  ],
  ['swap', 'Go to the swap', toSwap, { query: { currency: 'vnd', sourceAmount: '2000000' } }],
  [
    'swap',
    'Go to the swap',
    { order_type: 'limit', destination_coin: 'eth', limit_price: '81000000' },
    {
      payload: { mode: 'swap' },
      query: {
        currency: 'vnd',
        sourceAmount: '2000000',
        orderType: 'limit',
        destinationCurrency: 'eth',
        limitPrice: '81000000',
      },
    },
  ],
])('money for a %s leads on: %s', async (source, button, source_data, route) => {
  open({ status: 'processed', source, source_data });
  await press(button);
  // Matching an array also compares its length, so exactly one move is allowed.
  expect(moves).toMatchObject([route]);
  // The line above would let additional query entries pass; this one does not.
  expect(moves[0]?.query).toEqual(route.query); // without what the form begins with anyway
});
