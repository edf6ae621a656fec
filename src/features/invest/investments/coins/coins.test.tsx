/*
 * Tests the coin list through the rendered page, with a fake server behind it, and two of its
 * helpers directly. Most tests open the page, act on it or on the store, and compare the codes of
 * the visible rows in their order. Server settings are global, so they are reset before each test.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { setEnvConfig } from '@/core/env/globals';
import { stateGo } from '@/core/location/actions';
import { handleExchangeRateUpdate } from '@/core/market';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { fetchAltcoinListData, updateFilterAndSort } from './actions';
import { altcoinListFeature, isInvestmentRestricted, oneDayMetrics } from './index';
import InvestScreenList from './list';
import type { AltcoinRecord } from './records';

/** A coin whose price changed by so many percent; without a change nothing is known of its prices. */
const coin = (currency: string, name: string, change?: number, one_day_volume = 100): AltcoinRecord => ({
  currency,
  name,
  one_day_volume,
  close_prices_7_days: change === undefined ? [] : [100, 100 + change],
});
/**
 * The server's order differs from the order by change and from that by volume, so a list that was
 * not sorted cannot pass for a sorted one.
 */
const coins = [
  coin('btc', 'Bitcoin', 2, 9),
  coin('new', 'Newcoin', undefined, 5000),
  coin('sol', 'Solana', -4, 80),
  coin('abt', 'Arcblock', 7, 700),
];

/**
 * Leaves out ids that begin with 'altcoin-list', such as that of the header, and takes the code
 * from the rest: 'altcoin-btc' gives 'btc'.
 */
const rows = () => screen.queryAllByTestId(/^altcoin-(?!list)/).map(({ props }) => props.testID.split('-').at(-1));
const open = () => renderApp(<InvestScreenList />, altcoinListFeature);

beforeEach(() => setEnvConfig({ serverEnv: {} }));

test('coins are found by code or name, and ordered from the smallest on; those without prices stand last', async () => {
  server.answers('/api/v1/altcoins', coins);
  open();
  await waitFor(() => expect(rows()).toEqual(['btc', 'new', 'sol', 'abt']));

  fireEvent.changeText(screen.getByRole('searchbox'), 'BT');
  // The search ignores case: 'BT' is found in the codes btc and abt.
  expect(rows()).toEqual(['btc', 'abt']);
  fireEvent.changeText(screen.getByRole('searchbox'), 'ana');
  // No code contains 'ana'; Solana is found by its name.
  expect(rows()).toEqual(['sol']);
  // Spaces are not trimmed away. No code or name has two in a row, so nothing is found, whereas an
  // empty search finds everything.
  fireEvent.changeText(screen.getByRole('searchbox'), '  ');
  expect(screen.getByTestId('no-altcoin-view')).toBeOnTheScreen();
  fireEvent.changeText(screen.getByRole('searchbox'), '');

  fireEvent.press(screen.getByRole('button', { name: '24 h' }));
  // The changes are -4, 2 and 7 percent. Newcoin has no prices and stays last in both directions,
  // although it is the largest by volume.
  expect(rows()).toEqual(['sol', 'btc', 'abt', 'new']);
  fireEvent.press(screen.getByRole('button', { name: '24 h' }));
  expect(rows()).toEqual(['abt', 'btc', 'sol', 'new']);
});

test('each order keeps its own direction, and a new list comes searched and ordered as the old one was', async () => {
  const { store } = open();
  server.answers('/api/v1/altcoins', coins);
  act(() => {
    store.dispatch(updateFilterAndSort({ orderBy: 'oneDayVolume' }));
    store.dispatch(updateFilterAndSort({ orderBy: 'oneDayVolume' }));
    store.dispatch(updateFilterAndSort({ orderBy: 'oneDayChange' }));
    store.dispatch(updateFilterAndSort({ orderBy: 'oneDayVolume', filterCoin: 'b' }));
    store.dispatch(fetchAltcoinListData());
  });
  // The letter 'b' leaves btc and abt, and the order is ascending by volume, 9 before 700,
  // although the order by change was chosen in between.
  await waitFor(() => expect(rows()).toEqual(['btc', 'abt']));
});

