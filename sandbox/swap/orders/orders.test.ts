/*
 * Follows swaps in the pools, in the books and at a user's own price from the request to their
 * end, and holds the money against the status at each stage. Orders are placed through the routes;
 * then `setUsd` moves the price, `operate` stands for the operator and `pass` moves the clock, so
 * nothing happens before a test asks for it. For the pools, the app's own engine makes the quote
 * from the sandbox's market, so that two calculations have to agree.
 */
import { EventPool } from '@/core/market/EventPool';
import {
  handleAmmPoolsUpdate,
  handleOrderBookPriceLevelStatesUpdate,
  handleSwapRoutesUpdate,
} from '@/core/market/marketMessages';
import type { SwapOrder } from '@/features/swap/orders/records';
import { calculateDestinationDataAmm } from '@/features/swap/quote/engines/ammSwapCalculator';
import { marketPrices } from '../../market';
import { useExchange } from '../../testing';

const exchange = useExchange();

const money = (currency: string) => {
  const { sandbox } = exchange;
  const { balance, frozen } = sandbox.ledger.account(sandbox.users.named('linh').id, currency);
  return { balance: Number(balance), frozen: Number(frozen) };
};
/** And a little more: each step of a course begins when the one before it is done. */
const pass = (seconds: number) => exchange.sandbox.clock.advance(seconds * 1000 + 300);
const post = async (path: string, body: object) => (await exchange.as('linh')('POST', `/api/v1/${path}`, body)).body;
const order = async (ref: string): Promise<SwapOrder> =>
  (await exchange.as('linh')('GET', `/api/v1/swap_orders/${ref}`)).body;

/** Asks for a swap as the app does, with the quote of its own engine. */
async function poolOrder(sourceCoin: string, destinationCoin: string, sourceAmount: string, version = '4') {
  const get = async (path: string) => (await exchange.as()('GET', `/api/v1/${path}`)).body;
  const { amm_pools: pools, swap_routes: routes } = await get('amm_pools');
  // The app's market state has to be filled from the sandbox before the quote is calculated, as
  // the books for it are read from `EventPool` below.
  for (const poolState of pools) handleAmmPoolsUpdate({ poolState });
  handleSwapRoutesUpdate(routes);
  handleOrderBookPriceLevelStatesUpdate(await get('order_book_levels'));
  EventPool.orderBooks.setState(books => ({ ...books, hasAll: true }));
  const quote = calculateDestinationDataAmm({
    ...{ sourceCoin, destinationCoin, sourceAmount, feeIncluded: true },
    orderBooksMap: EventPool.orderBooks.getState().states,
    testingFeatures: { amm_swapper_version_fe: version },
  });
  // The promise is that of the price at this moment. A test that moves the market afterwards sends
  // or holds a stale one.
  return {
    source_coin: sourceCoin,
    destination_coin: destinationCoin,
    source_amount: sourceAmount,
    estimated_destination_amount: quote.destinationAmountAmm,
    estimated_swap_route: quote.swapRoute,
    swap_route_info: quote.swapRouteInfo,
  };
}

test.each([
  ['usdt', 'btc', '250', '4'],
  ['vnd', 'usdt', '5000000', '4.2'],
  ['btc', 'vnd', '0.01', '4.2'],
  ['btc', 'eth', '9', '4'],
  ['btc', 'usdt', '0.02', '3'],
  ['eth', 'btc', '0.0199', 'none'],
])(
  'while the market stands still, the pools bring exactly what the app promised: %s → %s, %s, engine %s',
  async (...swap) => {
    const request = await poolOrder(...swap);
    // The ledger keeps vnd under the name vndk, so the balances are looked up by that, while the
    // request still says vnd.
    const [source, destination] = swap.map(code => (code === 'vnd' ? 'vndk' : code)) as [string, string];
    const { ledger, users } = exchange.sandbox;
    // Pays in what the case needs, so that it doesn't hang on the starting balance. The balances
    // to compare with are read only after this.
    ledger.deposit(users.named('linh').id, source, Number(request.source_amount), { type: 'deposit' });
    const before = { source: money(source), destination: money(destination) };

    const { ref, status } = await post('amm_orders', request);
    expect([status, money(source).frozen]).toEqual(['pending', Number(request.source_amount)]);
    pass(1);
    expect((await order(ref)).status).toBe('executing');
    pass(2);
    // Going through a number drops zeros at the end, so '0.0040' would be compared as '0.004'. The
    // remaining digits must be the same.
    expect(await order(ref)).toMatchObject({
      status: 'filled',
      destination_amount: String(Number(request.estimated_destination_amount)),
      filled_amount: request.source_amount,
    });
    expect(money(source)).toEqual({ balance: expect.closeTo(before.source.balance - Number(swap[2]), 8), frozen: 0 });
    expect(money(destination).balance).toBeCloseTo(
      before.destination.balance + Number(request.estimated_destination_amount),
      8,
    );
  },
);

