/*
 * Tests the lending pool through its routes and operator commands, with time moved on by hand. The
 * helpers send a request, let the course finish and read the outcome from a route or the ledger.
 * One test follows a loan from supply to withdrawal; the others cover sales of collateral,
 * refusals and a request that comes too late. They rest on the first loans of linh and arjun,
 * while chidi starts with none.
 */
import { liquidationPrices } from '@/features/invest/lending/maths/liquidationPrices';
import type { LendingPosition, LendingReserve, LendingTransaction } from '@/features/invest/lending/records';
import { Exact } from '../../swap/coins';
import { makers } from '../../swap/makers';
import { useExchange } from '../../testing';
import { POOL } from './accounts';
import { lendingRisk } from './risk';

/**
 * Several tests sell or repay the only loan linh has, so each of them needs an exchange in its
 * first state.
 */
const exchange = useExchange();

const PATH = '/api/v1/lending_requests';
/**
 * The extra 100 ms carry the clock past a timer that is due on the full second, such as the one at
 * 3,000 ms that carries a request out.
 */
const pass = (seconds: number) => exchange.sandbox.clock.advance(seconds * 1000 + 100);
const idOf = (name: string) => exchange.sandbox.users.named(name).id;
/**
 * The default owner is looked up at each call, so it belongs to the exchange of the running test.
 * POOL as owner gives the pool's own account.
 */
const balance = (coin: string, owner = idOf('chidi')) => exchange.sandbox.ledger.account(owner, coin).balance;
/**
 * A refusal comes back as the body too, with a message in it, so the type holds only for accepted
 * requests.
 */
const ask = async (name: string, lending_type: string, currency: string, amount: string, more: object = {}) =>
  (await exchange.as(name)('POST', PATH, { lending_type, currency, amount, ...more })).body as LendingTransaction;
/**
 * The first answer comes before anything is carried out, so the request is read again after three
 * seconds.
 */
const carriedOut = async (name: string, ...request: [string, string, string, object?]) => {
  const { ref } = await ask(name, ...request);
  pass(3);
  return (await exchange.as(name)('GET', `${PATH}/${ref}`)).body as LendingTransaction;
};
const positionOf = async (name: string): Promise<LendingPosition> =>
  (await exchange.as(name)('GET', `${PATH}/my_assets`)).body;
const reserves = async (): Promise<Record<string, LendingReserve>> => {
  const { lending_reserves } = (await exchange.as()('GET', '/api/v1/lending_reserves')).body;
  return Object.fromEntries(lending_reserves.map((one: LendingReserve) => [one.currency, one]));
};
const give = (coin: string, amount: string) =>
  exchange.sandbox.ledger.deposit(idOf('chidi'), coin, amount, { type: 'deposit' });

test('a coin is supplied, borrowed against, repaid and withdrawn, and every digit is accounted for', async () => {
  for (const [coin, amount] of [
    ['btc', '0.1'],
    ['usdt', '500'],
  ] as const)
    give(coin, amount);
  const coins = ['btc', 'usdt'];
  // Wallet and pool together. Lending only moves coins between these two, so each sum must be the
  // same at the end.
  const all = () => coins.map(coin => new Exact(balance(coin)).plus(balance(coin, POOL)).toFixed());
  // Read after the gifts and before the first request, so that later differences come from lending
  // alone.
  const [before, together] = [coins.map(coin => balance(coin)), all()];

  expect(await carriedOut('chidi', 'supply', 'btc', '0.1')).toMatchObject({ status: 'processed', currency: 'btc' });
  expect(await carriedOut('chidi', 'borrow', 'usdt', '3000')).toMatchObject({ processed_amount: '3000' });
  expect(balance('usdt')).toBe(new Exact(before[1] ?? 0).plus(3000).toFixed());
  // No timer has to add interest in these 30 days: it is worked out from the time passed whenever
  // an amount is asked for.
  pass(30 * 24 * 3600);

  // 6 % a year, on 3000 for 30 days, with interest on interest: 14.8306…; nobody pays more than that.
  const repaid = await carriedOut('chidi', 'repay', 'usdt', '3400');
  // Interest of 14.8306… is rounded up to 14.84, and the rest of the 3,400 goes back to the
  // wallet.
  expect(repaid).toMatchObject({ status: 'processed', amount: '3400', processed_amount: '3014.84' });
  const { deposits, borrows } = await positionOf('chidi');
  expect(borrows).toEqual([]);
  const whole = deposits?.[0]?.total_liquidity_amount_ceil as string;
  // The deposit earns 0.6 % a year, about 0.0000493 BTC here. Leaving out interest on interest
  // makes no difference at seven digits.
  expect(Number(whole)).toBeCloseTo(0.1 * (1 + (0.006 * 30) / 365), 7);
  // What stays behind is too small to be paid out, so the deposit disappears from the position.
  await carriedOut('chidi', 'withdraw', 'btc', whole);
  expect((await positionOf('chidi')).deposits).toEqual([]);

  // chidi paid in 0.1 BTC and got it back with interest, but is short of the 14.84 USDT that the
  // loan cost.
  expect(balance('btc')).toBe(new Exact(before[0] ?? 0).minus('0.1').plus(whole).toFixed());
  expect(balance('usdt')).toBe(new Exact(before[1] ?? 0).minus('14.84').toFixed());
  expect(all()).toEqual(together);
});

