/*
 * Checks that hexadecimal, infinite, comma-grouped and positive-exponent amounts are refused with
 * the same message, also when nested as in coin_withdrawal. A page address with such an amount
 * must get through, as only paths with /api/ are checked.
 */
import { useExchange } from '../testing';

const exchange = useExchange();

test.each([
  ['/api/v1/limit_orders', { source_coin: 'usdt', destination_coin: 'btc', source_amount: '5', limit_price: '0x10' }],
  ['/api/v1/my_offers', { offer_type: 'sell', coin_currency: 'btc', total_amount: '1,000' }],
  ['/api/v1/my_mission_offers', { price: 'Infinity' }],
  ['/api/v1/coin_withdrawals', { coin_withdrawal: { coin_amount: '1e5' } }],
])('%s takes no amount that is no plain decimal', async (path, request) => {
  const { status, body } = await exchange.as('linh')('POST', path, request);
  expect([status, body.message]).toEqual([422, 'Enter a valid amount.']);
});

test('a link with such an amount still opens its page', async () => {
  const { status } = await exchange.as('linh')('GET', '/merchant/checkout?coin_amount=1e30');
  expect(status).not.toBe(422);
});
