/*
 * Renders the deposit page against a test server and checks what people read, which orders are
 * posted and where they are taken. `open` prepares settings and answers, renders the page and
 * returns a list of moves that goes on filling, so tests wait on it with waitFor. Answers that a
 * test sets itself, such as the suggested amount, have to be in place before the step that asks
 * for them. `orders` reads the posted bodies back from the server's record of requests.
 */
import { act, fireEvent, screen, waitFor, waitForElementToBeRemoved } from '@testing-library/react-native';
import { takeEvery } from 'typed-redux-saga';
import { locationSlice } from '@/core/location';
import { stateGo } from '@/core/location/actions';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import type { CurrentUserRecord } from '@/core/session/records';
import { messagesMissed } from '@/core/socket';
import { dispatchAction } from '@/core/store';
import { takeOwnWayBack } from '@/navigation/location/ownWayBack';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { openWalletMarket } from '@/testing/wallet';
import { fiatDeposit } from '../example';
import FiatDepositCreation, { features } from '.';

const PATH = '/api/v1/fiat_deposits';
/**
 * The name fills both name fields, so `btn-send-money-to-ACB` and `from_bank_name: 'ACB'` can be
 * expected whichever of the two the page reads.
 */
const bank = (bank_name: string) => ({ payment_method: 'local_bank', transacting_name: bank_name, bank_name });

interface Facts {
  /**
   * Laid over the currency vnd: `{ amount }` alone keeps vnd, while `{ currency: 'INR' }` replaces
   * it.
   */
  params?: object;
  user?: Partial<CurrentUserRecord>;
  /**
   * Spread last over the wallet settings and one level deep, so a key given here replaces the
   * default for that key as a whole.
   */
  settings?: object;
  /** Banks that receive deposits. */
  ways?: string[];
  /** Known late. */
  underWay?: object;
}

/** Linh opens the page; her bank accounts are at BIDV. */
async function open({ params = {}, user = {}, settings, ways = ['ACB', 'BIDV'], underWay }: Facts = {}) {
  openWalletMarket({
    country_currencies: { vn: 'VND', in: 'INR' },
    country_fiat_deposits: { vn: {}, in: { use_virtual_account: true } },
    fiat_wallet_required_doc_countries: { vnd: 'vn', inr: 'in' },
    fiat_deposit_limits: { vnd: { min: 50000, max: 500000000 } },
    re_use_pay_from_banks_arr: ['BIDV'],
    ...settings,
  });
  // Only a deposit under way is held back, by 100 ms. That is longer than the 20 ms `open` waits,
  // so the page doesn't know of it yet when the test goes on.
  server.answers(`${PATH}/current_fiat_deposit`, underWay ?? null, { delay: underWay && 100 });
  server.answers('/api/v2/banking/available_deposit_methods', { deposit_options: ways.map(bank) });
  server.answers(`${PATH}/`, fiatDeposit(), { method: 'POST' });
  server.answers(`${PATH}/7`, fiatDeposit());
  server.answers('/api/v1/users/document', { user_document: { doc_status: 'empty', document_statuses: {} } });
  // Returned by reference: what noteMoves adds after `open` has finished still shows up in the
  // caller's list.
  const moves: unknown[] = [];
  const match = { params: { currency: 'vnd', ...params } };
  const { store } = renderApp(<FiatDepositCreation match={match} />, sessionFeature, ...(features ?? []), {
    slices: [locationSlice],
    routines: {
      *noteMoves() {
        yield* takeEvery(stateGo, ({ payload }) => void moves.push(payload));
      },
    },
  });
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh', phone_number_verified: true, ...user })));
  // Gives answers without a delay 20 ms to arrive and be rendered inside act, so that a test may
  // query the screen right after `open`.
  await act(() => new Promise(resolve => setTimeout(resolve, 20)));
  return moves;
}

/**
 * The server gives this suggestion whatever amount it is asked about. If it equals the amount, the
 * page goes on; if it differs, the page proposes it instead.
 */
const takes = (amount: string) => server.answers(`${PATH}/suggest_fiat_amount`, amount, { method: 'POST' });
const type = (amount: string) => fireEvent.changeText(screen.getByTestId('fiat-amount'), amount);
const goOn = (name = 'Continue') => fireEvent.press(screen.getByRole('button', { name }));
/**
 * The exact path matters: asking for a suggestion is a POST too, but its path goes on with
 * `suggest_fiat_amount` and must not count as an order.
 */
const orders = () =>
  server.requests.filter(({ method, path }) => method === 'POST' && path === `${PATH}/`).map(({ body }) => body);
/**
 * toContainEqual compares the whole move, so one that also carries `query: { unfinished: true }`
 * doesn't match this.
 */
const opensDeposit = { type: 'root.fiatDepositDetails', payload: { id: 7, redirect: true } };

