/*
 * Drives the sandbox's NFT market from outside: requests go in through the API as a named user,
 * the clock is moved by hand, and the outcome is read from the answers, the order book and the
 * ledger. Trades between owners are tried on one project and the launch on another. The tests
 * share the helpers below, and most take a total from the makers before trading and expect the
 * same total afterwards. Nothing an order does later happens by itself, so a test must let time
 * pass before it looks at the result.
 */
import type { NftOrderBook } from '@/features/launchpad/nft/trading/records';
import type { SwapOrder } from '@/features/swap/orders/records';
import { makers } from '../../swap/makers';
import { useExchange } from '../../testing';

const exchange = useExchange();
const nft = 'artuvotokenid4';

/**
 * Looks into the ledger directly, so a mistake in an API answer cannot hide one in the accounts.
 * Amounts become plain numbers, which is why sums with fractions are compared with toBeCloseTo.
 */
const owned = (username: string, currency: string) => {
  const { ledger, users } = exchange.sandbox;
  const { balance, frozen } = ledger.account(users.named(username).id, currency);
  return { balance: Number(balance), frozen: Number(frozen) };
};
/**
 * The extra 300 ms carry the clock beyond steps that fall due on the full second: pass(3) moves it
 * by 3,300 ms.
 */
const pass = (seconds: number) => exchange.sandbox.clock.advance(seconds * 1000 + 300);
const book = async (): Promise<NftOrderBook> => (await exchange.as()('GET', `/api/v1/artuvo/order_books/${nft}`)).body;
/**
 * The money is only the most that may be spent; how many pieces are wanted stands in the estimate.
 * The body comes back for refusals too, so a test can match either an error code or an order.
 */
const buy = async (pieces: number, most: number) => {
  const order = { order_type: 'market', source_coin: 'usdt', destination_coin: nft, source_amount: most.toFixed(2) };
  const request = { ...order, estimated_destination_amount: String(pieces) };
  return (await exchange.as('linh')('POST', '/api/v1/instant_orders', request)).body;
};
const order = async (username: string, ref: string): Promise<SwapOrder> =>
  (await exchange.as(username)('GET', `/api/v1/swap_orders/${ref}`)).body;

test('the book has eight levels a side, which move; a strange coin has none', async () => {
  const before = await book();
  expect([before.buy.length, before.sell.length]).toEqual([8, 8]);
  // The best buyer must offer less than the cheapest seller asks, or the two would already have
  // traded.
  expect(Number(before.buy[0]?.price)).toBeLessThan(Number(before.sell[0]?.price));
  pass(5);
  expect(await book()).not.toEqual(before);
  expect((await exchange.as()('GET', '/api/v1/artuvo/order_books/btc')).status).toBe(404);
});

test('who buys at the market gets whole pieces for exactly what the levels said, or nothing', async () => {
  const { sandbox } = exchange;
  sandbox.ledger.deposit(sandbox.users.named('linh').id, 'usdt', 10_000, { type: 'deposit' });
  // Taken after the deposit, which brings in new money; from here on the trade may only move
  // things between owners.
  const all = makers(sandbox).everything();
  const money = owned('linh', 'usdt').balance;
  const [first, second] = (await book()).sell.map(({ price, amount }) => ({ price: Number(price), amount: +amount }));
  if (!first || !second) throw new Error('Nobody sells');
  // The whole first level and one piece of the second: three pieces at 40 and one at 41 would cost
  // 161. Rounding to cents removes the binary remainder, so the text comparison further down can
  // match.
  const cost = Number((first.price * first.amount + second.price).toFixed(2));

  // One cent below the cost is enough for a refusal. The next order asks for more pieces than the
  // levels hold, and that is found before its price is looked at.
  expect(await buy(first.amount + 1, cost - 0.01)).toMatchObject({ error_code: 'price_changed' });
  expect(await buy(100_000, 9000)).toMatchObject({ error_code: 'too_many' });
  expect(owned('linh', 'usdt')).toEqual({ balance: money, frozen: 0 });

  // Offering 5 USDT too much is accepted, but the filled order below shows only the exact cost as
  // paid.
  const { ref, status } = await buy(first.amount + 1, cost + 5);
  expect(status).toBe('placing');
  const underWay = `/api/v1/limit_orders?tab_status=opening&source_coin=usdt&destination_coin=${nft}`;
  const listed = async () => (await exchange.as('linh')('GET', underWay)).body.limit_orders;
  expect(await listed()).toMatchObject([{ ref, status }]);
  // The clock has not moved yet: the pieces leave the book when the order is placed, not when it
  // is filled. The first level is used up, so the second is now on top with one piece fewer.
  expect((await book()).sell[0]).toEqual({ price: String(second.price), amount: String(second.amount - 1) });
  pass(3);
  const done = { status: 'filled', source_amount: String(cost), destination_amount: String(first.amount + 1) };
  expect(await order('linh', ref)).toMatchObject(done);
  expect(await listed()).toEqual([]);
  expect(owned('linh', nft)).toEqual({ balance: first.amount + 1, frozen: 0 });
  expect(owned('linh', 'usdt').balance).toBeCloseTo(money - cost, 6);
  expect(makers(sandbox).everything()).toEqual(all);
});

