/*
 * Runs the section in a rendered app against a pretended server, from the opening currency through
 * tabs and live prices to failed requests. A test first sets what the server answers or refuses,
 * then opens the list and waits for the rows or texts that follow. Stored choice, environment and
 * exchange rates live outside the rendered tree, so they outlast an unmount, and what a test
 * depends on has to be set before it opens the list.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { setEnvConfig } from '@/core/env/globals';
import { stateGo } from '@/core/location/actions';
import { handleExchangeRateUpdate } from '@/core/market';
import { appAsyncStorage } from '@/platform/storage';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { fetchCoinListData, selectFiat } from './actions';
import { getSelectedCurrency, setSelectedCurrency } from './currencies';
import { coinListFeature, NewCoinListSection } from './index';
import type { CoinRecord } from './records';

// The list of tabs is built once, when its module loads, and begins with "all" only on the web.
// Jest lifts this call above the imports, so the pretended platform is in place by then.
jest.mock('@/platform/target', () => ({ ...jest.requireActual('@/platform/target'), isNativeApp: false, isWeb: true }));

const codes = ['btc', 'eth', 'usdt', 'bnb', 'sol', 'xrp', 'ada', 'doge', 'ltc', 'trx', 'dot'];
/**
 * Matched to the codes by position: doge gets 5, sol -4, and ada has no change at all, which the
 * tabs count as 0.
 */
const changes = [1, -2, 0, 3, -4, 1, undefined, 5, 1, 1, 1];

/** The exchange lists so many coins, each at this price. */
function listing(count: number, currency: string, ask: string) {
  // The first two coins are the popular ones. A count of 11 is one more than the list shows at
  // first.
  const coin_list: CoinRecord[] = codes.slice(0, count).map((coin, index) => ({
    coin,
    coin_pair: `${coin}_${currency}`,
    price_change: changes[index],
    coin_volume: '10',
    is_popular: index < 2,
  }));
  const price = { ask, bid: ask, close_prices_1_day: [], close_prices_7_days: [] };
  // The two requests write the currency differently: the coins are asked for with "vnd", the
  // prices with "VND".
  server.answers(`/api/v1/coin_list?fiat_currency=${currency}`, { coin_list });
  server.answers(`/api/v1/bid_ask_prices?currency_unit=${currency.toUpperCase()}`, {
    bid_ask_prices: Object.fromEntries(coin_list.map(({ coin_pair }) => [coin_pair, price])),
  });
}

const open = () => renderApp(<NewCoinListSection />, coinListFeature);
/**
 * The coin is what follows the last hyphen: "coin-list-item-btc" gives "btc". The order is that on
 * the screen.
 */
const rows = () => screen.queryAllByTestId(/^coin-list-item-/).map(({ props }) => props.testID.split('-').at(-1));

beforeEach(async () => {
  // A currency chosen in an earlier test would otherwise decide what the next list opens in.
  await appAsyncStorage.removeItem('LOCAL_STORAGE_SELECTED_FIAT_CURRENCY_ON_COIN_LIST');
  setEnvConfig({ serverEnv: { current_currency: 'vnd', fiat_token_name: 'vndk', currencies: ['VND'] } });
});

test('a list opens in the money of the country, and in the one that was chosen last while it is offered', async () => {
  listing(2, 'vnd', '25000');
  listing(2, 'usdt', '7');
  const first = open();
  expect(await screen.findAllByText(/25,000/)).toHaveLength(2);
  first.unmount();

  await setSelectedCurrency('usdt');
  const second = open();
  expect(await screen.findByText('Price (USDT)')).toBeOnTheScreen();
  await waitFor(() => expect(screen.getAllByText(/^7\b/)).toHaveLength(2));
  second.unmount();

  // Without a token of the country's money there is nothing to choose.
  await setSelectedCurrency('vnd');
  // The stored "vnd" is not offered here, so the list opens in USDT but leaves the stored choice
  // as it was.
  setEnvConfig({ serverEnv: { current_currency: 'usd', fiat_token_name: '' } });
  open();
  expect(await screen.findByText('Price (USDT)')).toBeOnTheScreen();
  expect(await getSelectedCurrency()).toBe('vnd');
});

