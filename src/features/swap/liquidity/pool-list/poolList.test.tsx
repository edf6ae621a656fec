/*
 * Tests the pool list as a user meets it, rendered with its store feature against a fake server.
 * Each test sets up the server's answers before open() renders, because the first load starts at
 * once.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { locationSlice } from '@/core/location';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { openWalletMarket } from '@/testing/wallet';
import { PoolListContainer, poolListFeature } from '.';

const pool = (id: number, token0: string, apr: string) => ({
  ...{ id, token0, token1: 'usdt', name: `${token0.toUpperCase()}/USDT`, apr, fee: '0.003' },
  ...{ tick_spacing: 60, current_tick: 0, tvl_usd: '2000000', volume_24h_usd: '120000' },
});
/**
 * Has to match the routine's query parameter for parameter and in the same order, also with
 * nothing after search_text.
 */
const asked = (sort_order: string, search_text: string) =>
  `/api/v1/amm_pools?page=1&per_page=10&sort_field=apr&sort_order=${sort_order}&search_text=${search_text}`;
const open = () => {
  openWalletMarket();
  renderApp(<PoolListContainer perPage={10} />, poolListFeature, { slices: [locationSlice] });
};
/**
 * Reads the names in the order in which they stand on the screen, so comparing the arrays also
 * checks the sorting.
 */
const names = () => screen.queryAllByText(/\/USDT$/).map(one => one.props.children);

test('the pools that pay most come first, until somebody turns the order round', async () => {
  server.answers(asked('desc', ''), { amm_pools: [pool(1, 'btc', '0.12'), pool(2, 'eth', '0.05')], meta: {} });
  server.answers(asked('asc', ''), { amm_pools: [pool(2, 'eth', '0.05'), pool(1, 'btc', '0.12')], meta: {} });
  open();
  await waitFor(() => expect(names()).toEqual(['BTC/USDT', 'ETH/USDT']));
  expect(screen.getByText('12.00%')).toBeOnTheScreen();
  fireEvent.press(screen.getByTestId('sort-by-apr'));
  await waitFor(() => expect(names()).toEqual(['ETH/USDT', 'BTC/USDT']));
});

test('a search begins once somebody pauses, and what an older one finds late is dropped', async () => {
  // Slower than the 500 ms pause, so the search for eth goes out while this first request is still
  // open.
  server.answers(asked('desc', ''), { amm_pools: [pool(1, 'btc', '0.12')], meta: {} }, { delay: 900 });
  server.answers(asked('desc', 'eth'), { amm_pools: [pool(2, 'eth', '0.05')], meta: {} });
  open();
  for (const text of ['e', 'et', 'eth']) fireEvent.changeText(screen.getByRole('searchbox'), text);
  await waitFor(() => expect(names()).toEqual(['ETH/USDT']));
  // The search starts 500 ms after the last letter at the earliest; 600 ms more takes the test
  // past the 900 ms at which the first answer is due.
  await act(() => new Promise(resolve => setTimeout(resolve, 600)));
  expect(names()).toEqual(['ETH/USDT']);
  // Three changes of the text led to one request, as the pause began again with each.
  expect(server.requests.map(({ path }) => path)).toEqual([asked('desc', ''), asked('desc', 'eth')]);
});

test('a list that did not come is not an empty one', async () => {
  server.refuses('/api/v1/amm_pools', 'Closed for an hour.');
  open();
  const retry = await screen.findByRole('button', { name: 'Try again' });
  expect(screen.getByText('Closed for an hour.')).toBeOnTheScreen();
  expect(screen.queryByText('Nothing here yet')).toBeNull();
  // From here on the same path answers with an empty list, which is when the empty note may
  // appear.
  server.answers('/api/v1/amm_pools', { amm_pools: [], meta: {} });
  fireEvent.press(retry);
  expect(await screen.findByText('Nothing here yet')).toBeOnTheScreen();
});
