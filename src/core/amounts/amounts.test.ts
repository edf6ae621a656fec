/*
 * Checks the arithmetic, parsing, formatting, fees and pair helpers of the amounts module through
 * its index, with exact expected results. The functions take currencies, precisions and fees from
 * the global environment and not from arguments, so one small configuration is installed before
 * each test. Results therefore hold only together with that fixture: changing a precision or a fee
 * in it changes expected texts further down. The locale test installs its own variant of the
 * server part.
 */
import { setEnvConfig } from '@/core/env/globals';
import {
  add,
  ammTokensGroup,
  applyDepositFee,
  displayCurrency,
  displayCurrencyName,
  divide,
  fiatTokenToCurrency,
  formatCoinAmount,
  formatCoinRate,
  formatCurrency,
  formatFiatAmount,
  formatFixedNumber,
  formatLongNumberWithCurrency,
  getCoinPairRatePrecision,
  getCounterCoinAndBaseCoin,
  getCurrentCoins,
  getDepositFee,
  getSymbolByFiat,
  multiply,
  normalizeAmountString,
  parseFloatAmount,
  parseIntAmount,
  subtract,
  withPrecision,
} from '.';

/**
 * Only usdt has a usual network, and no general switch for deposit fees is set, so a fee needs the
 * user's testing feature. The second fee tier has no upper end and takes every amount from 5001.
 */
const serverEnv = {
  current_currency: 'vnd',
  currencies: ['VND', 'USD'],
  currency_to_fiat_token: { VND: 'vndk' },
  fiat_tokens: ['vndk'],
  fiat_token_name: 'vndk',
  extra_decimals: 2,
  default_layers: { usdt: 'tron' },
  deposit_fees: { usdt_tron: '0.5' },
  show_deposit_fee_countries: ['ng'],
  deposit_fee_by_country: {
    ng: [
      { from: 0, to: 5000, fee: 10 },
      { from: 5001, fee: 50 },
    ],
  },
  available_amm_pools: {
    1: { token0: 'btc', token1: 'usdt' },
    2: { token0: 'eth', token1: 'usdt' },
    3: { token0: 'btc', token1: 'eth' },
  },
};

// Installed anew for each test because the locale test overwrites the server part, which would
// otherwise leak into the tests after it.
beforeEach(() =>
  setEnvConfig({
    serverEnv,
    coinCurrencyConfig: {
      coin_currencies: ['btc', 'eth', 'usdt', 'doge'],
      coin_names: { btc: 'Bitcoin', usdt: 'Tether' },
      not_coin_modes: ['home'],
      coin_to_layers: { usdt: ['tron', 'ethereum'] },
      precision_digits: { btc: 8, usdt: 2, doge: 2, vndk: 0 },
      coin_usd_codes: { usdt: 'USDT', btc: '' },
      coefficient: { btc: 64000, usdt: 1 },
    },
    currencyPrecisions: { VND: 0, USD: 2 },
    currencyFormats: {
      vnd: { symbol: '₫', symbol_first: false, decimal_mark: ',' },
      usd: { symbol: '$', symbol_first: true, decimal_mark: '.' },
    },
  }),
);

// Binary floating point misses these: 0.1 + 0.2 gives 0.30000000000000004 and 0.07 * 100 gives
// 7.000000000000001. toBe allows no tolerance, so the decimal path has to be exact.
test('arithmetic is exact in decimals', () => {
  expect(add(0.1, 0.2)).toBe(0.3);
  expect(subtract('1.1', 1)).toBe(0.1);
  expect(multiply(1.1, 3)).toBe(3.3);
  expect(multiply(0.07, 100)).toBe(7);
  expect(multiply('0.1', '0.1', '0.1')).toBe(0.001);
  expect(multiply(4)).toBe(4);
  expect(divide(0.3, 0.1)).toBe(3);
});

test('what is no number, and a division by zero, give no number', () => {
  // The decimal library throws on such input; callers rely on getting NaN instead. An empty text
  // counts as no number here, whereas parseFloatAmount reads it as 0.
  expect([add('x', 1), divide(1, 0), withPrecision('', 2)]).toEqual([Number.NaN, Number.NaN, Number.NaN]);
});

test('amounts are cut, and rounded up only when that is asked for', () => {
  expect(withPrecision(0.123456789, 8)).toBe(0.12345678);
  expect(withPrecision(0.123456789, 8, { roundUp: true })).toBe(0.12345679);
  expect(formatCoinAmount('0.123456789', 'btc', { unitFormat: 'unit' })).toBe('0.12345678 BTC');
});