test('an amount, then a bank: the deposit opens, however often the bank is pressed', async () => {
  const moves = await open();
  // 1,000 lies below the min of 50,000 set in `open`, and no suggestion is prepared yet, so the
  // refusal comes from the limits.
  type('1000');
  goOn();
  expect(await screen.findByText(/^Enter 50,000 VND or more/)).toBeOnTheScreen();

  takes('250000000');
  // Exactly the max of 500,000,000, which is still within the limits, so it is the suggestion of
  // 250,000,000 that corrects the amount.
  type('500000000');
  goOn();
  expect(await screen.findByText('Please deposit 250,000,000 VND instead.')).toBeOnTheScreen();
  await waitFor(() => expect(screen.getByTestId('fiat-amount')).toHaveProp('value', '250,000,000'));

  goOn();
  const acb = await screen.findByTestId('btn-send-money-to-ACB');
  fireEvent.press(acb);
  // Pressed again without waiting, while the first order may still be on its way.
  fireEvent.press(acb);
  await waitFor(() => expect(moves).toContainEqual(opensDeposit));
  // toMatchObject also compares the length of an array, so a second order would fail here.
  expect(orders()).toMatchObject([
    { currency: 'vnd', fiat_amount: 250000000, payment_method: 'local_bank', from_bank_name: 'ACB' },
  ]);

  // Once the page is gone the count of requests has to stand still; a listener it left running
  // would ask the server again on messagesMissed.
  screen.unmount();
  const asked = server.requests.length;
  dispatchAction(messagesMissed()); // the deposit's own page asks for it anew
  await new Promise(resolve => setTimeout(resolve, 20));
  expect(server.requests).toHaveLength(asked);
});

test.each([
  ['2000000', true],
  ['12', false],
  ['-3', false],
  ['<b>', false],
])('an amount that comes with a link is checked like a typed one: %s', async (amount, isTaken) => {
  // The server repeats each amount back as its suggestion, so it objects to none of them: 12, -3
  // and <b> have to be stopped by the page's own check.
  takes(amount);
  await open({ params: { amount } });
  expect(screen.queryByTestId('deposit-method') !== null).toBe(isTaken);
});

test('where there is one way only, it orders nothing beside a deposit under way, however late that is known', async () => {
  takes('2000000');
  const moves = await open({
    params: { amount: '2000000' },
    ways: ['ACB'],
    underWay: fiatDeposit({ allow_create_new_deposit: true }),
  });
  // With a single bank nothing has to be pressed. An order placed before the late answer about the
  // deposit under way would show up in `orders`.
  await waitFor(() => expect(moves).toContainEqual({ ...opensDeposit, query: { unfinished: true } }));
  expect(orders()).toEqual([]);
});

test('where nobody takes the amount, nobody reads that they will see how to pay it', async () => {
  takes('2000000');
  await open({ params: { amount: '2000000' }, ways: [] });
  expect(await screen.findByText(/no way to deposit this amount/)).toBeOnTheScreen();
  expect(screen.queryByText(/how to pay/)).toBeNull();
});

test('from some banks people pay with an account of theirs, which they can add', async () => {
  const moves = await openBidv([{ id: 4, bank_name: 'BIDV', bank_account_number: '12345678', country_code: 'vn' }]);
  fireEvent.press(await screen.findByText('Add a bank account'));
  fireEvent.changeText(await screen.findByLabelText('Account number'), '0071 0012 34567');
  fireEvent.changeText(screen.getByLabelText('Name on the account'), 'TRAN THI LINH');
  // The refusal must leave the form open with its entries, since the second Save below sends them
  // without typing them again.
  server.refuses('/api/v1/bank_accounts', 'Try another one.', { method: 'POST' });
  goOn('Save');
  expect(await screen.findByText('Try another one.')).toBeOnTheScreen();

  const added = { id: 5, bank_name: 'BIDV', bank_account_number: '0071001234567', country_code: 'vn' };
  server.answers('/api/v1/bank_accounts', added, { method: 'POST' });
  goOn('Save');
  // The form closes when the account is saved, so after this the last request can be read as the
  // one that saved it.
  await waitForElementToBeRemoved(() => screen.queryByLabelText('Account number'));
  // Typed as 0071 0012 34567 and sent without the spaces.
  expect(server.requests.at(-1)?.body).toMatchObject({
    country_code: 'vn',
    bank_name: 'BIDV',
    bank_account_number: '0071001234567',
  });
  // The new account is now the chosen one, not number 4 from the list. Of its 13 digits the last
  // four stay readable behind nine asterisks.
  await waitFor(() => expect(screen.getByRole('combobox')).toHaveTextContent('*********4567'));
  goOn('Next');
  await waitFor(() => expect(moves).toContainEqual(opensDeposit));
  expect(orders()).toMatchObject([{ from_bank_name: 'BIDV', bank_account_id: 5 }]);
});