test('collateral is sold at exactly the price that was announced, and only as much as the loan takes', async () => {
  const before = await positionOf('linh');
  // Noted here so that the last line can show that the sale left the makers with what they had.
  const owned = makers(exchange.sandbox).everything();
  const [announced] = liquidationPrices(before, await reserves(), lendingRisk(exchange.sandbox).priceOf);
  const price = announced?.price ?? new Exact(0);
  const fallTo = (usd: string) => exchange.operate('set-price', { coin: 'btc', usd });

  // One cent above the announced price the loan still stands, and linh only gets a warning.
  await fallTo(price.plus('0.01').toFixed());
  expect((await positionOf('linh')).borrows).toHaveLength(1);
  expect(exchange.sandbox.notices.of(idOf('linh'))[0]?.message).toContain('close to being sold');

  // Reaching the price exactly is enough for the sale.
  await fallTo(price.toFixed());
  const after = await positionOf('linh');
  expect(after.borrows).toEqual([]);
  const [sale] = (await exchange.as('linh')('GET', PATH)).body.lending_requests as [LendingTransaction];
  expect(sale).toMatchObject({
    request_type: 'LendingLiquidationRequest',
    currency: 'usdt',
    liquidation_info: { collateral_currency: 'btc', price: price.toFixed() },
  });
  // What is left and what was sold must add up to the old deposit, so no collateral is lost on the
  // way.
  const left = Number(after.deposits?.[0]?.total_liquidity_amount);
  const sold = Number(sale.liquidation_info?.collateral_amount);
  expect(left + sold).toBeCloseTo(Number(before.deposits?.[0]?.total_liquidity_amount), 7);
  // At the announced price the loan is worth 0.85 of the collateral, so 0.15 of the coins stay
  // with linh.
  expect(left / (left + sold)).toBeCloseTo(0.15, 4);
  expect(makers(exchange.sandbox).everything()).toEqual(owned);
});

test('a price that jumps past the announced one still sells at that one', async () => {
  const [announced] = liquidationPrices(
    await positionOf('linh'),
    await reserves(),
    lendingRisk(exchange.sandbox).priceOf,
  );
  // The price drops to 2,000 below the announced one in a single step, so the watch never sees a
  // price in between.
  await exchange.operate('set-price', { coin: 'btc', usd: announced?.price.minus(2000).toFixed() ?? '' });
  const [sale] = (await exchange.as('linh')('GET', PATH)).body.lending_requests as [LendingTransaction];
  expect(sale.liquidation_info?.price).toBe(announced?.price.toFixed());
});

test('of several coins, the one that jumps is sold at its announced price, and no more than the loan takes', async () => {
  const before = await positionOf('arjun'); // 1.5 ETH and 0.02 BTC for 2,400 USDT
  const { priceOf } = lendingRisk(exchange.sandbox);
  const announced = liquidationPrices(before, await reserves(), priceOf).find(({ coin }) => coin === 'eth');
  const price = announced?.price ?? new Exact(0);
  // Half the announced price is far past the limit, yet the sale is expected at the announced one.
  await exchange.operate('set-price', { coin: 'eth', usd: price.div(2).toFixed(2) });
  const sales = ((await exchange.as('arjun')('GET', PATH)).body.lending_requests as LendingTransaction[]).filter(
    one => one.request_type === 'LendingLiquidationRequest',
  );
  // BTC may have been sold as well, so ETH only has to be among the sales.
  expect(sales.map(one => one.liquidation_info?.collateral_currency)).toContain('eth');
  const sold = sales.find(one => one.liquidation_info?.collateral_currency === 'eth')?.liquidation_info;
  expect(Number(sold?.price)).toBeCloseTo(price.toNumber(), 0);
  // At the limit the collateral is worth 1 / 0.85 of the loan: the rest of it stays.
  const after = await positionOf('arjun');
  // The ETH that is left is valued at the announced price, not at the halved market price. The
  // other coin counts at its market price.
  const worth = (after.deposits ?? []).reduce(
    (sum, { currency, total_liquidity_amount: amount }) =>
      sum + Number(amount) * (currency === 'eth' ? price.toNumber() : priceOf(currency).toNumber()),
    0,
  );
  expect(after.borrows).toEqual([]);
  // For 2,400 USDT the rest is 2,400 × (1 / 0.85 − 1), about 423.53, and a little more with
  // interest. The precision of -1 allows a difference of less than 5.
  expect(worth).toBeCloseTo(Number(before.borrows?.[0]?.total_borrowed_amount) * (1 / 0.85 - 1), -1);
});

