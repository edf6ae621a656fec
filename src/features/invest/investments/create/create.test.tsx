/*
 * Runs the form and the page that sends the investment against a fake server, from typing an
 * amount to the details of what was opened. The two pages are opened one after the other and
 * unmounted between, so only what was stored carries the investment across. Most cases turn on
 * that: it must survive a login or a reload, be sent once, and not reach another user. The
 * recorded navigations and the posted orders are what the tests look at, and both build up while a
 * test runs.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { takeEvery } from 'typed-redux-saga';
import { COIN_CURRENCY_CONFIG, SERVER_ENV, setEnvConfig } from '@/core/env/globals';
import { locationSlice } from '@/core/location';
import { stateGo } from '@/core/location/actions';
import { handleAccumulatedPriceLaddersUpdate } from '@/core/market';
import { logUserOut, setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { openWalletMarket } from '@/testing/wallet';
import InvestmentCreate, { features } from '.';
import { onValidate } from './form/onValidate';
import InvestmentCreateProceed, { features as proceedFeatures } from './proceed';
import { createInvestment } from './proceed/actions';
import { pendingInvestmentStore } from './proceed/pendingInvestmentStore';

/**
 * The amounts in the tests depend on these: 10 is the minimum of the validation cases, and 1.6
 * belongs to the liquidation figures of the loan.
 */
const settings = {
  invest_counter_coin: 'usdt',
  global_investment_limit_usd: 10_000,
  investment_min_usd: 10,
  margin_liquidation_ratio: { '2x': 1.6 },
};
const linh = { id: 3, username: 'linh' };

/** One SOL costs so many USDT, however many are bought. */
const setPrice = (price: number) =>
  handleAccumulatedPriceLaddersUpdate({ pair: 'solusdt', asks: [{ price, amount: 1e6, valuation: price * 1e6 }] });

/**
 * Each target the app wanted to go to since the last open(), in order. The pages don't really
 * change; a test opens the next one itself.
 */
let moves: { type: string }[];
/** Closes the page that is open. */
let leave: () => void;
function open(Page: typeof InvestmentCreate | typeof InvestmentCreateProceed, user?: typeof linh) {
  moves = [];
  function* watchMoves() {
    yield* takeEvery(stateGo, ({ payload }) => void moves.push(payload));
  }
  // The features of both pages are registered whichever is shown, so an action of one is also
  // handled while the other is open.
  const app = renderApp(
    <Page match={{ params: { coin: 'sol' } } as never} />,
    { slices: [locationSlice], routines: { watchMoves } },
    sessionFeature,
    ...(features ?? []),
    ...(proceedFeatures ?? []),
  );
  leave = app.unmount;
  // The login follows the first render, so a page is seen by a stranger for a moment even when a
  // user is given.
  if (user) act(() => void app.store.dispatch(setCurrentUser(user)));
  return app;
}
const field = (name: string) => screen.findByTestId(name);
const type = async (name: string, text: string) => fireEvent.changeText(await field(name), text);
const press = async (name: string) => {
  const button = await screen.findByRole('button', { name });
  // The async act lets promises that the press has started settle before the test goes on.
  await act(async () => fireEvent.press(button));
};
/**
 * Counts over the whole test, across all pages opened in it. That is how a second sending would be
 * noticed.
 */
const orders = () => server.requests.filter(({ method, path }) => method === 'POST' && path === '/api/v1/investments');

beforeEach(async () => {
  // The pending investment is kept here and would otherwise fill the form of the next test.
  await AsyncStorage.clear();
  openWalletMarket(settings);
  // Passes the server settings on and sets the digits, which is why the texts below read "120.00
  // USDT" and "4.0000 SOL".
  setEnvConfig({
    serverEnv: SERVER_ENV,
    coinCurrencyConfig: { ...COIN_CURRENCY_CONFIG, precision_digits: { usdt: 2, sol: 4 } },
  });
  // Only SOL gets a price. The tests that calculate amounts therefore use SOL.
  setPrice(50);
  server.answers('/api/v1/altcoins', [
    { currency: 'sol', name: 'Solana' },
    { currency: 'ada', name: 'Cardano' },
  ]);
  server.answers('/api/v1/coin_articles', { coin_articles: [], meta: {} });
  server.answers('/api/v1/users/coin_accounts', []);
  server.answers('/api/v1/accumulated_price_ladders', {});
});

// The boundaries are meant exactly: 1000 passes and 1,001 doesn't. The comma separates thousands,
// as 1.001 would be answered with the minimum. The last row breaks both bounds, and the minimum is
// named first.
test.each([
  [{}, '', "This can't be empty."],
  [{}, '0', 'Enter 10 or more.'],
  [{ investment_min_usd: 0 }, '0', 'Enter more than 0.'],
  [{}, '1000', undefined],
  [{}, '1,001', 'This is too much for one investment. Enter less.'],
  [{ investment_min_usd: 2000 }, '1500', 'Enter 2000 or more.'],
])('with %p the amount "%s" is answered by %p', (own, counterAmount, message) => {
  // onValidate gets nothing but the amount, so the limits have to be in the settings before it is
  // called.
  setEnvConfig({ serverEnv: { ...settings, ...own } });
  expect(onValidate({ counterAmount })).toEqual(message ? { counterAmount: message } : {});
});

