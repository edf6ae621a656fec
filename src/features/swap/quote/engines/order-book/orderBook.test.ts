/*
 * Checks the order-book quotes from the bare walk over a ladder up to the functions that forms
 * call. The code under test reads its ladders, rates and settings from globals, so `beforeEach`
 * fills them with one small market, and a test that needs another one replaces the ladders through
 * `offer`. Expected values are worked out by hand from that market, except in the first test,
 * which compares the walk with a plain loop over random ladders. Changing a price, a size or a
 * filter in the shared market therefore shifts the numbers in several tests.
 */
import { setEnvConfig } from '@/core/env/globals';
import { type AccumulatedPriceLadder, EventPool, type PriceLadderStep } from '@/core/market';
import { makeRandom } from '../../../../../../sandbox/core/random';
import { calculateSourceAmount } from '../../rates';
import {
  calculateDestinationAmountBasedOnSourceAmount,
  calculateDestinationAmountBasedOnSourceAmountWithLimitOrderSwap,
  calculatePrice,
  calculateSourceAmountBasedOnDestinationAmount,
  calculateSourceAmountBasedOnDestinationAmountWithLimitOrderSwap,
  equivalentUsdtValue,
  getDestinationCoinsToLimitSwap,
  getDestinationCoinsToMarketSwap,
  isLadderEqual,
} from '..';
import { calculateSwapAmountWithPriceLadders } from './ladderQuote';
import {
  calculateAskBaseAmount,
  calculateAskCounterAmount,
  calculateBidBaseAmount,
  calculateBidCounterAmount,
} from './ladderWalk';

/** Levels as [price, amount], with the running totals that the server sends. */
function side(...levels: [number, number][]): PriceLadderStep[] {
  // The totals include the level itself: [101, 1], [102, 2] become amounts 1 and 3 with valuations
  // 101 and 305. The walk searches these totals, so they must not fall from one level to the next.
  let [amount, valuation] = [0, 0];
  return levels.map(([price, size]) => {
    amount += size;
    valuation += size * price;
    return { price: String(price), amount: String(amount), valuation: String(valuation) };
  });
}

/**
 * Changes the one shared `EventPool` in place, because the quotes look their ladders up there. The
 * whole record is replaced: after offering only `ab`, there is no `btcusdt` any more.
 */
const offer = (ladders: Record<string, AccumulatedPriceLadder>) =>
  Object.assign(EventPool, { accumulatedPriceLadders: ladders });

const report = jest.spyOn(console, 'error');

beforeEach(() => {
  // Drops the calls of the test before and puts an empty implementation in place, so that reports
  // which a test provokes are counted but not printed.
  report.mockReset().mockImplementation();
  offer({
    btcusdt: { asks: side([101, 1], [102, 2]), bids: side([100, 1], [99, 2]) },
    ethusdt: { asks: side([11, 50]), bids: side([10, 50]) },
  });
  // XRP has a price in dollars but no ladder, and ADA has neither. That is what separates a quote
  // by rates from no quote at all in the table below.
  EventPool.exchangeRates = { binance_BTCUSD: '200', usdt_USDTUSD: '1', binance_XRPUSD: '0.5' };
  // Each coin stands for a case: `dogeusdt` is switched off although it is among the liquidable
  // pairs, `adausdt` has a filter but is no liquidable pair, and `vndk` is a fiat wallet currency
  // in spite of its `btcvndk` filter.
  setEnvConfig({
    serverEnv: {
      investment_valuator_enabled: true,
      fiat_wallet_currencies: ['vndk'],
      liquidity_filters: {
        btcusdt: {},
        btceth: {},
        xrpusdt: {},
        adausdt: {},
        dogeusdt: { enabled: false },
        btcvndk: {},
      },
      major_coins: ['btc', 'usdt'],
      altcoin_currencies: ['xrp', 'ada'],
      liquidable_pairs: [
        ['BTC', 'USDT'],
        ['USDT', 'DOGE'],
        ['XRP', 'USDT'],
      ],
    },
    coinCurrencyConfig: {
      ...{ coin_currencies: ['btc', 'eth', 'usdt'], coin_names: {}, not_coin_modes: [] },
      p2p_coins: ['btc', 'eth', 'usdt', 'bnb'],
      precision_digits: { btc: 8, eth: 4, usdt: 2, xrp: 2 },
    },
  });
});