test('a promise from another price is refused, and one that breaks on the way costs nothing', async () => {
  const market = marketPrices(exchange.sandbox);
  const request = { ...(await poolOrder('usdt', 'btc', '100')), request_key: 'one' };
  const before = money('usdt');
  // 100 usdt for 0.01 btc would mean a price of 10,000 dollars, far better than the market's. It
  // has a key of its own, so that it can't be taken for the request that follows.
  expect(
    await post('amm_orders', { ...request, request_key: 'two', estimated_destination_amount: '0.01' }),
  ).toMatchObject({ error_code: 'price_changed' });
  const { ref } = await post('amm_orders', request);
  // The same key brings back the same order, and no second 100 usdt are set aside.
  expect((await post('amm_orders', request)).ref).toBe(ref);
  // Dearer while the order is on its way: the 100 usdt now buy less than was promised, which is
  // noticed when the order is to be filled.
  market.setUsd('btc', 70_000);
  pass(3);
  expect(await order(ref)).toMatchObject({ status: 'rejected', status_explanation: expect.stringContaining('price') });
  expect(money('usdt')).toEqual(before);
});

test('an order in the books takes the best offers at once and the rest a little later', async () => {
  const { sandbox } = exchange;
  sandbox.ledger.deposit(sandbox.users.named('linh').id, 'usdt', 5000, { type: 'deposit' });
  const { ref } = await post('instant_orders', {
    ...{ order_type: 'market', source_coin: 'usdt', destination_coin: 'btc', source_amount: '5000' },
    slippage_tolerance: '0.005',
  });
  // The course takes three seconds, and the first part is exchanged at its end.
  pass(3);
  const part = await order(ref);
  expect(part.status).toBe('partial_filled');
  // A precision of -1 allows a difference of less than 5. The three offers cost 2902.22 usdt and
  // not 2900, as each is a little above the market's price.
  expect(Number(part.filled_amount)).toBeCloseTo(2900, -1);
  expect(money('usdt').frozen).toBeCloseTo(5000 - Number(part.filled_amount), 6);
  pass(5);

  // By hand: 400, 900, 1600 and then 2100 dollars, each 0.04 % dearer than the one before; 0.25 % is the fee.
  const price = marketPrices(sandbox).usd('btc').toNumber();
  const coins = [400, 900, 1600].reduce((sum, usd) => sum + usd / price, 0);
  // Each offer is priced in the middle of its step: 1.0002, 1.0006 and 1.001 times the market's
  // price.
  const paid = [400, 900, 1600].reduce((sum, usd, at) => sum + usd * (1 + 0.0004 * (at + 0.5)), 0);
  // The 2097.78 usdt that are left go to the fourth offer at 1.0014, and the fee comes off the
  // whole at the end.
  const all = (coins + (5000 - paid) / (price * 1.0014)) * 0.9975;
  const done = await order(ref);
  expect(done).toMatchObject({ status: 'filled', filled_amount: '5000' });
  expect(Number(done.destination_amount)).toBeCloseTo(all, 7);
});

