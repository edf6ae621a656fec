/*
 * Checks the engines and their helpers at the limits: rounding, empty pools and books, amounts
 * beyond what a pool holds, tiny prices and a silent market. `openPools` writes to the shared
 * `EventPool`, from which the quotes are worked out. Before each test the market is set back to
 * one btc/usdt pool, no order books and engine 3, so a test states only what differs. Many
 * expected numbers can be worked out by hand from that one pool.
 */
import { setEnvConfig } from '@/core/env/globals';
import { EventPool, type PoolState } from '@/core/market';
import { setMarketSilent } from '@/core/market/staleness';
import {
  calculateDefaultSwapRate,
  calculateDestinationDataAmm,
  calculateSourceDataAmm,
  calculateUsedSwapRoutes,
  decodeE18,
  encodeE18,
  formatAmmSwapFee,
  mulDiv,
  mulDivRoundingUp,
} from '.';
import { maxOf, minOf, sumOf } from './fixedPoint';
import { calculateBridgeCoin, calculateOrderBookBestPriceAfterFee } from './hops/bookLevels';
import {
  swappableAmountAboveMinPriceDirectly,
  swappbleAmountIncludeFeeAboveMinPriceViaAllPossibleBridgeCoin,
} from './hybrid/betterLevels';
import { findPoolBySourceCoinAndDestinationCoin } from './pools/livePools';
import { calculateSwapAmountIn, calculateSwapAmountOut } from './pools/poolStep';

/**
 * The root of the price 4 is 2, so a liquidity of 100 stands for 100 / 2 = 50 btc and 100 × 2 =
 * 200 usdt. The fee of 0.003 is 0.3 % of what is paid.
 */
const pool = (fields: Partial<PoolState> = {}): PoolState => ({
  ...{ id: 1, token0: 'btc', token1: 'usdt', price: '4', liquidity: '100', fee: '0.003' },
  ...fields,
});

/** Fills the market with pools; each opens the direct ways between its coins. */
function openPools(...pools: PoolState[]) {
  const states = Object.fromEntries(pools.map(one => [one.id, one]));
  EventPool.ammPools.setState(() => ({ states, ids: Object.keys(states) }));
  // Routes are kept by pair, so of two pools with the same coins only the later one has its route
  // here, while both are among the states.
  const routes = pools.flatMap(({ id, token0, token1 }) => [
    [`${token0}_${token1}`, [[{ pool_id: id, zero_for_one: true }]]],
    [`${token1}_${token0}`, [[{ pool_id: id, zero_for_one: false }]]],
  ]);
  EventPool.swapRoutes.setState(() => ({ routes: Object.fromEntries(routes) }));
}

beforeEach(() => {
  setMarketSilent(false);
  openPools(pool());
  // `hasAll` has to be true even without any book: the engines that know books stay silent until
  // then.
  EventPool.orderBooks.setState(() => ({ states: {}, hasAll: true }));
  setEnvConfig({
    serverEnv: { amm_swapper_version_fe: '3' },
    coinCurrencyConfig: {
      ...{ coin_currencies: [], coin_names: {}, not_coin_modes: [] },
      precision_digits: { btc: 8, usdt: 6 },
    },
  });
});

test('amounts are whole numbers of the eighteenth decimal, and each division says which way it rounds', () => {
  // 7 / 2 is 3.5 and becomes 3 or 4; 6 / 2 leaves no rest, so rounding up must not add one.
  expect([mulDiv(7n, 1n, 2n), mulDivRoundingUp(7n, 1n, 2n), mulDivRoundingUp(6n, 1n, 2n)]).toEqual([3n, 4n, 3n]);
  // Null is an absent amount and not a zero: the other one wins, and two absent ones stay absent.
  expect([maxOf(5n, null), minOf(null, 5n), sumOf(null, null), minOf(4n, 4n)]).toEqual([5n, 5n, null, 4n]);
  // 10^-8 is 10^10 units of the eighteenth decimal. Of 1.9 units only the whole one stays, and
  // text that is no number counts as 0.
  expect([encodeE18(10 ** -8), encodeE18('0.0000000000000000019'), encodeE18('x')]).toEqual([10_000_000_000n, 1n, 0n]);
  expect([decodeE18(1n), decodeE18(1_500_000_000_000_000_000n), decodeE18(0n)]).toEqual([
    '0.000000000000000001',
    '1.5',
    '0',
  ]);
});