test('money and coins follow each other and the price, and a loan says what it can cost before anybody confirms it', async () => {
  open(InvestmentCreate, linh);
  // At a price of 50, 100 USDT buy 2 SOL, and below 3 SOL cost 150 USDT.
  await type('counterAmount', '100');
  await waitFor(async () => expect((await field('baseAmount')).props.value).toBe('2'));
  await type('baseAmount', '3');
  await waitFor(async () => expect((await field('counterAmount')).props.value).toBe('150'));
  // The field typed in last stays and the other one moves: 3 SOL at 60 are 180 USDT.
  act(() => setPrice(60));
  await waitFor(async () => expect((await field('counterAmount')).props.value).toBe('180'));

  await type('counterAmount', '120');
  // The loan doubles the money, not the amount typed: 120 of one's own and 120 borrowed buy 240 /
  // 60 = 4 SOL.
  fireEvent.press(screen.getByTestId('leverage-2'));
  await waitFor(async () => expect((await field('baseAmount')).props.value).toBe('4'));
  // The two 48s are different figures. At 48 the 4 SOL are worth 192, and after the loan of 120
  // there are 72 left, which is 48 less than the 120 put in.
  const risk = 'That is when 1 SOL costs about 48.00 USDT. You then lose about 48.00 USDT of your 120.00 USDT';
  expect(screen.getByText(new RegExp(risk))).toBeOnTheScreen();
  await press('Invest');
  const sheet = within(await screen.findByTestId('invest-confirm'));
  expect(sheet.getByText(/with borrowed money/)).toBeOnTheScreen();
  // The form showed the same sentence before; here it is looked for within the sheet only.
  expect(sheet.getByText(new RegExp(risk))).toBeOnTheScreen();
  expect(sheet.getByText('4.0000 SOL')).toBeOnTheScreen();
});

test('another coin begins without amounts, and the same one keeps them', async () => {
  open(InvestmentCreate, linh);
  await type('counterAmount', '100');
  fireEvent.press(screen.getByTestId('btn-select-altcoin'));
  fireEvent.press(await screen.findByTestId('sol-item'));
  expect((await field('counterAmount')).props.value).toBe('100');
  fireEvent.press(screen.getByTestId('btn-select-altcoin'));
  // The address still names SOL, so the form isn't mounted anew. The empty amount comes from the
  // dialog's choice alone.
  fireEvent.press(await screen.findByTestId('ada-item'));
  expect(await screen.findByText("You're investing in Cardano")).toBeOnTheScreen();
  await waitFor(async () => expect((await field('counterAmount')).props.value).toBe(''));
});

/** Confirms 100 USDT in the form, and closes the app's page. */
async function confirm(user?: typeof linh) {
  open(InvestmentCreate, user);
  await type('counterAmount', '100');
  await press('Invest');
  // The sheet's button has the amount in its name, which tells it from the form's "Invest".
  await press('Invest 100 USDT');
  await waitFor(() => expect(moves).not.toEqual([]));
  // leave() and the next open() would lose these moves, as open() starts a new array.
  const went = moves;
  leave();
  return went;
}

// A stranger is sent to the login instead of the proceeding page. Opening that page as a user then
// sends the stored investment by itself.
test('what a stranger has confirmed is opened after the login, without another press, and only once', async () => {
  expect((await confirm())[0]).toMatchObject({ type: 'root.login' });
  server.answers('/api/v1/investments', { ref: 'INV7' }, { method: 'POST' });
  open(InvestmentCreateProceed, linh);
  await waitFor(() => expect(moves).toEqual([{ type: 'root.investmentDetails', payload: { ref: 'INV7' } }]));
  expect(orders().map(({ body }) => body)).toMatchObject([
    { baseCoin: 'sol', counterAmount: '100', baseAmount: '2', marginLeverage: 1 },
  ]);
  leave();

  // The second opening stands for a return to the page. The stored investment is used up, so the
  // count stays at one.
  open(InvestmentCreateProceed, linh);
  await waitFor(() => expect(server.requests.length).toBeGreaterThan(0));
  // Gives pending work a turn before the check that nothing more was sent; without it the check
  // could pass too early.
  await act(async () => {});
  expect(orders()).toHaveLength(1);
});

// The refusal leads back to the form with the same coin, and the amount must still be there. Yet
// opening the proceeding page again must not send it a second time.
test('a refused investment fills the form again, and is sent only by another press', async () => {
  expect(await confirm(linh)).toEqual([{ type: 'root.investmentCreateProceed', query: { coin: 'sol' } }]);
  server.refuses('/api/v1/investments', 'Closed for an hour.', { method: 'POST' });
  open(InvestmentCreateProceed, linh);
  await waitFor(() => expect(moves).toEqual([{ type: 'root.investmentCreate', payload: { coin: 'sol' } }]));
  leave();

  open(InvestmentCreateProceed, linh); // the browser's way back
  await act(async () => {});
  expect(orders()).toHaveLength(1);
  leave();
  open(InvestmentCreate, linh);
  expect((await field('counterAmount')).props.value).toBe('100');
});