test('the price is live, a press begins an investment, and a closed or delisted coin cannot be chosen', async () => {
  // The two coins are treated differently: abt, being delisted, is missing from the rows, while
  // sol stays visible but closed.
  setEnvConfig({ serverEnv: { delisted_coins: ['abt'], coin_restrictions: { start_investment: ['sol'] } as never } });
  handleExchangeRateUpdate({ exchange_rates: { binance_BTCUSD: '65000' } });
  server.answers('/api/v1/altcoins', coins);
  const { store } = open();
  const put = jest.spyOn(store, 'dispatch');
  const bitcoin = within(await screen.findByTestId('altcoin-btc'));
  expect(rows()).toEqual(['btc', 'new', 'sol']);
  expect(bitcoin.getByText('65,000')).toBeOnTheScreen();
  expect(bitcoin.getByText('+ 2.00%')).toBeOnTheScreen();
  // No new list is fetched here; the row has to follow the exchange rate by itself.
  handleExchangeRateUpdate({ exchange_rates: { binance_BTCUSD: '66000' } });
  expect(await bitcoin.findByText('66,000')).toBeOnTheScreen();

  expect(within(screen.getByTestId('altcoin-sol')).getByText('Closed for now')).toBeOnTheScreen();
  // Three rows are left and sol is no link, which makes two: btc and new.
  expect(screen.getAllByRole('link')).toHaveLength(2);
  fireEvent.press(screen.getByTestId('altcoin-btc'), { nativeEvent: {} });
  expect(put).toHaveBeenCalledWith(stateGo({ type: 'root.investmentCreate', payload: { coin: 'btc' } }));
});

test('a list that did not come can be asked for again, and one that is there stays when the next one fails', async () => {
  server.refuses('/api/v1/altcoins', 'Closed for an hour.');
  const { store } = open();
  expect(await screen.findByText('Closed for an hour.')).toBeOnTheScreen();
  server.answers('/api/v1/altcoins', coins);
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  await waitFor(() => expect(rows()).toHaveLength(4));
  // From here on the page already holds coins, so the same refusal must not replace them with the
  // error.
  server.refuses('/api/v1/altcoins', 'Closed for an hour.');
  act(() => void store.dispatch(fetchAltcoinListData()));
  // The four rows were there before this fetch too, so the test waits for its end first; counting
  // at once would prove nothing.
  await waitFor(() => expect(store.getState().altcoinList).toMatchObject({ loading: false }));
  expect(rows()).toHaveLength(4);
});

test("a day's change is taken over the last 23 prices, or over all when there are fewer", () => {
  // Of these 25 prices the last 23 are 22 times 50 and then 75, a rise of 50 percent. Counting
  // from either 1 at the start would give 7400.
  const prices = [1, 1, ...Array.from({ length: 22 }, () => 50), 75];
  expect(oneDayMetrics({ ...coin('btc', 'Bitcoin'), close_prices_7_days: prices }).oneDayChange).toBe(50);
  // With three prices the first one counts: from 50 to 25 is -50 percent.
  expect(oneDayMetrics({ ...coin('btc', 'Bitcoin'), close_prices_7_days: [50, 1, 25] }).oneDayChange).toBe(-50);
});

test('a coin that is closed for investments is so for every operation', () => {
  const coin_restrictions = { investment: ['btc'], start_investment: ['sol'] } as never;
  setEnvConfig({ serverEnv: { coin_restrictions, delisted_coins: ['ada'] } });
  // A delisted coin is closed for beginning only, so an investment in it can still be stopped.
  expect(['start_investment', 'stop_investment'].map(word => isInvestmentRestricted(word, 'ada'))).toEqual([
    true,
    false,
  ]);
  // The entry under `investment` covers both operations, though neither is named there.
  expect(['start_investment', 'stop_investment'].map(word => isInvestmentRestricted(word, 'btc'))).toEqual([
    true,
    true,
  ]);
  expect(['start_investment', 'stop_investment'].map(word => isInvestmentRestricted(word, 'sol'))).toEqual([
    true,
    false,
  ]);
});
