/*
 * Runs the whole form against a pretended server: loading, filling in, confirming and what is
 * sent. The open helper sets up the answers, renders the page with its features and waits until
 * the form can be used. The tests then act through the small helpers field, shown, type and
 * submit, and look at the screen, the posted requests and the recorded moves to other pages.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { takeEvery } from 'typed-redux-saga';
import { accountsFeature } from '@/core/accounts';
import { locationSlice } from '@/core/location';
import { locationChanged, stateGo } from '@/core/location/actions';
import { EventPool, handleAmmPoolsUpdate, handleOrderBookPriceLevelStatesUpdate } from '@/core/market';
import { marketFeature } from '@/core/market/feature';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { quickTradeFeature } from '@/features/p2p/offers/best-offers';
import { quickOrdersFeature } from '@/features/p2p/offers/best-offers/orders/feature';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { coinAccount, openWalletMarket } from '@/testing/wallet';
import { AmmPositionCreatePage } from './AmmPositionCreatePage';
import { ammPositionCreateFeature } from './feature';

/**
 * The tick has to suit the price, as 1.0001 to the power of the tick: 108200 gives about 49,984
 * for BTC, and 76012 just under 2,000 for ETH.
 */
const pool = (id: number, token0: string, price: string, current_tick: number) => ({
  ...{ id, token0, token1: 'usdt', name: `${token0}/usdt`, price, current_tick, tick_spacing: 60 },
  ...{ fee: '0.003', liquidity: '4000', token1_exchange_rate: '1', token0_exchange_rate: price },
});
const btc = pool(1, 'btc', '50000', 108200);
const eth = pool(2, 'eth', '2000', 76012);
const rangeOf = (token0: string) => `/api/v1/amm_pools/common_tick_range?token0=${token0}&token1=usdt`;
const positions = '/api/v1/amm_positions';

async function open({ signedIn = true, isAway = false, settings = {} } = {}) {
  openWalletMarket({ amm_swapper_version_fe: '4', amm_swap_published: true, ...settings });
  server.answers('/api/v1/order_books', { usdt_btc: '0.25' });
  // This book counts the other way round, in BTC for one USDT: 0.00002 is 1 / 50,000, the same
  // price as the pool's.
  server.answers('/api/v1/order_book_levels', { usdt_btc: { priceLevels: [{ price: '0.00002', amount: '100000' }] } });
  server.answers('/api/v1/amm_pools', {
    amm_pools: [btc, eth],
    swap_routes: { btc_usdt: [[{ pool_id: 1, zero_for_one: true }]] },
  });
  // Has to come after the answer for the same path, which it replaces.
  if (isAway) server.refuses('/api/v1/amm_pools', 'Not now.');
  server.answers(rangeOf('btc'), { tick_lower: 106380, tick_upper: 109980 });
  server.answers(rangeOf('eth'), { tick_lower: 74220, tick_upper: 77820 });
  for (const [coin, balance] of [
    ['btc', '0.5'],
    ['usdt', '30000'],
    ['eth', '1'],
  ] as const)
    server.answers(`/api/v1/coin_accounts/me?coin_currency=${coin}&coin_layer=`, coinAccount(coin, balance));
  // Moves to other pages are only written down here, so a test can tell where the form wanted to
  // go.
  const moves: { type: string; payload?: object }[] = [];
  const watchMoves = function* () {
    yield* takeEvery(stateGo, ({ payload }) => void moves.push(payload));
  };
  // The last three are added by the lazy loader in the app. The page is rendered directly here, so
  // they have to be handed in.
  const features = [
    sessionFeature,
    accountsFeature,
    marketFeature,
    quickTradeFeature,
    quickOrdersFeature,
    ammPositionCreateFeature,
  ];
  const { store } = renderApp(<AmmPositionCreatePage />, ...features, {
    slices: [locationSlice],
    routines: { watchMoves },
  });
  if (signedIn) act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh' })));
  // The lowest price is filled once pools and suggested range are there. Without pools it would
  // stay empty and this would wait in vain.
  if (!isAway) await waitFor(() => expect(field('minPrice').props.value).not.toBe(''));
  // The order books count in the quotes, so a test that swaps must not start before they have
  // come.
  await waitFor(() => expect(EventPool.orderBooks.getState().hasAll).toBe(true));
  return { moves, store };
}

test('pools that could not be loaded can be asked for again', async () => {
  // The pools live outside the store that is rendered, so any that are already there have to be
  // removed for the failure to show.
  EventPool.ammPools.setState(pools => ({ ...pools, states: {} }));
  await open({ isAway: true });
  expect(await screen.findByText('Not now.')).toBeOnTheScreen();
  server.answers('/api/v1/amm_pools', { amm_pools: [btc, eth] });
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  await waitFor(() => expect(field('minPrice').props.value).not.toBe(''));
});

/**
 * Used by open further up, which is fine: the tests run after the whole module has been evaluated.
 */
const field = (name: string) => screen.getByTestId(name);
/**
 * Takes out the thousands separators, since Number('5,125') would be NaN. An empty field counts as
 * 0.
 */
