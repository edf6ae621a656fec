/*
 * Tests investments through the requests that a user would send, while operator commands set
 * prices, deposits and failures. The clock is moved by hand, so an expected status depends on the
 * seconds passed: one until starting, three more until started. The expected balances build on the
 * 320 USDT that thandi has at the beginning. Two tests compare all-money before and after, to show
 * that nothing is gained or lost on the way.
 */
import type { InvestmentRecord } from '@/features/invest/investments/records';
import { offerBook } from '../../p2p/offers/offerBook';
import { useExchange } from '../../testing';

const exchange = useExchange();

const balance = (username: string) => {
  const { ledger, users } = exchange.sandbox;
  return Number(ledger.account(users.named(username).id, 'usdt').balance);
};
const price = (usd: number, coin = 'sol') => exchange.operate('set-price', { coin, usd: String(usd) });
/** And a little more: each step of a course begins when the one before it is done. */
const pass = (seconds: number) => exchange.sandbox.clock.advance(seconds * 1000 + 300);

/**
 * Opens an investment in SOL and returns what is needed to follow it; now fetches the record
 * afresh at each call.
 */
async function invests(username: string, counterAmount: string, marginLeverage = 1) {
  const ask = exchange.as(username);
  // At a price of 100, 100 USDT buy about one coin, so a promise of 0.5 is easily met and the
  // check for a changed price doesn't get in the way.
  const wanted = { baseCoin: 'sol', counterAmount, baseAmount: '0.5', marginLeverage };
  const { body } = await ask('POST', '/api/v1/investments', wanted);
  const now = async (): Promise<InvestmentRecord> => (await ask('GET', `/api/v1/investments/${body.ref}`)).body;
  return { ask, now, ref: body.ref as string, path: `/api/v1/investments/${body.ref}` };
}

test('an investment is paid from the wallet, and closing brings back what it is worth, to the last digit', async () => {
  await price(100);
  const before = await exchange.operate('all-money');
  const { ask, now, path } = await invests('thandi', '100');
  expect(await now()).toMatchObject({ status: 'awaiting', current_profit: '0' });
  pass(1);
  expect(await now()).toMatchObject({ status: 'starting' });
  pass(3);
  expect(await now()).toMatchObject({ status: 'started', open_counter_amount: '100' });
  expect(balance('thandi')).toBe(220);

  await price(130);
  const { current_profit } = await now();
  // A precision of 0 accepts a difference below 0.5. The exact figure read here is what the
  // closing must bring later.
  expect(Number(current_profit)).toBeCloseTo(30, 0);
  await ask('PUT', `${path}/stop`);
  await price(50); // the price that was shown holds
  // Asks again at the lower price. The sale is already decided, so neither the sum nor the status
  // may suffer from it.
  await ask('PUT', `${path}/stop`);
  pass(2);
  expect(await now()).toMatchObject({ status: 'stopped', current_profit });
  expect(balance('thandi')).toBe(320 + Number(current_profit));
  expect(await exchange.operate('all-money')).toEqual(before);
});

test('somebody who was shown more coins for their money is asked again', async () => {
  await price(100);
  const wanted = { baseCoin: 'sol', counterAmount: '100', baseAmount: '0.99', marginLeverage: 1 };
  const invest = () => exchange.as('thandi')('POST', '/api/v1/investments', wanted);
  // At 110 the 100 USDT buy only about 0.91 coins, less than the 0.99 that were shown. Back at 100
  // they buy about one, and the same request passes.
  await price(110);
  expect(await invest()).toMatchObject({ status: 422, body: { error_code: 'price_changed' } });
  await price(100);
  expect((await invest()).status).toBe(200);
});

test('without enough money it waits for a deposit, or is given up', async () => {
  // With 320 in the wallet, 400 lacks exactly the 80 deposited below, while 5000 stays out of
  // reach.
  const { now } = await invests('thandi', '400');
  const late = await invests('thandi', '5000');
  // The deposit address appears two seconds after opening, when the money is still missing.
  pass(2);
  expect(await now()).toMatchObject({ status: 'awaiting', deposit_address_type: 'tron' });
  await exchange.operate('deposit', { username: 'thandi', currency: 'usdt', amount: '80' });
  pass(4);
  expect(await now()).toMatchObject({ status: 'started' });
  expect(balance('thandi')).toBe(0);

  // Together with the six seconds above, this goes beyond the 660 that an investment waits.
  pass(660);
  expect(await late.now()).toMatchObject({ status: 'aborted', status_explanation: 'by_timeout_deposit' });
});

