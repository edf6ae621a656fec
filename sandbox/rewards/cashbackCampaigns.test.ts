/*
 * Swaps as linh and compares the cashback on the order, the change of the wallet and the shrinking
 * pot with one another.
 */
import { useExchange } from '../testing';

const exchange = useExchange();

const left = async () =>
  Number((await exchange.as('linh')('GET', '/api/v1/cashback_campaigns?countryCode=vn')).body.remaining_amount);
async function swap(source_amount: string) {
  const ask = exchange.as('linh');
  const request = {
    source_coin: 'usdt',
    destination_coin: 'btc',
    source_amount,
    estimated_destination_amount: '0.00000001',
  };
  const { body } = await ask('POST', '/api/v1/amm_orders', request);
  // The order has to be filled before it is read, since cashback is paid at that moment.
  exchange.sandbox.clock.advance(3300);
  return (await ask('GET', `/api/v1/swap_orders/${body.ref}`)).body;
}

test('a large swap gets its part of what is left, a small one nothing', async () => {
  const { ledger, users, clock } = exchange.sandbox;
  const { id } = users.named('linh');
  ledger.deposit(id, 'usdt', 4000, { type: 'deposit' });
  const before = ledger.available(id, 'usdt');
  const pot = await left();
  expect((await swap('1999')).cashback_amount ?? null).toBeNull();
  // Half a percent of 2000 is 10, while 1999 stays below the minimum volume of 2000.
  expect((await swap('2000')).cashback_amount).toBe('10');
  expect(before.minus(ledger.available(id, 'usdt')).toNumber()).toBe(1999 + 2000 - 10);
  // Others swap, too: every ten seconds a little less than two of it.
  const taken = pot - (await left());
  expect(taken).toBeGreaterThanOrEqual(10);
  // Ten are linh's own. The rest leaves room for two rounds of the others at 1.92 or less each,
  // 13.84 in all.
  expect(taken).toBeLessThan(14);
  clock.advance(10_000);
  expect(pot - (await left())).toBeGreaterThan(taken);
});