const shown = (name: string) => Number(field(name).props.value.replaceAll(',', ''));
const type = (name: string, text: string) => act(async () => fireEvent.changeText(field(name), text));
const submit = () => fireEvent.press(screen.getByTestId('submit-amm-position'));
const posted = (path: string) => server.requests.filter(one => one.method === 'POST' && one.path === path);

test('the other amount follows, the last look names what leaves, and a second press puts in nothing more', async () => {
  server.answers(positions, { ref: 'POOL7' }, { method: 'POST', delay: 30 });
  const { moves } = await open();
  await type('amount0Desired', '0.1');
  await waitFor(() => expect(shown('amount1Desired')).toBeGreaterThan(4000));
  // Kept from before the price changes, to be compared with what is posted.
  const usdt = shown('amount1Desired');
  submit();
  expect(screen.getByTestId('leaves-btc')).toHaveTextContent(/0\.10000000 BTC/);
  expect(screen.getByTestId('leaves-usdt')).toHaveTextContent(/[\d,.]+ USDT/);
  // What was seen is what is sent, wherever the price goes meanwhile.
  act(() => handleAmmPoolsUpdate({ poolState: { ...btc, price: '51000' } }));
  fireEvent.press(screen.getByTestId('dialog-confirm'));
  await waitFor(() =>
    expect(moves).toEqual([{ type: 'root.ammPositionDetails', payload: { ref: 'POOL7', reset: true } }]),
  );
  expect(posted(positions)).toHaveLength(1);
  // The range goes out as the suggested ticks, and the tolerance of 0.5 per cent as a fraction.
  expect(posted(positions)[0]?.body).toMatchObject({
    ...{ token0: 'btc', token1: 'usdt', amount0Desired: '0.1', amount1Desired: String(usdt), priceScale: 1 },
    ...{ slippageTolerance: 0.005, tick_lower: 106380, tick_upper: 109980 },
  });
});

test('of either coin no more is filled in than the other one suffices for', async () => {
  await open();
  const isReady = () => expect(screen.getByTestId('submit-amm-position')).not.toBeDisabled();
  // Both fields can have a button called Max, so it is looked for inside the box of one field.
  const fill = (name: string) =>
    act(async () => fireEvent.press(within(field(`${name}-fields`)).getByRole('button', { name: 'Max' })));
  // The button for the maximum is shown only when the balance is known, so both have to be there
  // first.
  await waitFor(() => expect(screen.getAllByTestId('coin-amount')).toHaveLength(2));
  for (const name of ['amount0Desired', 'amount1Desired']) {
    await fill(name);
    // BTC runs out first whichever button is pressed. In this range 0.5 BTC needs some 25,600
    // USDT, while 30,000 USDT would need about 0.585 BTC.
    await waitFor(() => expect(shown('amount0Desired')).toBe(0.5));
    expect(shown('amount1Desired')).toBeLessThan(30000);
    isReady();
    // Without clearing it, the 0.5 of the first round would still be there and the second would
    // prove nothing.
    await type('amount0Desired', '');
  }
});

test('a range that comes late never gets into the form of another pair', async () => {
  await open();
  const low = shown('minPrice');
  // From here on the BTC range is another one and comes late, so the pair can be changed while it
  // is on its way.
  server.answers(rangeOf('btc'), { tick_lower: 60, tick_upper: 120 }, { delay: 60 });
  fireEvent.press(screen.getByRole('button', { name: 'Use the usual range' }));
  fireEvent.press(screen.getByTestId('select-token0'));
  fireEvent.press(screen.getByTestId('coin-eth'));
  await waitFor(() => expect(shown('minPrice')).toBeCloseTo(1.0001 ** 74220, 0));
  // Twice the delay of the answer, so it has had time to do harm. In the form it would show as a
  // price of about 1.006 instead of some 1,672.
  await act(() => new Promise(resolve => setTimeout(resolve, 120)));
  expect(shown('minPrice')).toBeCloseTo(1.0001 ** 74220, 0);
  expect(low).toBeCloseTo(1.0001 ** 106380, 0);
});

test('a typed price becomes the nearest one at which a range can end, and the pool takes only what fits it', async () => {
  await open();
  await type('minPrice', '60000');
  await type('maxPrice', '70000');
  // Leaving the field is what moves the typed price to a tick that can be used.
  await act(async () => fireEvent(field('minPrice'), 'blur'));
  await waitFor(() => expect(shown('minPrice')).not.toBe(60000));
  // Usable ticks are 60 apart, a factor of about 1.006, so the nearest is within some 0.3 per
  // cent. The check allows 0.5.
  expect(shown('minPrice') / 60000).toBeCloseTo(1, 2);
  // At 50,000 the price is below the range, which then takes BTC alone. The lock may show as
  // either of two props, depending on how the input is built.
  expect(field('amount1Desired').props.editable ?? !field('amount1Desired').props.readOnly).toBe(false);
  await type('amount0Desired', '0.6');
  expect(screen.getByText("You don't have enough BTC available.")).toBeOnTheScreen();
  expect(screen.getByTestId('submit-amm-position')).toBeDisabled();
  await type('maxPrice', '10');
  expect(screen.getByText('The highest price must be above the lowest.')).toBeOnTheScreen();
});

