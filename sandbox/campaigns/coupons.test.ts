import { useExchange } from '../testing';

const exchange = useExchange();

test('everybody can use the coupon once', async () => {
  const { ledger, users } = exchange.sandbox;
  const { id } = users.named('linh');
  const before = ledger.available(id, 'usdt');
  const use = (code: string, username = 'linh') =>
    exchange.as(username)('POST', '/api/v1/coupon_redemptions/create', { coupon_campaign_id: 1, code });
  const answers = await Promise.all([use('BYE'), use('HELLO'), use('HELLO'), use('HELLO', 'bola')]);
  expect(answers.map(({ body }) => body.success)).toEqual([false, true, false, true]);
  expect(ledger.available(id, 'usdt').minus(before).toNumber()).toBe(2);
});
