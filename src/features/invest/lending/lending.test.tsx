/*
 * Runs the lending pages against a simulated server and a real store, and checks what somebody
 * reads and can press. Each test calls open, which lays out the server's answers, renders a page
 * with its features and then sets the location and the user. Most figures rest on one loan: 2,000
 * USDT owed against BTC worth 5,000, which may be borrowed against up to 75 % and is sold at 85 %.
 * Tests change the type, the position, the wallet or the price to move away from that.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { takeEvery } from 'typed-redux-saga';
import { accountsFeature } from '@/core/accounts';
import { COIN_CURRENCY_CONFIG } from '@/core/env/globals';
import { locationSlice } from '@/core/location';
import { locationChanged, stateGo } from '@/core/location/actions';
import { handleExchangeRateUpdate } from '@/core/market';
import { marketFeature } from '@/core/market/feature';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { coinAccount, openWalletMarket, rates } from '@/testing/wallet';
import { COLORS } from '@/ui/kit/config/colors';
import { lendingRequest, position, reserve } from './example';
import FormPage, { features as formFeatures } from './form';
import MyAssetsPage, { features as myFeatures } from './my-assets';
import { fetchMyAssetList } from './my-assets/actions';
import { myAssetList } from './my-assets/slice';
import PoolPage, { features as poolFeatures } from './pool';
import type { LendingPosition, LendingType } from './records';
import RequestPage, { features as requestFeatures } from './transaction-detail';
import { getDetails } from './transaction-detail/actions';

const PATH = '/api/v1/lending_requests';
/**
 * The base of each location that the tests dispatch; they put their own query over it.
 */
const location = { type: 'root.lending.forms', payload: {}, search: '', pathname: '/lending/vn/forms', query: {} };

interface Opening {
  signedIn?: boolean;
  held?: LendingPosition;
  type?: LendingType;
  /** What their wallet has, in USDT. */
  wallet?: string;
}

/**
 * The answers are laid out before the page renders, because its features may ask as soon as they
 * start. A test that needs another answer from the start gives it before it calls this.
 */
function open(
  page: ReactElement,
  features: object[] = [],
  { signedIn = true, held = position, type, wallet = '80' }: Opening = {},
) {
  openWalletMarket({ published_features: { lending: true } });
  Object.assign(COIN_CURRENCY_CONFIG, { coefficient: { btc: 50000, usdt: 1 } });
  // Two tests lean on the USDT figures: 901 is just more than the 900 that can be borrowed, and
  // the rate of 0.03 differs from that of BTC, so that sorting has something to do.
  server.answers('/api/v1/lending_reserves', {
    lending_reserves: [reserve('btc'), reserve('usdt', { borrow_apy: '0.03', available_liquidity: '900' })],
  });
  server.answers(`${PATH}/my_assets`, held);
  server.answers('/api/v1/coin_accounts/me', coinAccount('usdt', wallet));
  // Collects where the page wants to go, so that a test can check the target of a press.
  const moves: { type: string }[] = [];
  const watchMoves = function* () {
    yield* takeEvery(stateGo, ({ payload }) => void moves.push(payload));
  };
  const base = [sessionFeature, accountsFeature, marketFeature, { slices: [locationSlice], routines: { watchMoves } }];
  // The market feature is in the base already, and the form lists it too; without this filter it
  // would be handed over twice.
  const own = features.filter(one => one !== marketFeature);
  const { store } = renderApp(page, ...base, ...own);
  act(() => {
    // Without a type the query stays empty, and the form then lends: the first test posts a supply
    // this way.
    store.dispatch(locationChanged({ ...location, query: type ? { type } : {} }));
    if (signedIn) store.dispatch(setCurrentUser({ id: 3, username: 'linh' }));
  });
  return { store, moves };
}
const match = (params: object) => ({ match: { params }, location });
const openForm = (opening?: Opening) => open(<FormPage {...match({ currency: 'usdt' })} />, formFeatures, opening);
/**
 * The awaited act lets the updates that follow the typing finish before the next line reads the
 * screen.
 */
const type = (text: string) => act(async () => fireEvent.changeText(screen.getByTestId('amount'), text));
const submit = () => screen.getByTestId('lending-submit');
const posted = () => server.requests.filter(({ method, path }) => method === 'POST' && path === PATH);