test('a ladder is walked as one walks it level by level, both ways', () => {
  const random = makeRandom(3);
  for (let times = 0; times < 200; times += 1) {
    let price = 100;
    const levels = Array.from({ length: random.between(1, 30) }, (): [number, number] => {
      price += random.next();
      return [price, random.next() * 5];
    });
    // The same rising prices serve as both sides. The walk looks only at the running totals to
    // find its level, so bids need not fall in price here.
    offer({ ab: { asks: side(...levels), bids: side(...levels) } });
    const wanted = random.next() * 100;
    let [left, cost] = [wanted, 0];
    levels.forEach(([at, size], level) => {
      // The last level takes all that is left, whatever its size, just as `walk` goes on at the
      // last price when the wanted amount lies behind the end.
      const part = level === levels.length - 1 ? left : Math.min(left, size); // it never runs dry
      cost += part * at;
      left -= part;
    });
    for (const { counterAmount } of [calculateAskCounterAmount('ab', wanted), calculateBidCounterAmount('ab', wanted)])
      expect(Number(counterAmount)).toBeCloseTo(cost, 7);
    // The way back: the cost found above is put in as the counter amount and has to give the
    // wanted amount again. The expected values are sums of ordinary numbers, so both checks allow
    // for their small errors.
    for (const { baseAmount } of [calculateAskBaseAmount('ab', cost), calculateBidBaseAmount('ab', cost)])
      expect(Number(baseAmount)).toBeCloseTo(wanted, 7);
  }
});

// Wanting 99.76 usdt shows the order of steps: the fee is divided out first, 99.76 / 0.9975 ≈
// 100.010025, and only then are the bids walked. The first level brings 100 for 1 btc, the
// remaining 0.010025 costs 0.00010126… at 99, and rounding up gives 1.00010127.
test.each([
  // 101 for the first, 102 for half of the second; the fee is a quarter of a per cent.
  ['usdt', 'btc', { sourceAmount: '152' }, '1.49625000'],
  ['btc', 'usdt', { sourceAmount: '2' }, '198.50'], // 199 × 0.9975 = 198.5025
  ['btc', 'eth', { sourceAmount: '1' }, '9.0681'], // 100 usdt in between; rounded down
  ['btc', 'usdt', { destinationAmount: '99.75' }, '1.00000000'],
  ['btc', 'usdt', { destinationAmount: '99.76' }, '1.00010127'], // rounded up
  ['usdt', 'xrp', { sourceAmount: '1' }, '1.99'], // no ladder: by the prices in dollars
  ['usdt', 'ada', { sourceAmount: '1' }, null], // nobody knows a price
  ['btc', 'vndk', { sourceAmount: '1' }, null], // money is no coin
  ['usdt', 'doge', { sourceAmount: '1' }, ''], // switched off
  ['btc', 'usdt', { sourceAmount: '' }, ''],
])('%s → %s, %j: %s', (sourceCoin, destinationCoin, amount, expected) => {
  const pair = { sourceCoin, destinationCoin };
  // The key decides the direction, not its value, so the row with an empty `sourceAmount` still
  // asks for a destination amount.
  const found =
    'sourceAmount' in amount
      ? calculateDestinationAmountBasedOnSourceAmount({ ...pair, ...amount })
      : calculateSourceAmountBasedOnDestinationAmount({ ...pair, ...amount });
  expect(found).toBe(expected);
});

test('the form asks for the same amount as its text says: a unit less would not bring what is wanted', () => {
  const order = {
    orderType: 'market' as const,
    sourceCoin: 'btc',
    destinationCoin: 'usdt',
    destinationAmount: '99.76',
  };
  // With 1.00010126 the bids would bring 100.01002474, which is 99.7599… after the fee and 99.75
  // once rounded down to cents.
  expect(calculateSourceAmount(order)).toBe(1.00010127);
});

test('a quote that should have been there is reported with the way that it tried; an empty market is none', () => {
  // No ladder leads from usdt to xrp, so this quote falls back on the prices in dollars. The
  // report is about the missing ladder, not about a missing result.
  const quote = () =>
    calculateDestinationAmountBasedOnSourceAmount({ sourceCoin: 'usdt', destinationCoin: 'xrp', sourceAmount: '1' });
  quote();
  expect(report).not.toHaveBeenCalled(); // the others are still on their way
  EventPool.hasAllPriceLadders = true;
  quote();
  // One step is all there is: usdt is itself the bridge, so there is no detour left to try once
  // `usdtxrp` and `xrpusdt` are both absent.
  expect(report.mock.calls.join()).toContain('steps=usdtxrp:null, accumulatedPriceLadderPairs=[btcusdt,ethusdt]');
  // Clears the calls only; the silent implementation stays.
  report.mockClear();
  offer({});
  quote();
  expect(report).not.toHaveBeenCalled();
});

