/*
 * Runs the whole express page against a prepared market and a test server, from typing an amount
 * to the order, the deposit or the step that stands in the way. Each test calls open, which sets
 * the market and the answers, renders the page and fills the store with a user, two accounts and
 * exchange rates. Tests then act through the field and the buttons, and read the screen, the
 * requests kept by the server and the moves recorded by a small saga.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { takeEvery } from 'typed-redux-saga';
import { accountsFeature } from '@/core/accounts';
import { assignNewAccount } from '@/core/accounts/actions';
import { locationSlice } from '@/core/location';
import { requestUpdateLocation, stateGo } from '@/core/location/actions';
import { EventPool, handleAmmPoolsUpdate } from '@/core/market';
import { setAmmPoolState } from '@/core/market/actions';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { PageLocation } from '@/navigation/location/PageLocation';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { openSwapMarket } from '@/testing/swapMarket';
import { coinAccount, fiatAccount } from '@/testing/wallet';
import { updateSelectedCoin } from '../actions';
import { vantorixExpress } from '../slice';
import ExpressPage, { features } from '.';

const ORDERS = '/api/v1/amm_orders';
/**
 * Keyed by the user's doc_status. Amounts in dong are measured against these at the rate 0.00004,
 * so 30,000,000 VND counts as 1,200.
 */
const quotas = {
  empty: { daily: '1000', monthly: '5000' },
  awaiting_review: { daily: '2000', monthly: '10000' },
  verified: { daily: '20000', monthly: '200000' },
};
const terms = { cashback_percentage: '1', min_volume_usdt: '20', max_cashback_usdt: '5' };
const voucher = { id: 1, code: 'BACK1', title: '1% back', type: 'swap', status: 'active', ...terms };

/** 1 BTC costs 1,250,000,000 dong, and Linh has ten million. */
function openMarket(settings: object) {
  // The settings are spread last, so a test can replace the quotas as well as add to them.
  openSwapMarket({ express_trade_quotas: quotas, ...settings });
  const pool = { id: 2, token0: 'btc', token1: 'vnd', price: 1_250_000_000, liquidity: 1e9, fee: '0.003' };
  handleAmmPoolsUpdate({ poolState: pool });
  // One pool serves both directions. Its token0 is btc, so zero_for_one is true for selling btc
  // and false for buying it.
  EventPool.swapRoutes.setState(() => ({
    routes: { btc_vnd: [[{ pool_id: 2, zero_for_one: true }]], vnd_btc: [[{ pool_id: 2, zero_for_one: false }]] },
  }));
}

/**
 * Market and answers are set before the page is rendered, so that what it asks for on mounting
 * finds an answer. Tests override the user, the settings, the address, the coin or the order book
 * levels.
 */
async function open(user = {}, settings = {}, query = {}, coin = 'btc', priceLevels: object[] = []) {
  openMarket(settings);
  server.answers('/api/v1/order_books', { btc_vnd: '0.25' });
  server.answers('/api/v1/order_book_levels', { btc_vnd: { priceLevels } });
  server.answers('/api/v1/accumulated_price_ladders', {});
  server.answers(ORDERS, { amm_orders: [], meta: {} });
  server.answers('/api/v1/user/user_vouchers', { user_vouchers: [voucher] });
  server.answers('/api/v1/users/coin_accounts', [coinAccount('btc', '0.5')]);
  server.answers('/api/v1/fiat_accounts', { fiat_accounts: [fiatAccount('10000000')] });
  // Holds the whole payload of a stateGo, but just the query of a requestUpdateLocation;
  // expectations below have these two shapes.
  const moves: unknown[] = [];
  function* watchMoves() {
    yield* takeEvery(stateGo, ({ payload }) => void moves.push(payload));
    yield* takeEvery(requestUpdateLocation, ({ payload }) => void moves.push(payload.query));
  }
  const { store } = renderApp(
    <PageLocation value={{ type: 'root.vantorixExpress.home', payload: {}, query, search: '', pathname: '' }}>
      <ExpressPage />
    </PageLocation>,
    { slices: [locationSlice], routines: { watchMoves } },
    sessionFeature,
    accountsFeature,
    ...(features ?? []),
  );
  // The rates agree with the pool: 50,000 / 0.00004 is 1,250,000,000 dong for one BTC.
  const rates = { token0_exchange_rate: 50_000, token1_exchange_rate: 0.00004 };
  await act(async () => {
    store.dispatch(
      setCurrentUser({ id: 3, username: 'linh', phone_number_verified: true, doc_status: 'verified', ...user }),
    );
    store.dispatch(assignNewAccount({ account: fiatAccount('10000000') }));
    store.dispatch(assignNewAccount({ account: coinAccount('btc', '0.5') }));
    store.dispatch(setAmmPoolState({ 2: { id: 2, token0: 'btc', token1: 'vnd', ...rates } }));
    // token1_exchange_rate is written after the spread, so the dong rate is replaced by 1 for
    // usdt.
    store.dispatch(setAmmPoolState({ 1: { id: 1, token0: 'btc', token1: 'usdt', ...rates, token1_exchange_rate: 1 } }));
    // An empty name leaves the slice with the coin it starts with.
    if (coin) store.dispatch(updateSelectedCoin(coin));
  });
  return { store, moves };
}
/**
 * The label is matched by its beginning, so the same helper finds the field for buying and for
 * selling.
 */