test('an amount is sent once, and stands as done when the pool says so', async () => {
  // The 30 ms keep the first sending under way while the other presses come.
  server.answers(PATH, lendingRequest(), { method: 'POST', delay: 30 });
  server.answers(`${PATH}/LEND7`, lendingRequest({ status: 'processed', processed_amount: '50' }));
  openForm();
  await screen.findByText('Available: 80.00 USDT');
  // The wallet holds 80, so 90 is refused on the button itself, before anything is sent.
  await type('90');
  expect(submit()).toHaveTextContent('Not enough available');
  await type('50');
  expect(submit()).toHaveTextContent('Lend 50.00 USDT');
  // One press for each letter of the word, five in a row. The routine takes the first and drops
  // the rest while it is still sending, so a single POST is expected below.
  for (const _ of 'twice') fireEvent.press(submit());
  expect(await screen.findByText('Your request is waiting.')).toBeOnTheScreen();
  expect(posted()).toEqual([
    expect.objectContaining({
      body: expect.objectContaining({ lending_type: 'supply', currency: 'usdt', amount: '50' }),
    }),
  ]);
  await waitFor(() => expect(screen.getByTestId('amount').props.value).toBe(''));
  expect(await screen.findByText('Done.')).toBeOnTheScreen();
});

test('who had to log in finds the amount that they typed before, once', async () => {
  const { store } = openForm();
  // The amount comes with the address, as after a way round by the login.
  act(() => void store.dispatch(locationChanged({ ...location, query: { type: 'supply', amount: '50' } })));
  expect((await screen.findByTestId('amount')).props.value).toBe('50');
  server.answers(PATH, lendingRequest(), { method: 'POST' });
  server.answers(`${PATH}/LEND7`, lendingRequest({ status: 'processed' }));
  await screen.findByText('Available: 80.00 USDT');
  fireEvent.press(submit());
  expect(await screen.findByText('Done.')).toBeOnTheScreen();
  // The amount from the address fills the field once: after the sending it isn't put back.
  expect(screen.getByTestId('amount').props.value).toBe('');
});

