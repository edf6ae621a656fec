/*
 * Follows a voucher through a pool order: it is taken when the order is placed, pays in usdt when
 * the order is filled, and is free again when the order is rejected. The promise in `swap` is
 * tiny, so that the price is no reason to turn an order down. The clock moves only through `pass`.
 */
import { useExchange } from '../../testing';

const exchange = useExchange();

const pass = (seconds: number) => exchange.sandbox.clock.advance(seconds * 1000 + 300);
const usdt = () => Number(exchange.sandbox.ledger.account(exchange.sandbox.users.named('linh').id, 'usdt').balance);
const onePercent = 'BACK101';

const swap = (source_amount: string, voucher_code: string, username = 'linh') =>
  exchange.as(username)('POST', '/api/v1/amm_orders', {
    ...{ source_coin: 'usdt', destination_coin: 'btc', source_amount, voucher_code },
    estimated_destination_amount: '0.00000001',
  });
const usable = async () => {
  const { body } = await exchange.as('linh')('GET', '/api/v1/user/user_vouchers?scoped=available');
  return body.user_vouchers.map(({ code }: { code: string }) => code);
};

test('a voucher pays its part of a swap once, when the swap is done', async () => {
  const before = usdt();
  const { body: order } = await swap('100', onePercent);
  // The first order is still on its way, but it has marked the voucher as used already.
  expect((await swap('100', onePercent)).status).toBe(422);
  // One second in the first status and two in the next, then the order is filled.
  pass(3);
  // The 100 go out and one percent of them, 1 usdt, comes back.
  expect(usdt()).toBe(before - 100 + 1);
  const { body } = await exchange.as('linh')('GET', `/api/v1/swap_orders/${order.ref}`);
  expect(body).toMatchObject({ status: 'filled', cashback_amount: '1' });
  expect(await usable()).not.toContain(onePercent);
});

test('a swap that comes to nothing gives its voucher back', async () => {
  await exchange.operate('next-swap', { outcome: 'rejected' });
  await swap('100', onePercent);
  expect(await usable()).not.toContain(onePercent);
  pass(3);
  expect(await usable()).toContain(onePercent);
});

test('nothing is swapped with a voucher that does not hold for it, and the voucher stays', async () => {
  const before = usdt();
  const refused = [swap('19.99', onePercent), swap('30', 'BACK102'), swap('200', 'BACK103'), swap('30', 'BACK105')];
  expect((await Promise.all(refused)).map(({ status }) => status)).toEqual([422, 422, 422, 422]);
  expect((await swap('30', onePercent, 'chidi')).status).toBe(422);
  // An equal balance shows that the voucher is looked at before any money is set aside.
  expect(usdt()).toBe(before);
  expect(await usable()).toContain(onePercent);
});