const field = () => screen.getByLabelText(/I want to/);
const type = (text: string) => act(async () => fireEvent.changeText(field(), text));
const press = async (name: string | RegExp) => {
  const button = await screen.findByRole('button', { name });
  await act(async () => fireEvent.press(button));
};
/**
 * The list of orders is read from the same path, so the method has to be compared too.
 */
const sent = () => server.requests.filter(({ method, path }) => method === 'POST' && path === ORDERS);

test('one amount and one look buy a coin, once; then the amount is gone and the order stands below', async () => {
  await open();
  await type('5000000');
  const result = screen.getByTestId('express-result').props.children;
  // 5,000,000 × 0.997 / 1,250,000,000 is 0.003988 BTC: the pool's fee of 0.003 is taken off first.
  expect(Number(result)).toBeCloseTo((5_000_000 * 0.997) / 1_250_000_000, 7);
  await press('Buy for 5,000,000 VND');
  const sheet = await screen.findByTestId('express-confirm');
  // The first button only opens the sheet; an order posted by now would have skipped the look at
  // it.
  expect(sent()).toEqual([]);

  const order = { id: 1, ref: 'AMM1', status: 'pending', source_coin: 'vnd', destination_coin: 'btc' };
  const listed = { ...order, source_amount: '5000000', created_at_timestamp: 1_700_000_000 };
  // The 20 ms keep the first order under way while the second press arrives.
  server.answers(ORDERS, order, { method: 'POST', delay: 20 });
  server.answers(ORDERS, { amm_orders: [listed], meta: {} });
  const buy = within(sheet).getByRole('button', { name: 'Buy for 5,000,000 VND' });
  // Both presses share one act, so the second meets the button before the page has had a chance to
  // disable or remove it.
  await act(async () => {
    fireEvent.press(buy);
    fireEvent.press(buy);
  });
  await waitFor(() => expect(field().props.value).toBe(''));
  expect(await screen.findByTestId('vantorix-express-status-badge')).toHaveTextContent('In progress');
  // Comparing the whole list proves two things at once: what the order contains, and that the
  // double press sent a single one.
  expect(sent().map(({ body }) => body)).toEqual([
    {
      source: 'vantorix_express',
      source_coin: 'vnd',
      destination_coin: 'btc',
      source_amount: '5000000',
      estimated_destination_amount: expect.anything(),
      request_key: expect.any(String),
    },
  ]);
});