test('of a coin that the pool does not have, no other one takes the place', async () => {
  // The reserves hold only BTC and USDT. useLimits reads its figures out of the coin's reserve and
  // would throw without one, so the page has to stop before it gets there.
  open(<FormPage {...match({ currency: 'doge' })} />, formFeatures);
  expect(await screen.findByText(/^The pool doesn't have DOGE/)).toBeOnTheScreen();
  expect(screen.queryByTestId('lending-submit')).toBeNull();
});

test('a refusal leaves what was typed', async () => {
  server.refuses(PATH, 'The pool is nearly full.', { method: 'POST' });
  openForm();
  await screen.findByText('Available: 80.00 USDT');
  await type('50');
  fireEvent.press(submit());
  await waitFor(() => expect(posted()).toHaveLength(1));
  // The button comes back once the error action has cleared isSubmitted; only then is it worth
  // reading what the field holds.
  await waitFor(() => expect(submit()).toBeEnabled());
  expect(screen.getByTestId('amount').props.value).toBe('50');
});

test('as long as the market is not there, nobody reads that their collateral cannot be sold', async () => {
  server.answers('/api/v1/accumulated_price_ladders', {});
  server.answers('/api/v1/amm_pools', { amm_pools: [], swap_routes: {} });
  server.answers('/api/v1/order_books', {});
  // The late answer leaves the market incomplete for a while. Until it comes, a sale that brings 0
  // means that nobody knows yet, and the form must wait and not refuse.
  server.answers('/api/v1/order_book_levels', {}, { delay: 300 });
  openForm({ type: 'repay' });
  fireEvent.press(await screen.findByText('Your collateral'));
  fireEvent.changeText(screen.getByTestId('collateralAmount'), '0.01');
  const refusal = /^We can't sell this amount right now/;
  expect(screen.queryByText(refusal)).toBeNull();
  expect(screen.getByTestId('lending-submit-collateral')).toBeDisabled();
  // Now the market is there and has neither pools nor orders, so the same 0 is a real refusal.
  expect(await screen.findByText(refusal)).toBeOnTheScreen();
});

test('before somebody borrows they see how close it brings the sale of their collateral', async () => {
  openForm({ type: 'borrow' });
  // 52.9 % of its value: 40 % of it is owed, and at 85 % it is sold.
  expect(await screen.findByText('52.9%')).toBeOnTheScreen();
  await type('850');
  // 850 more makes 2,850 owed of 5,000, which is 57 %, and 1 - 57 / 85 leaves 32.9 %.
  expect(screen.getByTestId('lending-risk-room')).toHaveTextContent('52.9% → 32.9%');
  // 0.1 BTC counts for 85 % at the sale, so the loan is covered down to 2,850 / 0.085 = 33,529.41.
  expect(screen.getByTestId('liquidation-price-btc')).toHaveTextContent(/33,529\.41/);
  // 2,850 of 3,750 USDT, which the page of what they lend and owe calls a high risk.
  expect(screen.getByTestId('lending-risk-left')).toHaveStyle({ backgroundColor: COLORS.red500 });
  // The collateral would still allow 1,750 more; it is the pool that ends at 900.
  await type('901');
  expect(screen.getByText('The pool has only 900.00 USDT right now.')).toBeOnTheScreen();
  expect(submit()).toBeDisabled();
});

test('an amount that cannot be borrowed tells nobody that their collateral is being sold', async () => {
  openForm({ type: 'borrow' });
  await screen.findByText('52.9%');
  await type('5000');
  expect(submit()).toHaveTextContent('More than you can borrow');
  // 5,000 more would make 7,000 owed against 5,000, far past the sale. As it can't be borrowed,
  // the figure has to stay that of today, without an arrow.
  expect(screen.getByTestId('lending-risk-room')).toHaveTextContent(/^52\.9%$/);
  expect(screen.queryByRole('alert')).toBeNull();
});

test('whoever asks for more of their collateral than is free does not read that none of their limit is in use then', async () => {
  open(<FormPage {...match({ currency: 'btc' })} />, formFeatures, { type: 'withdraw' });
  await screen.findByText('52.9%');
  await type('5');
  expect(submit()).toHaveTextContent('More than you can withdraw');
  // Taking 5 BTC away would push the limit of 3,750 below zero, and calculateUtilizationChange
  // turns a negative share into 0 %. That would read as good news, so no second figure may appear.
  expect(screen.getByTestId('lending-utilization')).not.toHaveTextContent(/→/);
});

test('whoever repays everything reads that they owe nothing then, and whoever owes nothing cannot repay', async () => {
  // The wallet has to cover more than the loan, or the button would speak of the balance.
  openForm({ type: 'repay', wallet: '5000' });
  await screen.findByText(/^You owe: 2,000/);
  await type('2001');
  expect(await screen.findByText(/^Then you owe nothing/)).toBeOnTheScreen();
  screen.unmount();
  // An empty list of loans is an answer, unlike a missing one: only with it does poolFault say
  // that nothing is owed. The 80 USDT in the wallet would cover the 5, so the debt alone disables
  // the button.
  openForm({ type: 'repay', held: { ...position, borrows: [] } });
  await screen.findByText('You owe: 0 USDT');
  await type('5');
  expect(screen.getByText('You owe no USDT.')).toBeOnTheScreen();
  expect(submit()).toBeDisabled();
});

test('a limit is not told as nothing while a price is missing', async () => {
  openForm({ type: 'borrow' });
  await screen.findByText('52.9%');
  // Without a rate for BTC the position can't be weighed. borrowAvailableAmount then reads 0 while
  // isKnown.borrow is false, and the page has to show dashes for it.
  act(() => void handleExchangeRateUpdate({ exchange_rates: { ...rates, binance_BTCUSD: '' } }));
  expect(await screen.findByText('You can borrow up to: --')).toBeOnTheScreen();
  expect(screen.getByTestId('lending-limit')).toHaveTextContent(/--$/);
});

test('whoever has lent nothing is shown the way to collateral, and a stranger the way in', async () => {
  const { moves } = openForm({ type: 'borrow', held: { deposits: [], borrows: [] } });
  expect(await screen.findByText('You need collateral first')).toBeOnTheScreen();
  screen.unmount();
  const stranger = openForm({ signedIn: false });
  fireEvent.press(await screen.findByRole('button', { name: 'Log in to continue' }));
  await waitFor(() => expect(stranger.moves).toEqual([expect.objectContaining({ type: 'root.login' })]));
  // The one question came from the first opening, by somebody signed in; the stranger's form asks
  // for no position.
  expect(server.requests.filter(({ path }) => path === `${PATH}/my_assets`)).toHaveLength(1);
  expect(moves).toEqual([]);
});

test('the room that a loan has moves with the price, and its end is said in words', async () => {
  const { store } = open(<MyAssetsPage />, myFeatures);
  expect(await screen.findByText('52.9%')).toBeOnTheScreen();
  const fallTo = (price: string) => handleExchangeRateUpdate({ exchange_rates: { ...rates, binance_BTCUSD: price } });
  // At 24,000 the collateral is worth 2,400, and 85 % of that is 2,040: still above the loan of
  // 2,000, but near enough for the warning.
  fallTo('24000');
  expect(await screen.findByText(/close to being sold\./)).toBeOnTheScreen();
  // 0.085 times this price is just under 2,000, so the loan counts as being sold.
  fallTo('23529.41');
  expect(await screen.findByText(/no longer worth enough for your loan\. It's being sold/)).toBeOnTheScreen();
  expect(screen.getByTestId('lending-risk-bar')).toHaveAccessibilityValue({ min: 0, max: 100, now: 0 });
  server.answers(`${PATH}/my_assets`, { ...position, borrows: [] });
  // LoanRisk asks for the position every 2 seconds while a sale is due, and the longer timeout
  // leaves room for that. LoanCard remembers the sale after the loan is gone.
  expect(await screen.findByText(/we sold a part of it/, {}, { timeout: 5000 })).toBeOnTheScreen();
  // What they withdraw themselves was not sold.
  server.answers(`${PATH}/my_assets`, { deposits: [], borrows: [] });
  act(() => void store.dispatch(fetchMyAssetList({ isQuiet: true })));
  await waitFor(() => expect(myAssetList.select(store.getState()).lendingMyAssets.deposits).toEqual([]));
  // LoanCard looked at the deposits when the loan ended. Had it looked again now, the empty list
  // would read as if all of it had been sold.
  expect(screen.getByText(/we sold a part of it/)).toBeOnTheScreen();
});

test('whoever owes a coin against USDT reads how far it can rise, not what the USDT can lose', async () => {
  const [btc] = position.deposits ?? [];
  // The BTC deposit lends its other fields; only the coin and the amount are changed.
  const deposits = [{ ...btc, currency: 'usdt', total_liquidity_amount: '5000' }] as LendingPosition['deposits'];
  const borrows = [{ currency: 'btc', total_borrowed_amount: '0.034' }];
  open(<FormPage {...match({ currency: 'btc' })} />, formFeatures, { type: 'borrow', held: { deposits, borrows } });
  // 85 % of 5,000 USDT holds 0.034 BTC up to 125,000 each: two and a half times of what it costs now.
  expect(await screen.findByText('How far BTC can rise before your collateral is sold')).toBeOnTheScreen();
  // A rise has no ceiling at 100 %, unlike the part of a value that can be lost.
  expect(screen.getByTestId('lending-risk-room')).toHaveTextContent(/^150\.0%$/);
  expect(screen.getByTestId('liquidation-price-btc')).toHaveTextContent(/125,000.*50,000/);
  await type('0.034');
  // The debt doubles to 0.068 BTC, which 4,250 USDT cover up to 62,500 each: 25 % above 50,000.
  expect(screen.getByTestId('lending-risk-room')).toHaveTextContent('150.0% → 25.0%');
});

test('where no coin alone can lead to a sale, that is said in place of a price', async () => {
  const [btc] = position.deposits ?? [];
  const deposits = [btc, { ...btc, currency: 'usdt', total_liquidity_amount: '9000' }] as LendingPosition['deposits'];
  open(<MyAssetsPage />, myFeatures, { held: { ...position, deposits } });
  // 9,000 USDT hold the loan of 2,000 whatever 1 BTC costs.
  expect(await screen.findByText("No coin's price alone can lead to a sale right now.")).toBeOnTheScreen();
  // useRisk leaves USDT out of the coins that count, so BTC is the only one, yet it has no price
  // of sale to show.
  expect(screen.queryByTestId('liquidation-price-btc')).toBeNull();
});

test('the coins are sorted by the rate that is shown', async () => {
  open(<PoolPage />, poolFeatures);
  await screen.findByTestId('lending-coin-btc');
  // The 13 characters cut off are the prefix of the testID, which leaves the currency.
  const order = () => screen.getAllByTestId(/^lending-coin-/).map(({ props }) => props.testID.slice(13));
  fireEvent.press(screen.getByTestId('lending-type-borrow'));
  fireEvent.press(screen.getByTestId('lending-sort-rate'));
  // A press on the rate sorts one way and the next press turns it round.
  expect(order()).toEqual(['usdt', 'btc']);
  fireEvent.press(screen.getByTestId('lending-sort-rate'));
  expect(order()).toEqual(['btc', 'usdt']);
  // These letters stand nowhere in the currency's code, so the search has to look at more than
  // that.
  fireEvent.changeText(screen.getByRole('searchbox'), 'TETH');
  expect(order()).toEqual(['usdt']);
});

test('a page shows the request that its address names, and never the one before it', async () => {
  const sale = { collateral_currency: 'btc', collateral_amount: '0.085', price: '23529.41' };
  const sold = lendingRequest({ ref: 'LEND8', request_type: 'LendingLiquidationRequest', liquidation_info: sale });
  // The delay leaves time to put another request into the store first.
  server.answers(`${PATH}/LEND8`, sold, { delay: 50 });
  const { store } = open(<RequestPage {...match({ ref: 'LEND8' })} />, requestFeatures);
  act(() => void store.dispatch(getDetails.requestSuccess({ transaction: lendingRequest() })));
  // The store now holds LEND7 while the address names LEND8; the page must compare the two and not
  // show what it finds.
  expect(screen.queryByText('Lent')).toBeNull();
  expect(await screen.findByText('23,529.41 USDT/BTC')).toBeOnTheScreen();
  expect(screen.getByRole('heading', { name: 'Sale of collateral' })).toBeOnTheScreen();
  expect(screen.queryByText('Asked for')).toBeNull();
});