test('when the price moves too far between two parts, the rest stays with its owner', async () => {
  const { sandbox } = exchange;
  sandbox.ledger.deposit(sandbox.users.named('linh').id, 'usdt', 5000, { type: 'deposit' });
  const before = money('usdt').balance;
  const { ref } = await post('instant_orders', {
    ...{ order_type: 'market', source_coin: 'usdt', destination_coin: 'btc', source_amount: '5000' },
    slippage_tolerance: '0.005',
  });
  pass(3);
  // Moves the price after the first part and before the rest, which follows five seconds later.
  // Both together then bring less than the least accepted.
  marketPrices(sandbox).setUsd('btc', 66_000);
  pass(5);
  const done = await order(ref);
  // The status is 'rejected' although a part was exchanged; `filled_amount` tells how much, and
  // only that has left the wallet.
  expect(done).toMatchObject({ status: 'rejected', status_explanation: expect.stringContaining('price') });
  expect(Number(done.filled_amount)).toBeCloseTo(2900, -1);
  expect(money('usdt')).toEqual({ balance: expect.closeTo(before - Number(done.filled_amount), 6), frozen: 0 });
});

test.each([
  ['instant_orders', false],
  ['limit_orders', true],
])('%s: a price of one’s own is waited for, can be given up, and is kept to the last digit', async (path, isPool) => {
  const request = { order_type: 'limit', source_coin: 'btc', destination_coin: 'usdt', source_amount: '0.01' };
  const before = [money('btc'), money('usdt')];
  const placed = await post(path, { ...request, limit_price: '70000.5', estimated_destination_amount: '1' });
  // Its price is above any that the market reaches in this test, so it is still waiting when it is
  // stopped.
  const stopped = await post(path, { ...request, source_amount: '0.004', limit_price: '90000' });
  expect(placed).toMatchObject({ status: 'executing', order_type: 'limit', is_amm_order: isPool });
  // Both orders have their money set aside while they wait: 0.01 and 0.004.
  expect(money('btc').frozen).toBe(0.014);

  const stop = () => exchange.as('linh')('PUT', `/api/v1/${path}/${stopped.ref}/stop`);
  expect((await stop()).status).toBe(200);
  pass(2);
  expect((await order(stopped.ref)).status).toBe('cancelled');
  // Above the first order's price but below the second's. The order is still filled at its own
  // 70000.5 and not at 71,000.
  marketPrices(exchange.sandbox).setUsd('btc', 71_000);
  pass(2);
  // 700.005 less 0.25 %, cut to the cent.
  expect(await order(placed.ref)).toMatchObject({ status: 'filled', destination_amount: '698.25' });
  // It is cancelled by now, and only an order that is executing or partly filled can be stopped.
  expect((await stop()).status).toBe(422);
  // Only the 0.01 of the filled order is gone; the 0.004 came back with the stop.
  expect([money('btc').balance, money('btc').frozen]).toEqual([expect.closeTo((before[0]?.balance ?? 0) - 0.01, 8), 0]);
  expect(money('usdt').balance).toBeCloseTo((before[1]?.balance ?? 0) + 698.25, 6);
});

test('while its owner is locked, an order waits also when its price is there', async () => {
  const swap = { order_type: 'limit', source_coin: 'btc', destination_coin: 'usdt', source_amount: '0.01' };
  const { ref } = await post('instant_orders', { ...swap, limit_price: '70000' });
  await exchange.as('linh')('POST', '/api/v1/users/ban');
  marketPrices(exchange.sandbox).setUsd('btc', 71_000);
  pass(2);
  expect((await order(ref)).status).toBe('executing');
  await exchange.operate('user-record', { username: 'linh', field: 'status', value: '"active"' });
  // The order's price was reached at 71,000 too, so what differs from the first try is that the
  // owner is active again.
  marketPrices(exchange.sandbox).setUsd('btc', 71_001);
  pass(2);
  expect((await order(ref)).status).toBe('filled');
});

