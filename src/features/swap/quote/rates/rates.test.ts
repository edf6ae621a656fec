/*
 * Runs the rate functions against a test market from openSwapMarket, going from single rates and
 * amounts to the figures of the whole form. Rates are first checked alone, then as limit prices in
 * usdt for one eth, then as distances from each other. The last tests go through
 * recalculateDestinationAmount and recalculateSourceAmount, which choose between limit orders,
 * pools and order books by the form's own flags.
 */
import { openSwapMarket } from '@/testing/swapMarket';
import {
  adjustRateByCounterCoin,
  calculateBadLimitPricePercentage,
  calculateDestinationAmount,
  calculateLimitSwapRate,
  calculateMarketSwapRate,
  calculateSourceAmount,
  recalculateDestinationAmount,
  recalculatePriceImpact,
  recalculateSourceAmount,
} from '.';

const selling = { sourceCoin: 'eth', destinationCoin: 'usdt' };
const buying = { sourceCoin: 'usdt', destinationCoin: 'eth' };
const names = { baseCoin: 'eth', counterCoin: 'usdt' };

// Opened again before each test, since one of them reopens the market with its pools unpublished.
beforeEach(() => openSwapMarket());

test('amounts at the user’s own price are cut to what can be paid', () => {
  const limit = { orderType: 'limit', limitPrice: '3', counterCoin: 'usdt' } as const;
  // 1 / 3 is cut to six decimals: what is paid is rounded up to 0.333334, what is received in the
  // next line down to 0.333333.
  expect(calculateSourceAmount({ ...limit, ...selling, destinationAmount: '1' })).toBe(0.333334);
  expect(calculateDestinationAmount({ ...limit, ...buying, sourceAmount: '1' })).toBe(0.333333);
  expect(calculateDestinationAmount({ ...limit, ...buying, sourceAmount: '1', limitPrice: '' })).toBeNull();
  expect(calculateDestinationAmount({ ...limit, ...buying, sourceAmount: '-1' })).toBeNull();
});

test('the market’s rate is that of the typed amount, or of one unit; in the books of nobody it is 0', () => {
  const typed = (amount: string) =>
    calculateMarketSwapRate({ ...selling, sourceAmount: amount, lastAmountInputName: 'sourceAmount' });
  // Zero has no rate of its own, so it gets that of one unit.
  expect([typed('0'), typed('1')]).toEqual([1995, 1995]);
  expect(typed('10')).toBeLessThan(1900);
  expect(calculateMarketSwapRate({ ...selling, sourceAmount: '1' })).toBe(0);
});

test('as a limit price, the better market counts; pools that are closed are no market', () => {
  expect(calculateLimitSwapRate({ ...selling, ...names, ammSwapRate: 3000 })).toBe(3000);
  // The pool rate is eth for one usdt here, so it is turned round first: 1 / 0.001 = 1000.
  expect(calculateLimitSwapRate({ ...buying, ...names, ammSwapRate: 0.001 })).toBe(1000);
  openSwapMarket({ amm_swap_published: false });
  // With the pools unpublished the 3000 passed in is ignored, and the 2000 of the order books is
  // left.
  expect(calculateLimitSwapRate({ ...selling, ...names, ammSwapRate: 3000 })).toBe(2000);
});

// Buyers pay in the counter coin, so their prices compare as they are: |100 / 105 - 1| is 4.76 %.
// For sellers both are inverted first: 0.01 against 1 / 95 gives |0.95 - 1|, or 5 %.
test.each([
  ['buying for more', buying, '105', 4.76],
  ['buying for less', buying, '95', null],
  ['selling for less', selling, '95', 5],
  ['selling for more', selling, '105', null],
  ['no price', selling, '', null],
])('a limit price is worse than a market of 100 when %s', (_, { sourceCoin }, limitPrice, expected) => {
  const price = { sourceCoin, counterCoin: 'usdt', limitPrice, marketSwapRate: 100 };
  const worse = calculateBadLimitPricePercentage('1', price);
  // A null passes through unrounded, so that it is told apart from a distance of 0.
  expect(worse && Number(worse.toFixed(2))).toBe(expected);
  expect(calculateBadLimitPricePercentage('', price)).toBeNull();
});

test('prices are compared by what is paid for one unit', () => {
  expect(adjustRateByCounterCoin({ sourceCoin: 'usdt', counterCoin: 'usdt', rate: 4 })).toBe(4);
  expect(adjustRateByCounterCoin({ sourceCoin: 'eth', counterCoin: 'usdt', rate: 4 })).toBe(0.25);
});

test('an amount that moves the price says how far, in the pools and in the order books', () => {
  const market = { sourceCoin: 'btc', destinationCoin: 'usdt' };
  // An impact of 0.05 means a reference rate near 49850, as 47357.5 / 49850 = 0.95.
  expect(recalculatePriceImpact('1', '47357.5', market)).toBeCloseTo(0.05, 3);
  expect(recalculatePriceImpact('0', '1', market)).toBeNull();
  expect(recalculatePriceImpact('1', '1', selling)).toBeNull(); // no pool, no rate to compare with

  // Without ammSwapAvailable a market order is quoted from the order books.
  const form = { ...selling, ...names, orderType: 'market', absorbSwapAvailable: true } as const;
  const impactOf = (sourceAmount: string) => recalculateDestinationAmount({ ...form, sourceAmount }).priceImpact;
  expect(impactOf('1')).toBeNull();
  expect(impactOf('10')).toBeGreaterThan(0.08);
});

test.each(['market', 'limit'] as const)(
  'where prices are shown before the fee, amounts still hold it: %s',
  orderType => {
    const pair = { sourceCoin: 'btc', destinationCoin: 'usdt', baseCoin: 'btc', counterCoin: 'usdt' };
    const form = { ...pair, orderType, limitPrice: '50000', ammSwapAvailable: true, absorbSwapAvailable: true };
    const amounts = (settings: object) => [
      recalculateDestinationAmount({ ...form, ...settings, sourceAmount: '0.1' }).inputValues.destinationAmount,
      recalculateSourceAmount({ ...form, ...settings, destinationAmount: '5000' }).inputValues.sourceAmount,
    ];
    // Without a fee, 0.1 btc at 50000 would be exactly 5000 usdt; the bounds prove that more than
    // 0.2 % is taken either way.
    const [brought, paid] = amounts({ ammLimitOrderEnabled: true });
    expect(Number(brought)).toBeLessThan(4990);
    expect(Number(paid)).toBeGreaterThan(0.1002);
    // The amounts are plain decimal strings, so equality here is exact to the last digit.
    expect(amounts({ ammLimitOrderEnabled: true, showPriceBeforeFeeEnabled: true })).toEqual([brought, paid]);
    expect(amounts({ ammLimitOrderEnabled: false })).toEqual([brought, paid]);
  },
);