test('a sale waits for its price, is listed with those of its direction, and brings what the best buyers pay', async () => {
  const ask = exchange.as('arjun');
  const sell = async (source_amount: string, limit_price: string) => {
    const pair = { source_coin: nft, destination_coin: 'usdt', estimated_destination_amount: '1' };
    return (await ask('POST', '/api/v1/limit_orders', { ...pair, source_amount, limit_price })).body;
  };
  // In turn: more than the three pieces the seller has, a price below the least of 1 USDT, half a
  // piece, and a price of zero. None may leave anything frozen.
  for (const [pieces, price] of [
    ['4', '36'],
    ['1', '0.99'],
    ['0.5', '36'],
    ['1', '0'],
  ] as const)
    expect((await sell(pieces, price)).message).toBeTruthy();
  expect(owned('arjun', nft)).toEqual({ balance: 3, frozen: 0 });

  const money = owned('arjun', 'usdt').balance;
  // No buyer is expected to pay 90, so this order stays open until it is stopped near the end.
  const dear = await sell('1', '90');
  const [best] = (await book()).buy;
  // The limit of 30.5 is a floor, not the price paid: both pieces should go at what the best buyer
  // offers.
  const worth = 2 * Number(best?.price);
  const cheap = await sell('2', '30.5');
  const listed = async (source: string, destination: string) => {
    const query = `tab_status=opening&source_coin=${source}&destination_coin=${destination}`;
    return (await ask('GET', `/api/v1/limit_orders?${query}`)).body.limit_orders.map(({ ref }: SwapOrder) => ref);
  };
  // The newest order comes first. The opposite direction, asked for next, must not show these
  // sales.
  expect(await listed(nft, 'usdt')).toEqual([cheap.ref, dear.ref]);
  expect(await listed('usdt', nft)).toEqual([]);
  pass(2);
  expect(await order('arjun', cheap.ref)).toMatchObject({ status: 'filled', destination_amount: String(worth) });
  expect(owned('arjun', 'usdt').balance).toBeCloseTo(money + worth, 6);

  // The 200 only confirms the request; the order becomes cancelled, and its piece is released,
  // after more time has passed.
  expect((await ask('PUT', `/api/v1/limit_orders/${dear.ref}/stop`)).status).toBe(200);
  pass(2);
  expect((await order('arjun', dear.ref)).status).toBe('cancelled');
  expect(owned('arjun', nft)).toEqual({ balance: 1, frozen: 0 });
});

