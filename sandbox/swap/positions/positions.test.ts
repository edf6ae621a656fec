/*
 * Plays the life of liquidity positions through the API, with the sandbox's clock moved by hand
 * and prices set directly. The tests follow the money: what leaves the balance, what is earned,
 * and what comes back after an end, an abort or a refusal. The last ones begin with a single coin,
 * where a swap comes first and the position is opened from what it brought.
 */
import type { AmmPosition, ListedPool } from '@/features/swap/liquidity/records';
import type { SwapOrder } from '@/features/swap/orders/records';
import { marketPrices } from '../../market';
import { useExchange } from '../../testing';

const exchange = useExchange();

/** And a little more: each step of a course begins when the one before it is done. */
const pass = (seconds: number) => exchange.sandbox.clock.advance(seconds * 1000 + 300);
/**
 * Hands back the body alone, so a refusal shows by its `message` and not by a status code.
 */
const linh = async (method: 'GET' | 'POST' | 'PUT', path: string, body?: object) =>
  (await exchange.as('linh')(method, `/api/v1/${path}`, body)).body;
const balance = (coin: string) => {
  const { ledger, users } = exchange.sandbox;
  return Number(ledger.account(users.named('linh').id, coin).balance);
};
const read = (ref: string): Promise<AmmPosition> => linh('GET', `amm_positions/${ref}`);

const pair = { token0: 'btc', token1: 'usdt' };
/**
 * Later spreads win, so a test can replace any value, even the ends of the range that the API
 * proposes.
 */
const request = async (facts: object = {}) => ({
  ...{ ...pair, priceScale: 1, slippageTolerance: 0.005 },
  ...{ amount0Desired: '0.002', amount1Desired: '300' },
  ...(await linh('GET', 'amm_pools/common_tick_range?token0=btc&token1=usdt')),
  ...facts,
});

test('money put into a pool earns fees, pays them out, and comes back whole', async () => {
  const before = [balance('btc'), balance('usdt')];
  const { ref } = await linh('POST', 'amm_positions', await request());
  expect((await read(ref)).status).toBe('awaiting');
  pass(3);
  const started = await read(ref);
  // The price decides how much of each: of one coin nothing is left over, of the other nothing more is taken.
  expect(started).toMatchObject({ status: 'started', pool_name: 'BTC/USDT', amount0_principal: '0.002', fee0: '0' });
  // The range lies about evenly around the price, so both coins go in with about the same worth.
  // At 64,012 dollars, 0.002 BTC is about 128 USDT, well below the 300 offered.
  const used = Number(started.amount1_principal);
  expect(used).toBeGreaterThan(100);
  expect(used).toBeLessThan(200);
  // Only what was used has left the balance; the rest of the 300 USDT is still there.
  expect([balance('btc'), balance('usdt')]).toEqual([
    expect.closeTo((before[0] ?? 0) - 0.002, 8),
    expect.closeTo((before[1] ?? 0) - used, 6),
  ]);

  // Ten minutes on this clock bring the fees of ten days.
  pass(600);
  const { fee0, fee1, fees_usd } = await read(ref);
  const { amm_pools: pools }: { amm_pools: ListedPool[] } = await linh('GET', 'amm_pools?per_page=10&search_text=btc/');
  // A share of the yearly rate: 256 dollars at a rate of 0.2 earn 256 · 0.2 · 10 / 365, about
  // 1.40.
  const tenDays = (Number(started.amounts_principal_usd) * Number(pools[0]?.apr) * 10) / 365;
  expect(Number(fees_usd)).toBeCloseTo(tenDays, 1);
  // The loop runs once for each letter of the word, five times in all. Repeated requests must not
  // pay the same fees again, which the balance below proves.
  for (const _ of 'twice') await linh('POST', `amm_positions/${ref}/harvest`);
  pass(2);
  expect(await read(ref)).toMatchObject({ fee0: '0', fee1: '0' });
  // The 0.002 BTC are still in the pool; only the fees have come back.
  expect(balance('btc')).toBeCloseTo((before[0] ?? 0) - 0.002 + Number(fee0), 8);

  pass(600);
  // Read just before the removal, as the fees that are still open then must be part of what is
  // paid out.
  const last = await read(ref);
  // Asked repeatedly again: the money may come back only once.
  for (const _ of 'twice') await linh('PUT', `amm_positions/${ref}/remove`);
  pass(3);
  const closed = await read(ref);
  expect(closed.status).toBe('stopped');
  // What it says that came back is what came back: the last fees too.
  expect(Number(last.fee0)).toBeGreaterThan(0);
  // An ended position shows its fees inside the principal.
  expect(Number(closed.amount0_principal)).toBeCloseTo(0.002 + Number(last.fee0), 8);
  // What was put in has cancelled out, which leaves the gain of both payouts: the harvested fees
  // and the last ones.
  expect([balance('btc'), balance('usdt')]).toEqual([
    expect.closeTo((before[0] ?? 0) + Number(fee0) + Number(last.fee0), 8),
    expect.closeTo((before[1] ?? 0) + Number(fee1) + Number(last.fee1), 6),
  ]);
});