const zeroForOne = true;
// Of 1 btc 0.997 is traded: 200 × 0.997 / 50.997 = 3.91003. The other way round, 1 usdt needs 50 ×
// 1 / 199 = 0.251256 btc, which is 0.252012 with the fee, and the difference is the 0.000756.
test.each([
  ['1 btc brings', calculateSwapAmountOut({ poolState: pool(), zeroForOne, amountIn: 1 })?.amountOut, 3.91003],
  ['1 usdt brings', calculateSwapAmountOut({ poolState: pool(), zeroForOne: false, amountIn: 1 })?.amountOut, 0.24801],
  ['1 usdt costs', calculateSwapAmountIn({ poolState: pool(), zeroForOne, amountOut: 1 })?.amountIn, 0.25201],
  ['its fee is', calculateSwapAmountIn({ poolState: pool(), zeroForOne, amountOut: 1 })?.feeAmount, 0.000756],
])('a pool of 50 btc and 200 usdt: %s', (_, found, expected) => expect(Number(found)).toBeCloseTo(expected, 5));

test('no pool gives all that it holds', () => {
  // All 50 btc are asked for. The price rises without end as the last of them leaves, so no amount
  // pays for it.
  expect(calculateSwapAmountIn({ poolState: pool(), zeroForOne: false, amountOut: 50 })).toBeNull();
});

test('the last pool of a pair counts, one that is paid in its first coin before another, and an empty one never', () => {
  const swap = { sourceCoin: 'btc', destinationCoin: 'usdt' };
  // Pool 3 comes later than pool 2 but is paid in its second coin, and pool 4 is empty, so pool 2
  // is found.
  openPools(pool(), pool({ id: 2 }), pool({ id: 3, token0: 'usdt', token1: 'btc' }), pool({ id: 4, liquidity: '0' }));
  expect(findPoolBySourceCoinAndDestinationCoin(swap)).toMatchObject({ pool: { id: 2 }, zeroForOne: true });
  openPools(pool({ id: 3, token0: 'usdt', token1: 'btc' }));
  expect(findPoolBySourceCoinAndDestinationCoin(swap)).toMatchObject({ pool: { id: 3 }, zeroForOne: false });
  openPools(pool({ id: 4, liquidity: '0' }));
  expect(findPoolBySourceCoinAndDestinationCoin(swap).pool).toBeNull();
});

const book = (...prices: (string | number)[]) => ({ priceLevels: prices.map(price => ({ price, amount: 1 })) });

// A book says what one usdt costs in btc, and the result is what one btc brings: 1 / 2 = 0.5, and
// 0.5 × 0.9975 = 0.49875 after 2500 millionths. A third without a fee is rounded up in its last
// decimal. A first level at price 0 gives no price, even with a good one behind it.
test.each([
  [book(2), 0n, '0.5'],
  [book(2), 2500n, '0.49875'],
  [book(3), 0n, '0.333333333333333334'],
  [book(3), 2500n, '0.3325'],
  [book(0, 2), 0n, undefined],
  [undefined, 0n, undefined],
])('the best price of a book: %j, %s millionths', (levels, feePips, expected) => {
  const price = calculateOrderBookBestPriceAfterFee(levels, feePips);
  expect(price === null ? undefined : decodeE18(price)).toBe(expected);
});

test('levels are taken down to a price or up to an amount, with a fee that leaves what they need', () => {
  const books = {
    usdt_btc: book(1, 2, 3),
    eth_usdt: book(1),
    eth_btc: book('1e-16'),
    bnb_btc: book(1),
    eth_bnb: book(1),
  };
  const above = (minPrice: string, most: string) =>
    swappableAmountAboveMinPriceDirectly('btc', 'usdt', encodeE18(minPrice), encodeE18(most), books).plannedSwapSteps;
  // The levels bring 1, 0.5 and 0.333 usdt for a btc. A minimum of 0.5 still takes the second, 0
  // takes all three, and 1 btc is used up by the first.
  expect([above('0.5', '100').length, above('0', '100').length, above('0', '1').length]).toEqual([2, 3, 1]);
  expect(calculateBridgeCoin('btc', 'eth', books)).toEqual(['bnb', 'usdt']);
  const tiny = (price: string) =>
    swappbleAmountIncludeFeeAboveMinPriceViaAllPossibleBridgeCoin('btc', 'x', 0n, 1n, 2500n, { x_btc: book(price) });
  // 399 units are needed after the fee, and 399 / 0.9975 is exactly 400. For 400 units it is
  // 401.0025, and 401 would leave too little, so it becomes 402.
  expect(tiny('399e-18').swappableSourceAmountIncludedFee).toBe(400n);
  expect(tiny('400e-18').swappableSourceAmountIncludedFee).toBe(402n);
});

const swap = { sourceCoin: 'btc', destinationCoin: 'usdt', feeIncluded: true };