test('a quote names its ladders, with the side that was walked, and its steps', () => {
  const [steps, usedPriceLadders]: [string[], AccumulatedPriceLadder[]] = [[], []];
  calculateSwapAmountWithPriceLadders({ fromCoin: 'btc', toCoin: 'eth', fromAmount: 1, steps, usedPriceLadders });
  // 1 btc sells for 100 usdt, and 100 / 11 buys 9.0909… eth. The division is exact to many digits,
  // so only its beginning is compared.
  expect(steps).toEqual(['btcusdt:100', expect.stringMatching(/^ethusdt:9\.0909/)]);
  // Empty objects match any level, so this checks how many levels each side has: two bids of
  // `btcusdt`, one ask of `ethusdt`, and the side not walked emptied.
  expect(usedPriceLadders).toMatchObject([
    { asks: [], bids: [{}, {}] },
    { asks: [{}], bids: [] },
  ]);
});

const limit = { ...{ sourceCoin: 'btc', destinationCoin: 'usdt' }, counterCoin: 'usdt', limitPrice: '64000.5' };
/**
 * Only the coins change places. The counter coin stays usdt, so the price is still usdt per btc
 * and the amount paid is now divided by it.
 */
const buying = { ...limit, sourceCoin: 'usdt', destinationCoin: 'btc' };

// The fee of 0.25% shows only in the row with `ammLimitOrderEnabled` alone: 2 × 100 × 0.9975 =
// 199.50. The results are texts, with thousands grouped, unless `isNumber` asks for a number. One
// third rounds up to 0.33333334, since less would not bring the whole amount.
test.each([
  ['selling, to the last cent', { ...limit, sourceAmount: '0.5' }, '32,000.25'],
  ['buying', { ...buying, sourceAmount: '64000.5' }, '1.00000000'],
  ['after the fee', { ...limit, limitPrice: 100, sourceAmount: 2, ammLimitOrderEnabled: true }, '199.50'],
  [
    'before the fee',
    { ...limit, limitPrice: 100, sourceAmount: 2, ammLimitOrderEnabled: true, showPriceBeforeFeeEnabled: true },
    '200.00',
  ],
  ['without a price', { ...limit, limitPrice: '0', sourceAmount: '1' }, null],
  [
    'what it costs to sell',
    { ...limit, limitPrice: 3, destinationAmount: 1, isNumber: true, roundUp: true },
    0.33333334,
  ],
  ['what it costs to buy', { ...buying, destinationAmount: '0.5', isNumber: true }, 32000.25],
])('an order at a price of one’s own: %s', (_, params, expected) => {
  const found =
    'sourceAmount' in params
      ? calculateDestinationAmountBasedOnSourceAmountWithLimitOrderSwap(params)
      : calculateSourceAmountBasedOnDestinationAmountWithLimitOrderSwap(params);
  expect(found).toBe(expected);
});

test('only coins that are traded for each other are offered', () => {
  // No doge, which is switched off, and no eth, which has no filter with usdt. For limit orders
  // ada drops out as well, as no liquidable pair names it.
  expect(getDestinationCoinsToMarketSwap('usdt')).toEqual(['btc', 'xrp', 'ada']);
  expect(getDestinationCoinsToMarketSwap('xrp')).toEqual(['usdt']);
  expect(getDestinationCoinsToLimitSwap('usdt')).toEqual(['btc', 'xrp']);
});

test('the price of a quote is named in the counter coin; the worth of an amount in usdt', () => {
  const quote = { sourceCoin: 'usdt', sourceAmount: 200, destinationCoin: 'btc', baseCoin: 'btc', counterCoin: 'usdt' };
  // Paying 200 usdt for 2 btc is 100 usdt per btc, although usdt is the source here. Without a
  // destination amount there is nothing to divide by.
  expect(calculatePrice({ ...quote, destinationAmount: 2 })).toBe(100);
  expect(calculatePrice(quote)).toBeUndefined();
  // The bids are walked without a fee: 100 for the first btc and 99 for the second.
  expect(equivalentUsdtValue('btc', 2, true)).toBe(199);
  expect(equivalentUsdtValue('ada', 2, true)).toBeNull();
});

test('ladders are the same when they give the same quotes', () => {
  // `destination_coin_padded_amount` is left out on purpose of no comparison: it is missing in
  // both ladders, and two missing amounts are equal.
  const one = { asks: side([101, 1]), bids: [], source_coin_padded_amount: '0' };
  // Numbers against texts, and 101.0 against 101: the notation must not make a difference.
  expect(isLadderEqual(one, { ...one, asks: [{ amount: 1, price: '101.0', valuation: 101 }] })).toBe(true);
  expect(isLadderEqual(one, { ...one, asks: side([101, 2]) })).toBe(false);
  expect(isLadderEqual(one, { ...one, source_coin_padded_amount: '1' })).toBe(false);
  expect([isLadderEqual(one, null), isLadderEqual(null, undefined)]).toEqual([false, true]);
});