// Limits are written with the upper percentage first. They count on the own part: in the last row
// 100 with a leverage of 2 buys for 200, and 20 percent of 100 puts the upper limit at 220. The
// profit is therefore 20, although the price doubles.
test.each`
  what                             | leverage | limits          | usd    | profit
  ${'a fall to the announced one'} | ${2}     | ${[null, null]} | ${10}  | ${-40}
  ${'the stop-loss'}               | ${1}     | ${[20, -10]}    | ${10}  | ${-10}
  ${'the take-profit'}             | ${2}     | ${[20, -10]}    | ${200} | ${20}
`('$what closes at exactly its price, however far the price jumps', async ({ leverage, limits, usd, profit }) => {
  await price(100);
  const before = await exchange.operate('all-money');
  const { ask, now, path } = await invests('thandi', '100', leverage);
  pass(4);
  const [auto_close_upper_pnl_percentage, auto_close_lower_pnl_percentage] = limits;
  const wanted = { auto_close_upper_pnl_percentage, auto_close_lower_pnl_percentage };
  expect((await ask('PUT', `${path}/setup_auto_close`, wanted)).status).toBe(200);
  // No time has to pass after this, since limits are checked and paid out on the price move
  // itself.
  await price(usd);
  expect(await now()).toMatchObject({ status: 'stopped', current_profit: String(profit) });
  expect(balance('thandi')).toBe(320 + profit);
  expect(await exchange.operate('all-money')).toEqual(before);
});

test('an opening that fails gives the money back', async () => {
  // Has to come before the purchase, which reads the planned outcome about four seconds after
  // opening.
  await exchange.operate('next-investment', { outcome: 'handle_order_cancelled' });
  const { now } = await invests('thandi', '100');
  pass(4);
  expect(await now()).toMatchObject({ status: 'aborted', status_explanation: 'handle_order_cancelled' });
  const { ledger, users } = exchange.sandbox;
  // Looks at frozen as well, because the own part was frozen at the start and has to be released
  // again.
  expect(ledger.account(users.named('thandi').id, 'usdt')).toEqual({ balance: '320', frozen: '0' });
});

test('the missing money can be bought: the trade and the investment know each other, and that one starts when it ends', async () => {
  // Both lack a little, 0.5 and 1 USDT, but only the second will have a trade that brings it.
  const other = await invests('thandi', '320.5');
  const { ask, now, ref } = await invests('thandi', '321');
  const { id } = await now();
  const offer = offerBook(exchange.sandbox)
    .all()
    .find(({ record, owner }) => record.offer_type === 'sell' && record.coin_currency === 'usdt' && owner.played);
  const wanted = { offer_id: offer?.record.id, coin_amount: offer?.record.min_amount, investment_id: id };
  // Leaves about ten seconds of patience, so the 20 that pass below cross the deadline while the
  // trade is still open.
  pass(650);
  const trade = await ask('POST', '/api/v1/trades', wanted);
  expect((await now()).trade_with_role).toMatchObject({ role: 'buyer', investment_ref: ref, ref: trade.body.ref });
  // A trade has its own time: whoever is paying finds the investment still there.
  pass(20);
  expect(await now()).toMatchObject({ status: 'awaiting' });
  expect(await other.now()).toMatchObject({ status: 'aborted' });
  // Completes the trade; the coins it brings cover the investment, which then needs one second to
  // start and three to buy.
  await exchange.operate('release-trade', { ref: trade.body.ref });
  pass(4);
  expect(await now()).toMatchObject({ status: 'started' });
});

test('nobody invests in a coin that the exchange gives up', async () => {
  // The setting takes its list as JSON text, hence the quotes within the string.
  await exchange.operate('setting', { key: 'delisted_coins', value: '["sol"]' });
  const { body } = await exchange.as('thandi')('POST', '/api/v1/investments', {
    baseCoin: 'sol',
    counterAmount: '50',
    marginLeverage: 1,
  });
  expect(body.message).toContain("can't invest in this coin");
});