test('the user’s own engine goes before everybody’s', () => {
  const routes = (version?: string) =>
    calculateUsedSwapRoutes({
      ...swap,
      sourceAmount: 1,
      testingFeatures: version ? { amm_swapper_version_fe: version } : undefined,
    });
  // Without a version of one's own the server's '3' counts, and that engine looks for no routes.
  expect([routes(), routes('')]).toEqual([null, null]);
  expect(routes('4')).toMatchObject([{ IsDirect: true, SourceAmount: encodeE18(1) }]);
});

// No engine is listed under '5', so this case runs the one that knows the pools alone.
test.each(['3', '4', '4.2', '5'])('engine %s promises nothing that is not there', version => {
  const params = { ...swap, testingFeatures: { amm_swapper_version_fe: version } };
  const orderBooksMap = { usdt_btc: book(0.25) }; // one usdt for a quarter of a btc
  // An engine may answer null or 0 when it has nothing; both become 'none', so that one
  // expectation fits every version.
  const amounts = (more: object) => [
    calculateDestinationDataAmm({ ...params, ...more, sourceAmount: 10 }).destinationAmountAmm || 'none',
    calculateSourceDataAmm({ ...params, ...more, destinationAmount: 300 }).sourceAmountAmm || 'none',
  ];
  // The pool holds 200 usdt.
  expect(amounts({})).toEqual([expect.stringMatching(/^33\.\d{6}$/), 'none']);
  // Without an amount there is a rate all the same, and no amounts.
  const asked = calculateDestinationDataAmm({ ...params, sourceAmount: '' });
  // The rate of an amount too small to move the price: 4 × 0.997 = 3.988.
  expect([asked.destinationAmountAmm, asked.swapRate]).toEqual([null, expect.closeTo(3.988, 6)]);

  openPools();
  // The one level sells 1 usdt for a quarter of a btc, far less than 10 btc could buy or than the
  // 300 usdt asked for.
  expect(amounts({ orderBooksMap })).toEqual(['none', 'none']); // the part that the book has is no answer
  expect(calculateDefaultSwapRate(params)).toBe(0);
});

test.each(['3', '4', '4.2', '5'])(
  'engine %s sees how much somebody moves the price of a coin that costs next to nothing',
  version => {
    // 10^12 of it against 100 btc.
    openPools(pool({ token0: 'shib', token1: 'btc', price: '1e-10', liquidity: '1e7', fee: '0' }));
    const params = { feeIncluded: true, testingFeatures: { amm_swapper_version_fe: version } };
    const selling = { ...params, sourceCoin: 'shib', destinationCoin: 'btc' };
    const buying = { ...params, sourceCoin: 'btc', destinationCoin: 'shib' };
    const left = (pair: typeof selling, sourceAmount: string) =>
      calculateDestinationDataAmm({ ...pair, sourceAmount }).swapRate / calculateDefaultSwapRate(pair);
    // Both amounts are a tenth of what the pool holds of the coin paid. Paying a into x lowers the
    // average rate to x / (x + a) of the first one, here 1 / 1.1. The pool has no fee, so nothing
    // else lowers it.
    expect(left(selling, '1e11')).toBeCloseTo(1 / 1.1, 6);
    expect(left(buying, '10')).toBeCloseTo(1 / 1.1, 6);
  },
);

test('nobody is promised a price from before a long silence', () => {
  const now = jest.spyOn(Date, 'now');
  const quote = () => calculateDestinationDataAmm({ ...swap, sourceAmount: 1 }).destinationAmountAmm;
  now.mockReturnValue(1_000_000);
  setMarketSilent(true);
  expect(quote()).toBe('3.910033');
  // 31 seconds after the silence began. At its very start the quote above still stood, and it
  // comes back as soon as the market is heard again.
  now.mockReturnValue(1_031_000);
  expect(quote()).toBeNull();
  setMarketSilent(false);
  expect(quote()).toBe('3.910033');
  now.mockRestore();
});

test('the fees of a way are one amount of the coin that is paid', () => {
  const quote = calculateDestinationDataAmm({ ...swap, sourceAmount: 1 });
  // 0.3 % of the 1 btc paid.
  expect(formatAmmSwapFee({ sourceCoin: 'btc', swapRoute: quote.swapRoute, unitFormat: 'number' })).toEqual([0.003]);
});

test('a fee below the last usual decimal is not made larger than it is', () => {
  const feeAmount = '0.0000002754';
  const quote = calculateDestinationDataAmm({ ...swap, sourceAmount: 1 });
  // The first hop is rewritten as if it had been paid in usdt, which has 6 decimals here. The fee
  // lies below the sixth, where rounding up would show 0.000001; three of its own digits are shown
  // instead.
  const swapRoute = quote.swapRoute?.slice(0, 1).map(hop => ({ ...hop, sourceCoin: 'usdt', feeAmount }));
  expect(formatAmmSwapFee({ sourceCoin: 'usdt', swapRoute })).toEqual(['0.000000275 USDT']);
});