test('an amount is promised what the order books give, not only the pools, and nothing before they are there', async () => {
  const opened = open({}, {}, {}, 'btc', [{ price: '1000000000', amount: '1' }]);
  // open runs up to its first await before it returns, so the page is already rendered when the
  // order books are emptied here.
  EventPool.orderBooks.setState(() => ({ states: {}, hasAll: false }));
  await opened;
  await type('5000000');
  // At 1,000,000,000 a coin, 5,000,000 VND buys 0.005 BTC, and 0.9975 of that is 0.0049875. The
  // pool alone would give 0.003988, so the two sources can't be confused.
  await waitFor(() =>
    expect(Number(screen.getByTestId('express-result').props.children)).toBeCloseTo(0.005 * 0.9975, 7),
  );
  // While the books are incomplete the page has to wait, not claim that there is no price.
  expect(screen.queryByText(/No price/)).toBeNull();
});

test('a refused sale keeps its amount, says why, and asks for the vouchers anew', async () => {
  await open();
  await act(async () => fireEvent.press(screen.getByTestId('express-tab-sell')));
  await press('Voucher: Choose a voucher');
  await press('Use');
  await type('0.0001'); // five dollars' worth: too little for the voucher
  await press('Sell 0.0001 BTC');
  const sheet = await screen.findByTestId('express-confirm');
  // At 50,000 a coin, 0.0001 BTC is worth 5, and the voucher's min_volume_usdt is 20.
  expect(within(sheet).getByTestId('voucher-cashback')).toHaveTextContent(/too small/);
  server.refuses(ORDERS, 'The price has changed.', { method: 'POST' });
  await act(async () => fireEvent.press(within(sheet).getByRole('button', { name: 'Sell 0.0001 BTC' })));
  expect(await screen.findByText('The price has changed.')).toBeOnTheScreen();
  expect(field().props.value).toBe('0.0001');
  // The voucher is still chosen, but one that doesn't apply must not go out with the order, hence
  // null.
  expect(sent()[0]?.body).toMatchObject({ source_coin: 'btc', destination_coin: 'vnd', voucher_code: null });
  // One request comes with opening the page, the second with the refusal.
  expect(server.requests.filter(({ path }) => path.startsWith('/api/v1/user/user_vouchers'))).toHaveLength(2);
});

test('somebody whose wallet holds too little pays in what is missing, and not a second time', async () => {
  const options = [{ payment_method: 'local_bank', transacting_name: 'Vietcombank' }];
  server.answers('/api/v2/banking/available_deposit_methods', { deposit_options: options });
  server.answers('/api/v1/fiat_deposits/current_fiat_deposit', null);
  server.answers('/api/v1/fiat_deposits/', { id: 7, currency: 'vnd' }, { method: 'POST' });
  const { moves } = await open();
  await type('12000000');
  await press('Buy for 12,000,000 VND');
  await waitFor(() =>
    expect(moves).toContainEqual(expect.objectContaining({ type: 'root.fiatDepositDetails', payload: { id: 7 } })),
  );
  const [{ body } = {}] = server.requests.filter(({ path }) => path === '/api/v1/fiat_deposits/');
  // The wallet holds 10,000,000 of the 12,000,000 VND, so 2,000,000 are to be deposited, while
  // sourceData keeps the full amount of the order.
  expect(body).toMatchObject({
    currency: 'vnd',
    fiat_amount: 2_000_000,
    source: 'vantorix_express',
    sourceData: { destination_coin: 'btc', source_amount: '12000000' },
  });
  // With money missing, the press leads to a deposit and must not post an order as well.
  expect(sent()).toEqual([]);

  // From here the server reports deposit 7 as the current one, so the second press should lead
  // back to it although a new one would be allowed.
  server.answers('/api/v1/fiat_deposits/current_fiat_deposit', { id: 7, allow_create_new_deposit: true });
  // Both arrays are emptied in place: the saga holds on to moves itself, and the expectations
  // below should see the second round alone.
  server.requests.length = 0;
  moves.length = 0;
  await press('Buy for 12,000,000 VND');
  fireEvent.press(await screen.findByText('Vietcombank'));
  await waitFor(() => expect(moves).toEqual([expect.objectContaining({ type: 'root.fiatDepositDetails' })]));
  expect(server.requests.filter(({ method }) => method === 'POST')).toEqual([]);
});