test('ten coins stand there at first, all after a press, and each tab has its own order', async () => {
  listing(11, 'vnd', '25000');
  open();
  fireEvent.press(await screen.findByTestId('view-all-coins'));
  await waitFor(() => expect(rows()).toEqual(codes));
  expect(screen.queryByTestId('view-all-coins')).toBeNull();

  fireEvent.press(await screen.findByRole('tab', { name: 'Gainers' }));
  // Largest change first: doge 5, bnb 3, then the five coins with 1, which keep the order in which
  // the server sent them.
  await waitFor(() => expect(rows()).toEqual(['doge', 'bnb', 'btc', 'xrp', 'ltc', 'trx', 'dot']));
  fireEvent.press(screen.getByRole('tab', { name: 'Losers' }));
  // The deepest fall first: sol with -4 before eth with -2. Neither usdt with 0 nor ada without a
  // change is in either tab.
  await waitFor(() => expect(rows()).toEqual(['sol', 'eth']));
  fireEvent.press(screen.getByRole('tab', { name: 'Popular' }));
  await waitFor(() => expect(rows()).toEqual(['btc', 'eth']));
  fireEvent.press(screen.getByRole('tab', { name: 'All' }));
  // Changing the tab has closed the long list again, so ten of the eleven coins are left.
  await waitFor(() => expect(rows()).toHaveLength(10));
  expect(screen.getByTestId('view-all-coins')).toBeOnTheScreen();
});

test('a price moves with the worth of its coin, and its row leads to the swap', async () => {
  // Must be known before the price is first read, since that reading notes 100 as the worth to
  // compare with.
  handleExchangeRateUpdate({ exchange_rates: { binance_BTCUSD: '100' } });
  listing(1, 'vnd', '25000');
  const { store } = open();
  const put = jest.spyOn(store, 'dispatch');
  expect(await screen.findByText(/25,000/)).toBeOnTheScreen();
  // The price follows by the same factor without a new request: 25,000 × 110 / 100 = 27,500.
  handleExchangeRateUpdate({ exchange_rates: { binance_BTCUSD: '110' } });
  expect(await screen.findByText(/27,500/)).toBeOnTheScreen();

  fireEvent.press(screen.getByTestId('coin-list-item-btc'), { nativeEvent: {} });
  const query = { currency: 'vnd', destinationCurrency: 'btc', utm_source: 'homepage_coinlist' };
  expect(put).toHaveBeenCalledWith(stateGo({ type: 'root.landing', payload: { mode: 'swap' }, query }));
});

test('a list that did not come can be asked for again; one that is there stays', async () => {
  server.refuses('/api/v1/coin_list', 'Closed for an hour.');
  const { store } = open();
  expect(await screen.findByText('Closed for an hour.')).toBeOnTheScreen();
  listing(2, 'vnd', '25000');
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  await waitFor(() => expect(rows()).toEqual(['btc', 'eth']));

  server.refuses('/api/v1/coin_list?fiat_currency=vnd', 'Closed for an hour.');
  // Without a payload the saga takes the selected currency, "vnd", and so meets the refusal above.
  store.dispatch(fetchCoinListData());
  await waitFor(() =>
    expect(store.getState().coinList).toMatchObject({ loading: false, error: 'Closed for an hour.' }),
  );
  // A failed reload sets only the error and leaves the coins in the state, so both rows keep their
  // prices.
  expect(within(screen.getByTestId('coin-list')).getAllByTestId('coin-price')).toHaveLength(2);
});

test('prices that did not come are asked for again soon, also after a change of currency', async () => {
  // Comes before the list is opened, so that its reload interval runs on the pretended clock.
  jest.useFakeTimers();
  listing(2, 'vnd', '25000');
  const { store } = open();
  expect(await screen.findAllByText(/25,000/)).toHaveLength(2);

  listing(2, 'usdt', '7');
  // With this list refused, the rows keep pairs such as "btc_vnd". Under "USDT" there are only
  // prices like that of "btc_usdt", hence the two dashes.
  server.refuses('/api/v1/coin_list?fiat_currency=usdt', 'Busy.');
  act(() => void store.dispatch(selectFiat('usdt')));
  expect(await screen.findAllByText('--')).toHaveLength(2);
  listing(2, 'usdt', '7');
  // An error while coins are there shortens the interval from a minute to these five seconds.
  act(() => void jest.advanceTimersByTime(5000));
  expect(await screen.findAllByText(/^7\b/)).toHaveLength(2);
  jest.useRealTimers();
});