test('with one coin, a part of it is swapped, and nothing more leaves than was typed', async () => {
  const path = '/api/v1/amm_orders/quick_trade';
  server.answers(path, { ref: 'A1' }, { method: 'POST' });
  await open({ settings: { amm_position_with_one_asset_published: true } });
  await type('amount0Desired', '0.2');
  fireEvent.press(within(screen.getByTestId('liquidity_type')).getByText('BTC'));
  // Changing what one pays with empties the amount, so this has to be over before the next one is
  // typed.
  await waitFor(() => expect(field('amount0Desired').props.value).toBe(''));
  await type('amount0Desired', '0.3');
  submit();
  expect(screen.getByTestId('leaves-btc')).toHaveTextContent(/0\.30000000 BTC/);
  expect(screen.getByText('Fee, included')).toBeOnTheScreen();
  fireEvent.press(screen.getByTestId('dialog-confirm'));
  await waitFor(() => expect(posted(path)).toHaveLength(1));
  const order = posted(path)[0]?.body as {
    source_amount: string;
    estimated_destination_amount: string;
    payable_info: { amount0_desired: string };
  };
  expect(order).toMatchObject({ source_coin: 'btc', destination_coin: 'usdt', payable_type: 'AmmPosition' });
  // The swapped part and the part kept for the pool make up the 0.3 that was typed.
  expect(Number(order.source_amount) + Number(order.payable_info.amount0_desired)).toBeCloseTo(0.3, 9);
  // The order book pays 50,000 for each and keeps 0.25 %: more than the pool. The order says which way that is.
  expect(Number(order.estimated_destination_amount)).toBeCloseTo(Number(order.source_amount) * 50_000 * 0.9975, 1);
  expect(order).toMatchObject({ swap_route_info: { routes: [expect.anything()] } });
});

test('whoever swaps so much that the price gives way has to agree first', async () => {
  await open({ settings: { amm_position_with_one_asset_published: true } });
  fireEvent.press(within(screen.getByTestId('liquidity_type')).getByText('BTC'));
  await type('amount0Desired', '0.5');
  submit();
  expect(screen.getByTestId('dialog-confirm')).not.toBeDisabled();
  fireEvent.press(screen.getByTestId('dialog-cancel'));

  // With a fortieth of the liquidity, and the order book emptied below, the swap is left to a pool
  // whose price it moves a lot.
  act(() => handleAmmPoolsUpdate({ poolState: { ...btc, liquidity: '100' } }));
  act(() => handleOrderBookPriceLevelStatesUpdate({ usdt_btc: { priceLevels: [] } }));
  submit();
  expect(screen.getByTestId('swap-price-impact-v2')).toBeOnTheScreen();
  expect(screen.getByTestId('dialog-confirm')).toBeDisabled();
  // The notice alone does not unlock the button; the agreement does.
  fireEvent.press(screen.getByTestId('agree-worse-price'));
  expect(screen.getByTestId('dialog-confirm')).not.toBeDisabled();
});

test('a refused swap of one coin leaves the form as it was typed', async () => {
  const path = '/api/v1/amm_orders/quick_trade';
  server.refuses(path, 'Not now.', { method: 'POST' });
  const { moves, store } = await open({ settings: { amm_position_with_one_asset_published: true } });
  const here = { type: 'root.pool', payload: {}, query: {}, search: '', pathname: '/pool' };
  act(() => void store.dispatch(locationChanged(here)));
  fireEvent.press(within(screen.getByTestId('liquidity_type')).getByText('BTC'));
  await type('amount0Desired', '0.3');
  submit();
  fireEvent.press(screen.getByTestId('dialog-confirm'));
  await waitFor(() => expect(posted(path)).toHaveLength(1));
  // The button comes back when the attempt is over. Looking at the moves earlier could miss one
  // that was still to come.
  await waitFor(() => expect(screen.getByTestId('submit-amm-position')).not.toBeDisabled());
  expect(moves).toEqual([]);
  expect(field('amount0Desired').props.value).toBe('0.3');
});

test('a refused one stays in the form, with the reason', async () => {
  server.refuses(positions, 'This pool is busy.', { method: 'POST' });
  await open();
  await type('amount0Desired', '0.1');
  submit();
  fireEvent.press(screen.getByTestId('dialog-confirm'));
  expect(await screen.findByText('This pool is busy.')).toBeOnTheScreen();
  expect(field('amount0Desired').props.value).toBe('0.1');
});

test('visitors look around, and are asked to log in when they add', async () => {
  const { moves } = await open({ signedIn: false });
  await type('amount0Desired', '0.1');
  // Without a login there is no balance to show, nor a maximum to fill in.
  expect(screen.queryByTestId('maximum-info')).toBeNull();
  expect(screen.queryByTestId('max-btn')).toBeNull();
  submit();
  await waitFor(() => expect(moves[0]?.type).toBe('root.login'));
});