test('when nobody bought in time, all collateral goes, the sales say so, and nothing more is owed', async () => {
  const owned = makers(exchange.sandbox).everything();
  // No price is changed here: the command itself starts the sale of everything.
  await exchange.operate('sell-collateral', { username: 'arjun' });
  expect(await positionOf('arjun')).toMatchObject({ deposits: [], borrows: [] });
  // Two deposits make two sales, and as the latest requests they stand at the top of the list.
  const [btc, eth] = (await exchange.as('arjun')('GET', PATH)).body.lending_requests as LendingTransaction[];
  for (const sale of [btc, eth]) expect(sale?.liquidation_info?.is_all).toBe(true);
  expect(makers(exchange.sandbox).everything()).toEqual(owned);
});

test('a loan can be repaid with the collateral itself, and no more of it is sold than the loan takes', async () => {
  // With collateral, the 1300 asked for below is what the sale has to bring at least, give or take
  // the allowed price change. It does not cap the repayment, so the interest of 17 days is paid as
  // well and no loan is left.
  const sold = { collateral_currency: 'btc', collateral_amount: '0.03' };
  const repaid = await carriedOut('linh', 'repay', 'usdt', '1300', sold);
  const { deposits, borrows } = await positionOf('linh');
  expect(borrows).toEqual([]);
  const { collateral_amount = 0, price = 0 } = repaid.liquidation_info ?? {};
  expect(Number(collateral_amount) * Number(price)).toBeCloseTo(Number(repaid.processed_amount), 1);
  // The deposit also holds some interest, about 0.00003 BTC after 41 days, which is too little to
  // matter at four digits.
  expect(Number(deposits?.[0]?.total_liquidity_amount)).toBeCloseTo(0.05 - Number(collateral_amount), 4);
});

// Each row has a title, a request by linh and the message expected. The 900 BTC may fail at the
// pool's limit or at the wallet, so that row accepts several messages.
test.each<[string, [string, string, string, object?], RegExp]>([
  [
    'less than was shown for the collateral',
    ['repay', 'usdt', '1300', { collateral_currency: 'btc', collateral_amount: '0.001' }],
    /price has changed/,
  ],
  ['more than the wallet holds', ['supply', 'btc', '900'], /limit|full|enough/],
  ['more than the pool takes', ['supply', 'bnb', '1'], /nearly full/],
  ['more than the collateral allows', ['borrow', 'usdt', '2000'], /not enough/],
  ['collateral that a loan needs', ['withdraw', 'btc', '0.04'], /not enough/],
  ['a loan that nobody has', ['repay', 'eth', '1'], /don't owe/],
  ['a coin that the pool does not have', ['supply', 'doge', '10'], /doesn't have/],
  ['half a cent', ['borrow', 'usdt', '0.005'], /valid amount/],
])('the pool refuses %s', async (_, request, reason) => {
  // With 2 BNB in the wallet, the request to supply 1 can only fail because of the pool.
  exchange.sandbox.ledger.deposit(idOf('linh'), 'bnb', '2', { type: 'deposit' });
  const before = await positionOf('linh');
  expect(await ask('linh', ...request)).toMatchObject({ message: expect.stringMatching(reason) });
  // A refused request must leave deposits and loans exactly as they were.
  expect(await positionOf('linh')).toEqual(before);
});

test('what is gone by the time of a request cannot be lent: it is cancelled', async () => {
  // The second request is sent before the first is carried out, so both pass the check at the
  // start. The first then takes what the second would need, and only the later check can notice
  // it.
  const { ref } = await ask('arjun', 'borrow', 'eth', '0.5');
  expect(await carriedOut('arjun', 'borrow', 'eth', '0.5')).toMatchObject({
    status: 'cancelled',
    processed_amount: '0',
  });
  expect((await exchange.as('arjun')('GET', `${PATH}/${ref}`)).body.status).toBe('processed');
  // These are the USDT loan from before and the ETH loan from the first request.
  expect((await positionOf('arjun')).borrows).toHaveLength(2);
});
