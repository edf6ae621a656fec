/*
 * Checks the chart from the outside, by the script that its container hands to the web page, and
 * the pair helpers directly. Each test starts with a fake clock, four known coins and fixed rates,
 * on which the default pair and the number of decimals depend.
 */
import { act, screen } from '@testing-library/react-native';
import { setEnvConfig } from '@/core/env/globals';
import { handleExchangeRateUpdate } from '@/core/market';
import { renderApp } from '@/testing/renderApp';
import { ChartWebViewContainer, calcCoinPricePrecision, generatePairFromQuery, parseFullSymbol } from '.';

// Shows the script as text, where the tests can read it. Jest lifts this call above the imports,
// so the factory has to require what it uses.
jest.mock('@/platform/WebPage', () => {
  const { Text } = require('react-native');
  return { WebPage: ({ script }: { script: string }) => <Text>{script}</Text> };
});

const coins = ['btc', 'eth', 'usdt', 'xrp'];
beforeEach(() => {
  jest.useFakeTimers();
  setEnvConfig({ coinCurrencyConfig: { coin_currencies: coins, coin_names: {}, not_coin_modes: [] } });
  handleExchangeRateUpdate({ exchange_rates: { binance_BTCUSD: '60000', binance_ETHUSD: '3000', usdt_USDTUSD: '1' } });
});
afterEach(() => jest.useRealTimers());

const chart = () => screen.queryByText(/chartSettings/)?.props.children;

test('the chart of the asked pair opens a moment after its screen', () => {
  // Two coins are asked for and the one from the address, "eth", wins over "xrp".
  renderApp(<ChartWebViewContainer fromCoin="xrp" match={{ params: { fromCoin: 'eth' } }} colorScheme="dark" />);
  expect(chart()).toBeUndefined();
  act(() => jest.advanceTimersByTime(200));
  expect(chart()).toBe(
    'window.chartSettings = {"fromCoin":"ETH","toCoin":"USDT","priceScale":100,"showToolbar":false,"isDark":true};',
  );
});

test('only coins get from a link into the page of the chart', () => {
  // The first value is no listed coin and the second is an array, not a string, so both give way
  // to the default pair.
  renderApp(<ChartWebViewContainer match={{ params: { fromCoin: '"};steal();//', toCoin: ['eth'] } }} />);
  act(() => jest.advanceTimersByTime(200));
  expect(chart()).toContain('"fromCoin":"BTC","toCoin":"USDT"');
});

test.each([
  [[], 'BTC/USDT'],
  [['btc'], 'BTC/USDT'],
  [['usdt', 'usdt'], 'USDT/BTC'],
  [['eth', 'eth'], 'ETH/USDT'],
])('a pair has two coins: %j', (asked, pair) => {
  const { fromCoin, toCoin } = generatePairFromQuery(...asked);
  expect(`${fromCoin}/${toCoin}`).toBe(pair);
});

test.each([
  ['25', 2],
  ['3.5', 3],
  ['0.05', 5],
  ['0.0000000001', 12],
])('a price of %s has %i decimals', (usd, decimals) => {
  // USDT stands at 1 USD, so this is also the price in USDT.
  handleExchangeRateUpdate({ exchange_rates: { binance_XRPUSD: usd } });
  expect(calcCoinPricePrecision('xrp', 'usdt')).toBe(decimals);
});

test('a symbol is read with and without its exchange', () => {
  const pair = { fromSymbol: 'BTC', toSymbol: 'USDT' };
  expect(parseFullSymbol('Binance:BTC/USDT')).toEqual({ exchange: 'Binance', ...pair });
  expect(parseFullSymbol('BTC/USDT')).toEqual({ exchange: '', ...pair });
  expect(parseFullSymbol('BTC')).toBeNull();
});