// The 17-digit text exceeds what a number holds exactly, so it must never pass through one.
// Stripping may only touch decimals, hence 100 stays 100, and a negative amount cut to zero loses
// its sign.
test.each([
  [1234567.899, 2, {}, '1,234,567.89'],
  ['12345678901234567.12345678', 8, {}, '12,345,678,901,234,567.12345678'],
  [1.5, 4, { strip: true }, '1.5'],
  [2, 4, { strip: true }, '2'],
  [100, 0, { strip: true }, '100'],
  [-0.001, 2, {}, '0.00'],
  [-1234.5, 2, {}, '-1,234.50'],
  [12345, undefined, {}, '12,345'],
  [0.0000001, undefined, {}, '0.0000001'],
  [undefined, 2, {}, ''],
])('%p with %p decimals %p shows as %p', (value, precision, options, text) => {
  expect(formatCurrency(value, precision, options)).toBe(text);
});

// A comma at the end becomes the decimal point, since the decimals are still to be typed; one
// between digits is dropped as a delimiter, so "1,5" is 15.
test.each([
  ['1,234.5', '1234.5', 1234.5],
  ['12,', '12.', 12],
  ['1,5', '15', 15],
  ['  ', '', 0],
  [null, '', 0],
  ['12abc', '12abc', Number.NaN],
])('typed %p is taken as %p', (typed, text, number) => {
  expect(normalizeAmountString(typed)).toBe(text);
  expect(parseFloatAmount(typed)).toBe(number);
});

test('whole amounts are rounded to the nearest', () => {
  expect([parseIntAmount('12.5'), parseIntAmount(''), parseIntAmount('x')]).toEqual(['13', 0, Number.NaN]);
});

test('money is written as its country writes it, with the sign first', () => {
  expect(formatFiatAmount(1234567.8, 'VND', { unitFormat: 'symbol' })).toBe('1,234,567₫');
  expect(formatFiatAmount(-5, 'USD', { unitFormat: 'symbol' })).toBe('-$5.00');
  expect(formatFiatAmount(5, 'USD', { unitFormat: 'symbol', showPlusSign: true })).toBe('+$5.00');
  expect(formatFiatAmount(5000, 'vnd', { unitFormat: 'unit', useFiatToken: true })).toBe('5,000 VNDK');
});

test('the price of a token keeps the decimals that tell it from its money', () => {
  const price = (amount: string) => formatFiatAmount(amount, 'VND', { coinCurrency: 'vndk', unitFormat: 'unit' });
  expect([price('1.006'), price('0.994'), price('1')]).toEqual(['1.006 VND', '0.994 VND', '1 VND']);
});

test('an absent amount shows a dash, nothing or 0', () => {
  expect(formatCoinAmount(undefined, 'btc', { showDash: true, unitFormat: 'unit' })).toBe('--');
  expect(formatCoinAmount('abc', 'btc', { showEmptyString: true })).toBe('');
  expect(formatCoinAmount(null, 'btc')).toBe('0');
});

test('an amount too small for its decimals can show its first digit', () => {
  const options = { recalculatePrecicionIfZero: true };
  // Two decimals would read 0.00, so the exponent -4 of the first digit asks for four. The rest is
  // still cut, which drops the 2.
  expect(formatCoinAmount(0.00042, 'usdt', options)).toBe('0.0004');
  expect(formatCoinAmount(0.42, 'usdt', options)).toBe('0.42');
  expect(formatCoinAmount(0, 'usdt', options)).toBe('0.00');
  expect(formatCoinAmount(0.00042, 'usdt')).toBe('0.00');
});

// Below 1, up to three significant digits stay: -0.0199999 needs four decimals and is cut to
// -0.0199. The currency's own decimals remain the minimum, so 0.5 shows as 0.50.
test.each([
  ['0.00999', '0.00999'],
  ['0.01900000', '0.019'],
  ['-0.0199999', '-0.0199'],
  ['0.5', '0.50'],
  ['1.019', '1.01'],
  ['0', '0.00'],
])('a small amount keeps its first digits: %s is %s', (amount, text) => {
  expect(formatCoinAmount(amount, 'usdt', { keepsFirstDigits: true })).toBe(text);
});

test('rates between coins have the decimals of their pair', () => {
  const rateOf = (sourceCoin: string, destinationCoin: string, rate: number) =>
    formatCoinRate({ sourceCoin, destinationCoin, rate });
  expect(rateOf('btc', 'usdt', 64000.1234)).toBe('64,000.12 USDT');
  expect(rateOf('usdt', 'btc', 0.0000156251)).toBe('0.00001562 BTC');
  expect(rateOf('btc', 'vnd', 1655200000)).toBe('1,655,200,000 VNDK');
});