test('when the price leaves the range, a position turns into one of its coins and earns nothing', async () => {
  const { ref } = await linh('POST', 'amm_positions', await request());
  pass(3);
  // From about 64,012 this is a rise of some 40 %, while the range ends about 20 % above the
  // price.
  marketPrices(exchange.sandbox).setUsd('btc', 90_000);
  pass(300);
  const { amount0_principal, amount1_principal, fees_usd } = await read(ref);
  expect([amount0_principal, fees_usd]).toEqual(['0', '0.00']);
  // Each btc was sold at prices from that of the beginning to that of the end: on the way, at their geometric mean.
  expect(Number(amount1_principal)).toBeGreaterThan(0.002 * 64_012 * 2);
  // With the price in the middle of the range, the end sum is 0.002 · 64,012 · (1 + 1.0001^900),
  // so about 2.09 times the worth of the BTC, or 268 USDT.
  expect(Number(amount1_principal)).toBeLessThan(0.002 * 64_012 * 2.3);
});

test('a price that moves away before the start ends it, and the money is free again', async () => {
  const before = [balance('btc'), balance('usdt')];
  const { ref } = await linh('POST', 'amm_positions', await request());
  // About 3 % up: still inside the range, but more than the 0.5 % of slippage that the request
  // allows.
  marketPrices(exchange.sandbox).setUsd('btc', 66_000);
  pass(3);
  expect(await read(ref)).toMatchObject({ status: 'aborted', status_explanation: expect.stringContaining('price') });
  // Compared exactly, not closely: no part of the money may be missing.
  expect([balance('btc'), balance('usdt')]).toEqual(before);
});

test.each([
  ['a range upside down', { tick_lower: 120_000, tick_upper: 60_000 }],
  ['prices between the steps', { tick_lower: 60_001 }],
  ['one coin where both are needed', { amount1Desired: '' }],
  ['more than there is', { amount0Desired: '5' }],
  ['coins without a pool', { token0: 'xrp' }],
])('%s is refused, and nothing is set aside', async (_, facts) => {
  // Each row spoils one thing in a request that would otherwise pass, so the refusal comes from
  // that alone.
  const { message } = await linh('POST', 'amm_positions', await request(facts));
  expect(message).toBeTruthy();
  // Money set aside for a position would show as frozen.
  expect(exchange.sandbox.ledger.account(exchange.sandbox.users.named('linh').id, 'btc').frozen).toBe('0');
});

/** Puts 210 USDT into the pool: for 100 of them BTC is bought first. */
async function addWithOne(name: string) {
  const own = async (method: 'GET' | 'POST', path: string, body?: object) =>
    (await exchange.as(name)(method, `/api/v1/${path}`, body)).body;
  const { amm_pools: pools }: { amm_pools: ListedPool[] } = await own('GET', 'amm_pools');
  // Relies on the first pool in the list being that of BTC and USDT.
  const bought = ((100 / Number(pools[0]?.price)) * 0.9965).toFixed(8);
  // Only the range is taken from here; the amounts come from the swap.
  const { tick_lower, tick_upper } = await request();
  const info = { ...pair, amount0_desired: bought, amount1_desired: '110', price_scale: 1, slippage_tolerance: 0.005 };
  const { ref } = await own('POST', 'amm_orders/quick_trade', {
    ...{ source_coin: 'usdt', destination_coin: 'btc', source_amount: '100', estimated_destination_amount: bought },
    ...{ payable_type: 'AmmPosition', payable_info: { ...info, tick_lower, tick_upper } },
  });
  // Long enough for the swap and then for the start of the position.
  pass(6);
  // The list has the newest first, so the position just opened is at index 0.
  const { amm_positions: positions } = await own('GET', 'amm_positions?tabStatus=opening');
  const order: SwapOrder = await own('GET', `amm_orders/${ref}`);
  return { order, bought: Number(order.destination_amount), newest: positions[0] };
}

test.each([
  ['all of it', 'linh', 1],
  ['all but the tax that India keeps', 'arjun', 0.99],
])('with one coin a part is swapped first; then %s goes into the pool with the rest', async (_, name, part) => {
  const { ledger, users } = exchange.sandbox;
  const before = ledger.available(users.named(name).id, 'btc');
  const { bought, order, newest } = await addWithOne(name);
  expect(newest).toMatchObject({ status: 'started', token0: 'btc', ref: order.amm_position_ref });
  // Five digits allow a gap of 0.000005. One percent of some 0.00156 BTC is about 0.000016, so a
  // missing tax would still be noticed.
  expect(Number(newest.amount0_principal)).toBeCloseTo(bought * part, 5);
  // The position must not eat into BTC that was there before the swap.
  expect(Number(ledger.available(users.named(name).id, 'btc'))).toBeGreaterThanOrEqual(Number(before));
});

test('when the pool then refuses, the order says why, and where the coins are', async () => {
  const before = balance('btc');
  // Makes the next change of money in a pool fail, which here is the opening after the swap.
  await exchange.operate('refuse-position');
  const { bought, order } = await addWithOne('linh');
  expect(order).toMatchObject({
    status: 'filled',
    status_explanation: "Your liquidity wasn't added: This pool is busy. Try again soon. The coins are in your wallet.",
  });
  expect(order.amm_position_ref).toBeUndefined();
  // The swap isn't undone: the BTC bought stays in the wallet.
  expect(balance('btc')).toBeCloseTo(before + bought, 8);
});
