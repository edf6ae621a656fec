/*
 * Checks that a quick order moves money exactly once and only for a promise near the present
 * price. It pays in VNDK for BTC, repeats the same request, and then tries a promise that is too
 * high and a negative amount.
 */
import { useExchange } from '../testing';

const exchange = useExchange();

test('a quick order pays what was promised, once; a promise from another price is not kept', async () => {
  const { sandbox, as } = exchange;
  const linh = sandbox.users.named('linh').id;
  const balance = (currency: string) => Number(sandbox.ledger.account(linh, currency).balance);
  const before = { vndk: balance('vndk'), btc: balance('btc') };
  const post = (body: object) => as('linh')('POST', '/api/v1/amm_orders/quick_trade', body);
  const order = { source_coin: 'vndk', destination_coin: 'btc', source_amount: '1000000' };
  const { body } = await as()('GET', '/api/v1/amm_pools');
  const usd = Number(body.amm_pools[0].price);
  // A million VNDK at 25,400 to the dollar is about 39.37 dollars; the factor keeps the promise 1
  // % below the plain price.
  const fair = (1_000_000 / 25_400 / usd) * 0.99;
  const promised = fair.toFixed(8);

  const paid = { ...order, estimated_destination_amount: promised, request_key: 'one' };
  const first = await post(paid);
  // The same `request_key` brings back the first order's ref, and the balances below have moved
  // only once.
  expect((await post(paid)).body).toEqual({ ref: first.body.ref });
  expect(balance('vndk')).toBe(before.vndk - 1_000_000);
  expect(balance('btc')).toBeCloseTo(before.btc + Number(promised), 8);

  // 0.99 · 1.1 is 1.089, so this asks for almost 9 % more than the price gives.
  expect(await post({ ...order, estimated_destination_amount: (fair * 1.1).toFixed(8) })).toMatchObject({
    status: 422,
    body: { error_code: 'price_changed' },
  });
  expect((await post({ ...order, source_amount: '-5', estimated_destination_amount: '1' })).status).toBe(422);
  // Neither refused order has taken anything.
  expect(balance('vndk')).toBe(before.vndk - 1_000_000);
});
