/*
 * Runs the global search with its features, store and sagas against a stubbed server. The open
 * helper sets the market and the answers before it renders, as the search may read both at once,
 * and gives back the app together with the list of moves that the links ask for. The tests type or
 * submit a text and then look at rows, prices and moves. Two tests leave the field out: one draws
 * the express rows alone, the other the list that opens by steps.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { takeEvery } from 'typed-redux-saga';
import { COIN_CURRENCY_CONFIG, setEnvConfig } from '@/core/env/globals';
import { locationSlice } from '@/core/location';
import { stateGo } from '@/core/location/actions';
import { EventPool, handleAdsRatesUpdate, handleAmmPoolsUpdate } from '@/core/market';
import { messagesMissed } from '@/core/socket';
import { socketSlice } from '@/core/socket/slice';
import type { RouteAction } from '@/navigation';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { openSwapMarket } from '@/testing/swapMarket';
import type { ForumPost } from '../posts/records';
import GlobalSearch, { features } from '.';
import { ResultsView } from './results/ResultsView';
import { VantorixExpressResults } from './results/VantorixExpressResults';
import { selectSearchResultScreen } from './slice';

/**
 * The cast lets a post carry only the few fields that its row and its link use.
 */
const post = (id: number, title = `Post ${id}`) =>
  ({ id, slug: `post-${id}`, title, published_at_timestamp: 1_800_000_000 }) as ForumPost;
/**
 * As a fixed pair it can be spread into server.answers as the body and the options.
 */
const answer = (posts: ForumPost[], delay = 0) => [{ posts, meta: { total_pages: 1 } }, { delay }] as const;
/**
 * With the query in the path, two texts can get different answers in one test.
 */
const path = (query: string) => `/api/v1/posts/search?query=${query}&country_code=vn&page=1&per_page=10`;

/**
 * The params reach the page as its route match, so a query given here is searched without typing.
 */
function open(params = {}) {
  openSwapMarket({ current_country: 'vn', current_currency: 'vnd' });
  // Three coins keep the rows few; the rest of the configuration stays as it is.
  setEnvConfig({ coinCurrencyConfig: { ...COIN_CURRENCY_CONFIG, p2p_coins: ['btc', 'eth', 'usdt'] } });
  // Only btc gets an ask price, which leaves eth as the coin without one.
  handleAdsRatesUpdate({ vn: { btc_ask: '1250000000' } });
  server.answers('/api/v1/p2p_stats/coin_list_popup_data', { close_prices_7_days: {}, one_day_volumes: {} });
  server.answers('/api/v1/accumulated_price_ladders', {});
  server.answers('/api/v1/amm_pools', { amm_pools: [] });
  const moves: RouteAction[] = [];
  // Collects the payload of each stateGo in the array that open returns, so a test can read the
  // newest with at(-1) after a press.
  function* watchMoves() {
    yield* takeEvery(stateGo, ({ payload }) => void moves.push(payload));
  }
  const app = renderApp(
    <GlobalSearch match={{ params }} />,
    { slices: [locationSlice, socketSlice], routines: { watchMoves } },
    ...features,
  );
  return { ...app, moves };
}

const type = (text: string) => fireEvent.changeText(screen.getByRole('searchbox'), text);
/**
 * The async act lets what the submit sets off run on before the test continues.
 */
const submit = () => act(async () => fireEvent(screen.getByRole('searchbox'), 'submitEditing'));

const press = (text: string) => fireEvent.press(screen.getByText(text), { nativeEvent: {} });

test('typing finds coins of the market, swaps with their price, and posts', async () => {
  server.answers('/api/v1/posts/search', ...answer([post(1, '<b>Bitcoin</b> for beginners')]));
  const { moves, store } = open();
  type('bit');
  expect(await screen.findByText('<b>Bitcoin</b> for beginners')).toBeOnTheScreen();
  expect(screen.getByText('BTC/VND')).toBeOnTheScreen();
  expect(screen.getByText('1,250,000,000')).toBeOnTheScreen();
  // The swap row first waits with NOT_PRICED and asks for its price once drawn, hence the waiting
  // find.
  expect(await screen.findByText(/^49,8/)).toBeOnTheScreen();

  press('BTC/USDT');
  expect(moves.at(-1)).toMatchObject({ query: { currency: 'btc', destinationCurrency: 'usdt' } });
  // The link notes the screen only in the native app, so this also shows that the press went
  // through useResultLink.
  expect(selectSearchResultScreen(store.getState())).toBe('SWAP_SCREEN');
  press('<b>Bitcoin</b> for beginners');
  expect(moves.at(-1)).toMatchObject({ type: 'root.postDetails', payload: { id: 1, canonical: 'post-1' } });
});