test('an order that the address names is entered, once', async () => {
  const { moves } = await open({}, {}, { type: 'buy', amount: '2000000' });
  expect(field().props.value).toBe('2,000,000');
  // The amount is taken out of the address once it is entered, and this is the single move that
  // opening the page makes.
  expect(moves).toEqual([{ amount: undefined }]);
  await act(async () => fireEvent.press(screen.getByTestId('express-tab-sell')));
  // Changing the side writes it into the address too, which would otherwise still say "buy".
  expect(moves.at(-1)).toMatchObject({ type: 'sell' });
});

test('an amount of money is entered to buy for, and never as coins to sell', async () => {
  // The address names no side here, and an amount without one is taken as one to buy for.
  await open({}, {}, { amount: '2000000', currency: 'VND' });
  expect(field().props.value).toBe('2,000,000');
  // The first page has to go, or the queries below would find the fields of both.
  screen.unmount();
  await open({}, {}, { type: 'sell', amount: '2000000', currency: 'VND' });
  expect(screen.getByRole('tab', { name: 'Sell', selected: true })).toBeOnTheScreen();
  // VND is money and the side is "sell", so the page switches the side but drops the amount
  // instead of offering two million coins.
  expect(field().props.value).toBe('');
});

test('the least amount is told in what was typed', async () => {
  await open();
  await type('100');
  await press('Buy for 100 VND');
  expect(await screen.findByText('Enter 2,500 VND or more.')).toBeOnTheScreen();
  // The bound itself is accepted: 2,500 VND × 0.00004 is 0.1, while the 100 VND before came to
  // 0.004.
  await type('2500');
  await press('Buy for 2,500 VND');
  expect(await screen.findByTestId('express-confirm')).toBeOnTheScreen();
});

test('somebody who trades more than their documents allow is asked for them', async () => {
  await open({ doc_status: 'empty' });
  // 30,000,000 VND counts as 1,200, above the daily 1,000 without documents. The wallet is short
  // as well, so this also shows that the documents are asked for before a deposit.
  await type('30000000');
  await press('Buy for 30,000,000 VND');
  expect(await screen.findByTestId('express-identity')).toHaveTextContent(/1,000/);
});