test('who has no account there is not asked for one', async () => {
  const moves = await openBidv([]);
  // The order follows from the press on the bank alone; no account has to be chosen or added
  // first.
  await waitFor(() => expect(moves).toContainEqual(opensDeposit));
  expect(orders()).toMatchObject([{ from_bank_name: 'BIDV', bank_account_id: '' }]);
});

test('nothing is ordered for somebody who went back before their accounts were there', async () => {
  await openBidv([], 50);
  act(() => void takeOwnWayBack());
  expect(await screen.findByTestId('btn-send-money-to-ACB')).toBeOnTheScreen();
  // 80 ms outlast the 50 ms by which the accounts are delayed, so they have arrived before the
  // orders are counted.
  await act(() => new Promise(resolve => setTimeout(resolve, 80)));
  expect(orders()).toEqual([]);
});

/**
 * BIDV is the bank listed in `re_use_pay_from_banks_arr`, which is why pressing it leads to the
 * accounts first, while ACB in the first test is ordered from directly. `delay` holds back the
 * list of accounts.
 */
async function openBidv(accounts: object[], delay = 0) {
  takes('2000000');
  server.answers('/api/v1/bank_accounts/', accounts, { delay });
  const moves = await open({ params: { amount: '2000000' } });
  fireEvent.press(await screen.findByTestId('btn-send-money-to-BIDV'));
  return moves;
}

test('a fee comes on top, and is explained by the tiers of the money, not of the place', async () => {
  const settings = {
    apply_fiat_deposit_fee: true,
    show_deposit_fee_countries: ['vn'],
    current_country: 'ng',
    deposit_fee_by_country: {
      vn: [
        { from: 0, to: 100000, fee: 1000 },
        { from: 100001, fee: 5000 },
      ],
      ng: [{ from: 0, fee: 1 }],
    },
  };
  await open({ settings });
  type('60000');
  // 60,000 falls into the first tier of vn, so 1,000 is added. The tier of ng, the current
  // country, would have given 60,001.
  expect(screen.getByTestId('amount-to-send')).toHaveTextContent(/61,000 VND$/);
  fireEvent.press(screen.getByTestId('fee-deposit-info-icon'));
  expect(await screen.findByText('From 0 VND to 100,000 VND: 1,000 VND')).toBeOnTheScreen();
  expect(screen.getByText('From 100,001 VND: 5,000 VND')).toBeOnTheScreen();

  type('500000000');
  goOn();
  // The fee counts towards the limit: 500,000,000 less the 5,000 of the upper tier leaves
  // 499,995,000 to enter.
  expect(await screen.findByText(/^Enter 499,995,000 VND or less/)).toBeOnTheScreen();
});

test('in India everybody has an account number of their own', async () => {
  server.answers(`${PATH}/current_virtual_bank_account`, { ifsc_code: 'HDFC1', bank_account_number: '55501' });
  // Written in capitals on purpose: the page lowers the code, so it still meets the settings kept
  // under inr.
  await open({ params: { currency: 'INR' } });
  expect(await screen.findByText('55501')).toBeOnTheScreen();
  expect(screen.getByText(/IMPS, NEFT or RTGS only/)).toBeOnTheScreen();
  expect(screen.queryByTestId('fiat-amount')).toBeNull();
});

test.each([
  [
    'closed deposits say so',
    { settings: { fiat_restrictions: { deposit: ['vnd'] } } },
    /^You can't deposit VND right now/,
  ],
  ['money without a wallet is refused', { params: { currency: 'xyz' } }, /^The XYZ wallet isn't available in Vietnam/],
])('%s', async (_, facts: Facts, words) => {
  await open(facts);
  expect(await screen.findByText(words)).toBeOnTheScreen();
  expect(screen.queryByTestId('fiat-amount')).toBeNull();
});

test('whom nobody knows yet needs no more than a phone number; documents are the other way', async () => {
  await open({ user: { phone_number_verified: false } });
  expect(await screen.findByRole('button', { name: 'Text me a code' })).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Verify with your ID instead' }));
  expect(await screen.findByText(/^Verify your identity to use your VND wallet/)).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Verify your phone number' }));
  expect(await screen.findByRole('button', { name: 'Text me a code' })).toBeOnTheScreen();
});

test('who was refused for good has the phone number alone', async () => {
  // Beside the unverified phone number only `doc_status` is set, and that alone takes the way to
  // the ID off the page.
  await open({ user: { phone_number_verified: false, doc_status: 'permanently_rejected' } });
  expect(await screen.findByRole('heading', { name: 'Verify your phone number' })).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Verify with your ID instead' })).toBeNull();
});