// 1.005 has to round as a decimal: its binary value lies slightly below, and toFixed(2) would give
// 1.00.
test('percentages have two decimals, whole numbers no delimiters', () => {
  expect([
    formatFixedNumber(1234.5),
    formatFixedNumber(1.005),
    formatFixedNumber(1234.5, undefined, 0),
    formatFixedNumber(-0.004),
  ]).toEqual(['1,234.50', '1.01', '1235', '0.00']);
});

test.each([
  ['vi', 'VND', 2_500_000, '2.5tr₫'],
  ['en', 'VND', 2_500_000, '2.5m₫'],
  ['en', 'USD', 2_500_000, '$2.5m'],
  ['en', 'USD', 1234567890, '$1.234b'],
  ['en', 'USD', 999, '$999.00'],
  ['en', 'VND', 999.995, '999₫'],
])('in %s, a long %s amount of %d is %s', (locale, current_currency, value, text) => {
  // Spreads into a new object, so the shared fixture stays unchanged for other tests.
  setEnvConfig({ serverEnv: { ...serverEnv, locale, current_currency } });
  expect(formatLongNumberWithCurrency(value)).toBe(text);
});

test('prices of dollar coins have extra decimals, and those of tokens of money most of all', () => {
  expect([
    getCoinPairRatePrecision('vnd', 'usdt'),
    getCoinPairRatePrecision('vnd', 'XRP'),
    getCoinPairRatePrecision('vnd', 'btc'),
    getCoinPairRatePrecision('vnd', 'vndk'),
  ]).toEqual([2, 2, 0, 4]);
  expect(formatFiatAmount('0.995', 'VND', { coinCurrency: 'vndk', unitFormat: 'unit' })).toBe('0.995 VND');
});

test('codes and names are those that people know', () => {
  expect(['LUNA', 'luna2', 'btc', 'vndk', 'VND'].map(displayCurrency)).toEqual(['LUNC', 'LUNA', 'BTC', 'VNDK', 'VND']);
  expect(displayCurrencyName('USDT', 'tron')).toBe('Tether (TRON)');
  expect(displayCurrencyName('usdt', 'bitcoin')).toBe('Tether');
  expect(displayCurrencyName('vndk')).toBe('VNDK');
  expect([fiatTokenToCurrency('VNDK'), fiatTokenToCurrency('btc')]).toEqual(['VND', 'btc']);
  expect(['vnd', 'KES', 'xyz'].map(getSymbolByFiat)).toEqual(['₫', '', '']);
});

test('a deposit costs what its network costs', () => {
  // Without a network, usdt falls back to tron and finds usdt_tron. A key that the fee table
  // lacks, such as usdt_ethereum, costs 0.
  expect([getDepositFee('usdt'), getDepositFee('usdt', 'ethereum'), getDepositFee('btc')]).toEqual([0.5, 0, 0]);
});

test('a deposit fee comes on top only where and for whom it is taken', () => {
  const tester = { testing_features: { apply_deposit_fee: true } };
  // 1000 lies in the tier from 0 to 5000, so 10 is added; the country code matches in either case.
  expect(applyDepositFee('1000', 'NG', tester)).toBe(1010);
  expect(applyDepositFee(9000, 'ng', tester)).toBe(9050);
  expect(applyDepositFee(1000, 'vn', tester)).toBe(1000);
  expect(applyDepositFee(1000, 'ng')).toBe(1000);
});

test('pairs know which coin prices the other', () => {
  expect(getCounterCoinAndBaseCoin({ sourceCoin: 'usdt', destinationCoin: 'btc' })).toEqual({
    counterCoin: 'usdt',
    baseCoin: 'btc',
  });
  // Neither coin is in the priority list, so the source coin prices the pair.
  expect(getCounterCoinAndBaseCoin({ sourceCoin: 'ada', destinationCoin: 'doge' }).counterCoin).toBe('ada');
  expect(getCounterCoinAndBaseCoin({ sourceCoin: 'usdt', destinationCoin: 'vnd' }).counterCoin).toBe('vnd');
  expect(getCurrentCoins()).toEqual({ coin: 'btc', baseCoin: 'btc', counterCoin: 'usdt' });
  // The second list joins the partners of btc (usdt, eth) and of eth (usdt) without removing
  // duplicates, so usdt appears twice.
  expect(ammTokensGroup()).toEqual([
    ['btc', 'eth'],
    ['usdt', 'eth', 'usdt'],
  ]);
});