test('a page that is loaded anew before the answer came asks what became of the investment', async () => {
  await confirm(linh);
  // Long enough for the page to be closed while the answer is still awaited.
  server.answers('/api/v1/investments', { ref: 'INV7' }, { method: 'POST', delay: 2000 });
  open(InvestmentCreateProceed, linh);
  await waitFor(() => expect(orders()).toHaveLength(1));
  leave();

  // The key sent with the order is what the outcome is asked by, so the fake answer has to stand
  // under exactly this key.
  const [{ request_key }] = orders().map(({ body }) => body as { request_key: string }) as [{ request_key: string }];
  server.answers(`/api/v1/requests/${request_key}/outcome`, { answer: { ref: 'INV7' } }, { method: 'POST' });
  open(InvestmentCreateProceed, linh);
  await waitFor(() => expect(moves).toEqual([{ type: 'root.investmentDetails', payload: { ref: 'INV7' } }]));
  // The reference came from the outcome, not from a repeated order, which could have opened a
  // second investment.
  expect(orders()).toHaveLength(1);
});

// The first answer is held back for 300 ms, and the second investment is prepared and sent
// meanwhile. A routine that dropped the new order while busy with the old would fail here.
test('who goes back while one investment is being opened and confirms another gets both', async () => {
  await confirm(linh);
  server.answers('/api/v1/investments', { ref: 'INV7' }, { method: 'POST', delay: 300 });
  const { store } = open(InvestmentCreateProceed, linh);
  await waitFor(() => expect(orders()).toHaveLength(1));

  const another = { baseCoin: 'ada', counterAmount: '20', baseAmount: '1', marginLeverage: 1 as const };
  await pendingInvestmentStore.prepare(another);
  server.answers('/api/v1/investments', { ref: 'INV8' }, { method: 'POST' });
  act(() => void store.dispatch(createInvestment(another)));
  await waitFor(() => expect(moves).toContainEqual({ type: 'root.investmentDetails', payload: { ref: 'INV8' } }));
  expect(orders().map(({ body }) => (body as typeof another).baseCoin)).toEqual(['sol', 'ada']);
  // Both orders were sent, but the user is led to the second investment and not to the first.
  expect(moves).not.toContainEqual(expect.objectContaining({ payload: { ref: 'INV7' } }));
});

test('nobody else finds what somebody confirmed before they left', async () => {
  await confirm(linh);
  // Opened without a user, so the stored investment isn't sent before the logout is dispatched.
  const { store } = open(InvestmentCreateProceed);
  act(() => void store.dispatch(logUserOut()));
  await act(async () => {});
  expect(orders()).toEqual([]);
  leave();
  open(InvestmentCreate, { id: 4, username: 'arjun' });
  expect((await field('counterAmount')).props.value).toBe('');
});

test('nobody else finds what somebody confirmed when their session ends before the answer comes', async () => {
  await confirm(linh);
  // The delay leaves time to log out while the order is on its way; the 401 arrives after that.
  server.answers('/api/v1/investments', {}, { method: 'POST', status: 401, delay: 50 });
  const { store } = open(InvestmentCreateProceed, linh);
  await waitFor(() => expect(orders()).toHaveLength(1));
  act(() => void store.dispatch(logUserOut()));
  // The investment is back in the storage as confirmed, so the empty form below can't be explained
  // by missing data. getItem gives null for an absent key, hence the empty string.
  await waitFor(async () => expect((await AsyncStorage.getItem('pendingInvestment')) ?? '').toContain('confirmed'));
  leave();
  open(InvestmentCreate, { id: 4, username: 'arjun' });
  expect((await field('counterAmount')).props.value).toBe('');
});

// The form stays mounted throughout, so it can't be emptied by a new mount. It has to notice on
// coming to the front that its investment is gone.
test('a phone keeps the form below the new investment, and it is empty for whoever comes back', async () => {
  const { rerender, store } = open(InvestmentCreate, linh);
  const show = (isInFront: boolean) =>
    rerender(
      <Provider store={store}>
        <FocusedContext value={isInFront}>
          <InvestmentCreate match={{ params: { coin: 'sol' } } as never} />
        </FocusedContext>
      </Provider>,
    );
  // Shown once before anything is typed. From then on each call renders the same tree with another
  // focus value, and the form keeps its state.
  show(true);
  await type('counterAmount', '100');
  show(false);
  show(true); // somebody only looked at another page
  expect((await field('counterAmount')).props.value).toBe('100');

  await press('Invest');
  await press('Invest 100 USDT');
  await waitFor(() => expect(moves).not.toEqual([]));
  show(false);
  // Cleared while the form is in the background, so that it finds no pending investment when it
  // comes to the front again.
  await AsyncStorage.clear(); // it was opened
  show(true);
  await waitFor(async () => expect((await field('counterAmount')).props.value).toBe(''));
});
