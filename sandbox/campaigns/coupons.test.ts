/*
 * Checks the coupon and the draw against the wallet itself, not only against the answers: a coupon
 * pays each person once, and after the campaign's end neither of the two pays anything.
 */
import { useExchange } from '../testing';

const exchange = useExchange();

test('everybody can use the coupon once', async () => {
  const { ledger, users } = exchange.sandbox;
  const { id } = users.named('linh');
  const before = ledger.available(id, 'usdt');
  const use = (code: string, username = 'linh') =>
    exchange.as(username)('POST', '/api/v1/coupon_redemptions/create', { coupon_campaign_id: 1, code });
  // Sent together, so that both uses by the same person are under way at once. Only one may
  // succeed, and the other person must not be held back by it.
  const answers = await Promise.all([use('BYE'), use('HELLO'), use('HELLO'), use('HELLO', 'bola')]);
  expect(answers.map(({ body }) => body.success)).toEqual([false, true, false, true]);
  expect(ledger.available(id, 'usdt').minus(before).toNumber()).toBe(2);
});

test('what a campaign gives ends with it', async () => {
  const { as, sandbox } = exchange;
  const { id } = sandbox.users.named('bola');
  const before = sandbox.ledger.available(id, 'usdt');
  const ask = as('bola');
  // A day more than the 30 that the coupon campaign runs.
  sandbox.clock.advance(31 * 24 * 3600_000);
  const coupon = { coupon_campaign_id: 1, code: 'HELLO' };
  expect((await ask('POST', '/api/v1/coupon_redemptions/create', coupon)).body.success).toBe(false);
  const box = await ask('POST', '/api/v1/lucky_trade_campaigns/sell_in_may/spin', { spin_type: 'daily' });
  expect(box).toMatchObject({ status: 422, body: { message: 'This campaign is over.' } });
  expect(sandbox.ledger.available(id, 'usdt').eq(before)).toBe(true);
});