test('a text from the address is searched, and a price that nobody knows is no 0', async () => {
  server.answers('/api/v1/posts/search', ...answer([]));
  open({ query: 'ethereum' });
  expect(await screen.findByText('ETH/VND')).toBeOnTheScreen();
  expect(screen.getByText('--')).toBeOnTheScreen();
  // No new search is needed: the row reads the ask rate live and prefers it to the price that was
  // found.
  handleAdsRatesUpdate({ vn: { eth_ask: '61000000' } });
  expect(await screen.findByText('61,000,000')).toBeOnTheScreen();
  expect(screen.getByRole('searchbox')).toHaveDisplayValue('ethereum');
});

test('a coin that the exchange sells itself has the price of the exchange, not of the people who sell it', () => {
  openSwapMarket({ current_country: 'vn', current_currency: 'vnd' });
  // This differs from the pool's price on purpose: a row that took the ask would show
  // 1,300,000,000.
  handleAdsRatesUpdate({ vn: { btc_ask: '1300000000' } });
  handleAmmPoolsUpdate({
    poolState: { id: 2, token0: 'btc', token1: 'vnd', price: 1_250_000_000, liquidity: 1e9, fee: '0' },
  });
  // The route goes from vnd to btc, so the rate is about 1 / 1,250,000,000 btc for one vnd, and
  // the row turns it round again. The division may leave decimals, so the pattern below fixes only
  // the beginning.
  EventPool.swapRoutes.setState(() => ({ routes: { vnd_btc: [[{ pool_id: 2, zero_for_one: false }]] } }));
  renderApp(<VantorixExpressResults matchedCoins={['btc']} />, { slices: [locationSlice] }, ...features);
  expect(screen.getByText(/^1,250,000,00/)).toBeOnTheScreen();
});

test('a long list opens by ten, closes to its first five, and begins anew with other coins', () => {
  // With 17 coins the count goes 5, 15, 25, and the last step can show only 17.
  const coins = Array.from({ length: 17 }, (_, at) => `coin${at}`);
  const CoinItem = ({ coin }: { coin: string }) => <Text testID="row">{coin}</Text>;
  const { rerender } = render(<ResultsView title="P2P" matchedCoins={coins} CoinItem={CoinItem} />);
  const shown = () => screen.getAllByTestId('row').length;
  const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
  expect(shown()).toBe(5);
  press('Show more');
  expect(shown()).toBe(15);
  press('Show more');
  expect(shown()).toBe(17);
  press('Show less');
  expect(shown()).toBe(5);
  // Opened to 15 first, as otherwise the fall back to 5 could not be seen.
  press('Show more');
  rerender(<ResultsView title="P2P" matchedCoins={coins.slice(1)} CoinItem={CoinItem} />);
  expect(shown()).toBe(5);
  // Five coins fit into the closed list, so there is nothing to toggle.
  rerender(<ResultsView title="P2P" matchedCoins={coins.slice(0, 5)} CoinItem={CoinItem} />);
  expect(screen.queryByRole('button')).toBeNull();
});

test('only the last text counts: a late answer to an earlier one is dropped', async () => {
  server.answers(path('slow'), ...answer([post(1, 'Too late')], 60));
  server.answers(path('fast'), ...answer([post(2, 'In time')]));
  open();
  type('slow');
  await submit();
  type('fast');
  await submit();
  expect(await screen.findByText('In time')).toBeOnTheScreen();
  // Waits past the 60 of the slow answer, so that it would have shown by now if it were not
  // dropped.
  await act(() => new Promise(resolve => setTimeout(resolve, 80)));
  expect(screen.queryByText('Too late')).toBeNull();
});

test('a failed search ends the waiting and can be tried again', async () => {
  server.refuses('/api/v1/posts/search', 'The forum is resting.');
  open();
  type('xyz');
  await submit();
  expect(await screen.findByText('The forum is resting.')).toBeOnTheScreen();
  // Empty posts end in the box for nothing found only because "xyz" matches no coin or swap
  // either.
  server.answers('/api/v1/posts/search', ...answer([]));
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(await screen.findByText(/We found nothing for "xyz"/)).toBeOnTheScreen();
});

test('posts that a cut line kept away are there when the line is back', async () => {
  server.refuses('/api/v1/posts/search', 'No line.');
  const { store } = open();
  type('xyz');
  await submit();
  expect(await screen.findByText('No line.')).toBeOnTheScreen();
  server.answers('/api/v1/posts/search', ...answer([post(1, 'Here again')]));
  // Nothing is typed or pressed after the failure: this action alone has to bring the posts.
  act(() => void store.dispatch(messagesMissed()));
  expect(await screen.findByText('Here again')).toBeOnTheScreen();
});