test('a slip in the price costs nobody more than the book asks; what is left over waits, or is given back', async () => {
  const { sandbox } = exchange;
  sandbox.ledger.deposit(sandbox.users.named('linh').id, 'usdt', 1_000_000, { type: 'deposit' });
  const all = makers(sandbox).everything();
  const money = owned('linh', 'usdt').balance;
  const levels = (await book()).sell;
  const pieces = levels.reduce((sum, { amount }) => sum + Number(amount), 0);
  const cost = levels.reduce((sum, { price, amount }) => sum + Number(price) * Number(amount), 0);
  const pair = { source_coin: 'usdt', destination_coin: nft, estimated_destination_amount: '1' };
  // Enough money for five pieces more than all levels together offer, at a limit far above what
  // they ask. With 60 pieces in the book it would be 65 × 360 = 23,400 USDT.
  const slip = { ...pair, source_amount: String((pieces + 5) * 360), limit_price: '360' };
  const { ref } = (await exchange.as('linh')('POST', '/api/v1/limit_orders', slip)).body;
  pass(2);
  expect(await order('linh', ref)).toMatchObject({ status: 'partial_filled', destination_amount: String(pieces) });
  expect(owned('linh', nft).balance).toBe(pieces);
  // Only the five outstanding pieces still hold money at the limit price. What the others cost
  // below 360 has already been released.
  expect(owned('linh', 'usdt').frozen).toBe(5 * 360);
  pass(10);
  expect((await order('linh', ref)).status).toBe('filled');
  expect(owned('linh', 'usdt').frozen).toBe(0);
  // Even with the last five pieces included, the bill stays near the book's prices: they may add
  // less than 45 USDT each on average, not 360.
  expect(money - owned('linh', 'usdt').balance).toBeLessThan(cost + 5 * 45);
  expect(makers(sandbox).everything()).toEqual(all);
});

test('a launch sells out while hundreds press: everybody is served or told why not, and the sums hold', async () => {
  const { sandbox, as, operate } = exchange;
  const { ledger, users } = sandbox;
  const project = async () => (await as()('GET', '/api/v1/artuvo/projects/3')).body;
  const press = (quantity: number) => as('linh')('POST', '/api/v1/artuvo/projects/3/buy', { quantity });
  expect((await press(1)).body.error_code).toBe('not_on_sale');
  sandbox.clock.advance(120_500);

  // Read after the release, because the crowd may have bought by then. The later sums start from
  // what is left here, not from the full 500.
  const { available_quantity, price } = await project();
  // Adds up one currency over all users' purchases. Pieces come in and count as positive, USDT
  // goes out and counts as negative.
  const sold = (currency: string) =>
    users.all().reduce((sum, { id }) => {
      const bought = ledger.changes(id, currency).filter(({ type }) => type === 'nft_purchase');
      return sum + bought.reduce((total, { amount }) => total + Number(amount), 0);
    }, 0);
  const before = { usdt: owned('linh', 'usdt').balance, all: makers(sandbox).everything() };
  // Both start together and compete for the same stock, so how many of each are served is left
  // open and only the sums are checked.
  const [answers, rush] = await Promise.all([
    Promise.all(Array.from({ length: 100 }, () => press(3))),
    operate('nft-rush', { project: '3', people: '400' }),
  ]);

  const served = answers.filter(({ status }) => status === 200);
  expect(served.length).toBeGreaterThan(0);
  expect(served.map(({ body }) => body)).toEqual(served.map(() => ({ quantity: '3', total_price: '6' })));
  const refused = answers.filter(({ status }) => status !== 200);
  expect(refused.every(({ status, body }) => status === 422 && body.message)).toBe(true);
  const others = Object.values<number>(rush.refused).reduce((sum, count) => sum + count, 0);
  // Each of the 400 was either served or counted under a reason; nobody drops out unnoticed.
  expect(rush.filled + others).toBe(400);

  // Whoever still wants the last pieces gets them one by one.
  let last = 0;
  // An order for three is refused whole when two are left. Single pieces then succeed twice, the
  // third attempt ends the loop, and last is 2.
  while ((await press(1)).status === 200) last += 1;
  expect(await project()).toMatchObject({ status: 'sold_out', available_quantity: '0' });
  const pieces = served.length * 3 + last;
  expect(pieces + rush.pieces).toBe(Number(available_quantity));
  expect(owned('linh', 'artuvotokenid3').balance).toBe(pieces);
  expect(owned('linh', 'usdt').balance).toBeCloseTo(before.usdt - pieces * price, 6);
  expect(sold('artuvotokenid3')).toBe(500);
  expect(sold('usdt')).toBe(-500 * price);
  expect(makers(sandbox).everything()).toEqual(before.all);
});