// 100,000,000 VND counts as 4,000: too much for 2,000 a day while documents are awaited, but
// within the 20,000 of a verified user, so waiting helps. 1,000,000,000 VND counts as 40,000,
// beyond even that, so a smaller amount is the one way on.
test.each([
  ['awaiting_review', '100,000,000', /come back once it's verified/],
  ['awaiting_review', '1,000,000,000', /^Your limits.*Choose a smaller amount\./],
  ['empty', '1,000,000,000', /^Your limits.*Choose a smaller amount\./],
])(
  'nobody sends documents or waits for them (%s) for an amount that they never allow: %s',
  async (doc_status, amount, words) => {
    await open({ doc_status });
    // The field takes bare digits, while the button shows the same amount with its commas.
    await type(amount.replaceAll(',', ''));
    await press(`Buy for ${amount} VND`);
    expect(await screen.findByTestId('express-identity')).toHaveTextContent(words);
  },
);

test('while money can not be deposited nobody is sent to deposit the rest', async () => {
  // The wallet holds 10,000,000 VND, so 11,000,000 would normally lead to a deposit of the rest;
  // the restriction leaves the plain refusal.
  await open({}, { fiat_restrictions: { deposit: ['vnd'] } });
  await type('11000000');
  expect(screen.queryByText(/Deposit the rest/)).toBeNull();
  await press('Buy for 11,000,000 VND');
  expect(await screen.findByText("You don't have enough VND available.")).toBeOnTheScreen();
});

test('nor is anybody who sells a coin that never comes from outside', async () => {
  // With btc absent from this list, the missing 0.1 BTC can't be deposited, and the page must not
  // offer it.
  await open({}, { depositable_and_withdrawable_coins: ['eth'] });
  await act(async () => fireEvent.press(screen.getByTestId('express-tab-sell')));
  await type('0.6'); // there is half a coin
  expect(screen.queryByText(/Deposit the rest/)).toBeNull();
  await press('Sell 0.6 BTC');
  expect(await screen.findByText("You don't have enough BTC available.")).toBeOnTheScreen();
});

test('whoever sells in India reads what arrives once the tax is kept', async () => {
  await open({}, { current_country: 'in', tds_deduction_enabled: true });
  await act(async () => fireEvent.press(screen.getByTestId('express-tab-sell')));
  await type('0.1');
  // This is 124,625,000 VND after the pool's fee. One percent of it is 1,246,250, which is the tax
  // that the pattern for the sheet accepts.
  const whole = 0.1 * 1_250_000_000 * 0.997;
  // The result is shown with commas, which Number would turn into NaN.
  const promised = () => Number(String(screen.getByTestId('express-result').props.children).replaceAll(',', ''));
  expect(promised() / whole).toBeCloseTo(0.99, 3);
  await press('Sell 0.1 BTC');
  expect(await screen.findByTestId('express-confirm')).toHaveTextContent(/Tax \(TDS\)1,24\d,\d{3} VND/);
});

test('nor does somebody in India deposit coins for money that the tax takes', async () => {
  // The quotas are emptied because 0.6 BTC counts as 30,000, above the 20,000 a day of a verified
  // user, and the limits would come before the deposit.
  await open(
    { doc_status: 'verified' },
    { current_country: 'in', tds_deduction_enabled: true, express_trade_quotas: {} },
  );
  await act(async () => fireEvent.press(screen.getByTestId('express-tab-sell')));
  await type('0.6'); // there is half a coin
  // Read before the press, so that the next step can be held to the same promise.
  const promised = `${screen.getByTestId('express-result').props.children} VND`;
  await press('Sell 0.6 BTC');
  // 0.6 less the 0.5 in the wallet. The tax is kept from the money received, so it must not raise
  // this figure.
  expect(screen.getByText('0.1 BTC')).toBeOnTheScreen(); // what to deposit
  expect(await screen.findByText(promised)).toBeOnTheScreen();
});

// The pool holds 2.83 BTC for the one, and 35.4 million dong for the other, who pays for 22% fewer coins.
test.each([
  ['sell', 1e5, '0.3', 'Sell 0.3 BTC', /makes the price 9\.\d+% worse/],
  ['buy', 1e3, '10000000', 'Buy for 10,000,000 VND', /makes the price 28\.\d+% worse/],
])(
  'an amount that spoils its own price is not ordered unawares: %s',
  async (side, liquidity, amount, button, words) => {
    // open sets a liquidity of 1e9, at which these amounts hardly move the price; the pool is
    // therefore replaced afterwards, with the same id and price. Both amounts stay within the
    // wallet, so no deposit comes first.
    await open();
    await act(async () => {
      const pool = { id: 2, token0: 'btc', token1: 'vnd', price: 1_250_000_000, liquidity, fee: '0.003' };
      handleAmmPoolsUpdate({ poolState: pool });
    });
    await act(async () => fireEvent.press(screen.getByTestId(`express-tab-${side}`)));
    await type(amount);
    await press(button);
    expect(await screen.findByTestId('express-confirm')).toHaveTextContent(words);
  },
);

test('somebody without a proven number proves it first, and comes back to the same coin', async () => {
  const { moves } = await open({ phone_number_verified: false });
  await type('100000');
  await press('Buy for 100,000 VND');
  // The query carries the coin, since that is how the way back finds it again.
  expect(moves).toContainEqual(
    expect.objectContaining({ type: 'root.vantorixExpress.surePhoneNumberVerification', query: { currency: 'btc' } }),
  );
  expect(screen.queryByTestId('express-confirm')).toBeNull();
});

test('whoever sells the usual coin and comes back to it by name finds their amount', async () => {
  // The empty name skips the selection in open, so the page works with the coin that the slice
  // starts with.
  const { store } = await open({}, {}, {}, '');
  await act(async () => fireEvent.press(screen.getByTestId('express-tab-sell')));
  await type('25');
  // Naming the coin that is already in use must not count as a change: the 25 typed before has to
  // survive it.
  await act(async () => void store.dispatch(updateSelectedCoin('usdt')));
  expect(vantorixExpress.select(store.getState())).toMatchObject({ selectedCoin: 'usdt', amount: '25' });
});
