/*
 * Checks quotePools and poolRate against two small pools whose results can be worked out by hand.
 * Before each test the pools and routes go through the market's own update handlers, so the quotes
 * read them from the stores as they would live ones. The cases cover one pool, two pools in a row,
 * both directions of asking, and requests that have no price.
 */
import { setEnvConfig } from '@/core/env/globals';
import { handleAmmPoolsUpdate, handleSwapRoutesUpdate } from '@/core/market';
import { poolRate, quotePools } from './poolQuote';

/** 100 btc beside 5,000,000 usdt, and 1,000,000 usdt beside 25,000,000,000 dong. */
const pools = [
  { id: 1, token0: 'btc', token1: 'usdt', price: '50000', liquidity: '22360.679774997896964', fee: '0.003' },
  { id: 2, token0: 'usdt', token1: 'vndk', price: '25000', liquidity: '158113883.00841896659994', fee: '0' },
];
/**
 * True sells token0 for token1, so first(true) goes from btc to usdt and second(false) from vndk
 * to usdt.
 */
const first = (zero_for_one: boolean) => ({ pool_id: 1, zero_for_one });
const second = (zero_for_one: boolean) => ({ pool_id: 2, zero_for_one });

beforeEach(() => {
  const coins = { coin_currencies: [], coin_names: {}, not_coin_modes: [] };
  setEnvConfig({ coinCurrencyConfig: { ...coins, precision_digits: { btc: 8, usdt: 2, vndk: 0 } } });
  for (const poolState of pools) handleAmmPoolsUpdate({ poolState });
  handleSwapRoutesUpdate({
    btc_usdt: [[first(true)]],
    vndk_usdt: [[second(false)]],
    btc_vndk: [[first(true), second(true)]],
    vndk_btc: [[second(false), first(false)]],
  });
});

const quote = (sourceCoin: string, destinationCoin: string, amounts: object) =>
  quotePools({ sourceCoin, destinationCoin, ...amounts });

// Results are cut, not rounded: 0.001 btc brings 49.8495 usdt, which becomes 49.84 at two digits.
test.each([
  // 0.997 traded of 1 btc beside 100: 5,000,000 × 0.997 / 100.997
  ['btc', 'usdt', '1', '49357.90', 0.0098],
  // A small amount has the price of the market, but for the fee.
  ['btc', 'usdt', '0.001', '49.84', 0.00001],
  // Two pools on the way: 999.001 usdt, of which 996.004 are traded.
  ['vndk', 'btc', '25000000', '0.01991611', 0.0012],
  // A thousand times what the first pool holds brings all that is there, and no more.
  ['vndk', 'btc', '25000000000000', '16.61112962', 0.999],
])('%s → %s: %s brings %s', (source, destination, sourceAmount, destinationAmount, impact) => {
  const found = quote(source, destination, { sourceAmount });
  expect(Number(found?.destinationAmount)).toBe(Number(destinationAmount));
  // Three digits tolerate a difference below 0.0005, so the impact of 0.00001 only says that there
  // is hardly one.
  expect(found?.priceImpact).toBeCloseTo(impact, 3);
});

test('what an amount costs brings at least that amount, and hardly more', () => {
  const cost = quote('vndk', 'btc', { destinationAmount: '0.02' });
  expect(cost).toMatchObject({ destinationAmount: '0.02', route: [{ pool_id: 2 }, { pool_id: 1 }] });
  const { destinationAmount } = quote('vndk', 'btc', { sourceAmount: cost?.sourceAmount }) ?? {};
  expect(Number(destinationAmount)).toBeGreaterThanOrEqual(0.02);
  expect(Number(destinationAmount)).toBeLessThan(0.020001);
});

// One vndk is worth 0.00004 usdt, which is cut to 0 and so counts as no quote. An empty source
// amount is falsy and sends quotePools down the branch for a wanted destination amount, which is
// missing too; '0' is a truthy string and stays on the source branch.
test.each([
  ['more than the pools hold', 'vndk', 'btc', { destinationAmount: '100' }],
  ['less than a unit', 'vndk', 'usdt', { sourceAmount: '1' }],
  ['nothing', 'btc', 'usdt', { sourceAmount: '0' }],
  ['no number', 'btc', 'usdt', { sourceAmount: '' }],
  ['a coin without a pool', 'doge', 'usdt', { sourceAmount: '1' }],
])('there is no price for %s', (_, source, destination, amounts) => {
  expect(quote(source, destination, amounts)).toBeUndefined();
});

// A precision of -1 allows a difference below 5, on rates of about 1.25 billion. The second rate
// is in btc for one vndk, so it is turned over before it is compared.
test('the rate of a pair is what somebody gets: lower for who sells, higher for who buys', () => {
  expect(poolRate({ sourceCoin: 'btc', destinationCoin: 'vndk' })).toBeCloseTo(50000 * 25000 * 0.997, -1);
  expect(1 / Number(poolRate({ sourceCoin: 'vndk', destinationCoin: 'btc' }))).toBeCloseTo((50000 * 25000) / 0.997, -1);
  expect(poolRate({ sourceCoin: 'eth', destinationCoin: 'vndk' })).toBeUndefined();
});