test('of an order at one’s own price that was half exchanged, the rest can be given up', async () => {
  const before = money('btc');
  // This name hides the helper `order` inside the test, so the result is read from the balance
  // alone.
  const order = { order_type: 'limit', source_coin: 'btc', destination_coin: 'usdt', source_amount: '0.01' };
  const { ref } = await post('instant_orders', { ...order, limit_price: '90000' });
  // The operator's move exchanges half of the order, 0.005 btc, and leaves it open, so that it can
  // still be stopped.
  await exchange.operate('swap-status', { ref, status: 'partial_filled' });
  expect((await exchange.as('linh')('PUT', `/api/v1/instant_orders/${ref}/stop`)).status).toBe(200);
  pass(2);
  // The other half is free again after the two seconds of stopping, and the frozen sum is what it
  // was before.
  expect(money('btc')).toEqual({ ...before, balance: expect.closeTo(before.balance - 0.005, 8) });
});

test('an order in the books brings what was promised, or nothing is swapped', async () => {
  const swap = { order_type: 'market', source_coin: 'xrp', destination_coin: 'usdt', source_amount: '100' };
  await exchange.operate('deposit', { username: 'linh', currency: 'xrp', amount: '100' });
  const before = money('xrp');
  // 5000 usdt for 100 xrp would be 50 for each. The books bring less, so the request is refused
  // before an order exists.
  expect(await post('instant_orders', { ...swap, estimated_destination_amount: '5000' })).toMatchObject({
    error_code: 'price_changed',
  });
  expect(money('xrp')).toEqual(before);
});

test('what cannot be swapped is refused, and nothing is set aside', async () => {
  const before = [money('btc'), money('usdt')];
  const swap = await poolOrder('usdt', 'btc', '100');
  // Each case spoils a request that is otherwise good for a pool order. The balances are compared
  // once, after all of them, so a single case that kept money back would fail the test.
  for (const [path, wrong] of [
    ['amm_orders', { source_amount: '-5' }],
    ['amm_orders', { source_amount: '100000' }],
    ['amm_orders', { source_amount: '0.01' }],
    ['amm_orders', { destination_coin: 'usdt' }],
    ['amm_orders', { source_coin: 'ada', destination_coin: 'matic' }],
    ['amm_orders', { source_coin: 'nothing' }],
    ['instant_orders', { destination_coin: 'vnd' }],
    ['limit_orders', { limit_price: '0' }],
  ] as const) {
    // A placed order answers with its record, which has no message, so a message stands for a
    // refusal.
    const { message } = await post(path, { ...swap, ...wrong });
    expect(message).toBeTruthy();
  }
  expect([money('btc'), money('usdt')]).toEqual(before);
});

test('the operator refuses, rejects or holds the next order, and moves any', async () => {
  const { operate } = exchange;
  const before = money('usdt');
  const place = async () => post('amm_orders', await poolOrder('usdt', 'btc', '100'));
  // A decision holds for one order and is used up by it, so each is made right before the order it
  // is meant for.
  await operate('next-swap', { outcome: 'refused' });
  expect((await place()).message).toContain('paused');
  await operate('next-swap', { outcome: 'rejected' });
  const rejected = await place();
  await operate('next-swap', { outcome: 'verifying' });
  const held = await place();
  // Enough for the rejected order to end. The other goes into 'verifying' at the same moment and
  // would stay there for 40 seconds more.
  pass(3);
  expect([(await order(rejected.ref)).status, (await order(held.ref)).status]).toEqual(['rejected', 'verifying']);
  // Ended by hand before the 40 seconds are over, which frees its 100 usdt as well.
  await operate('swap-status', { ref: held.ref, status: 'cancelled' });
  expect(money('usdt')).toEqual(before);
  const { ref } = await place();
  // Without a ref it is the order just placed that moves, ahead of its course.
  await operate('swap-status', { status: 'filled' });
  expect((await order(ref)).status).toBe('filled');
  // Time enough for the steps that the course had planned. Filling called them off, so the 100
  // usdt are paid once and not again.
  pass(5);
  expect(money('usdt').balance).toBe(before.balance - 100);
});
