/*
 * Triggers a sell order mail for linh, then looks for its confirm link, token included, on the
 * sandbox page.
 */
import { useExchange } from '../testing';

const exchange = useExchange();

test('the operator page shows the mail that confirms a sell order', async () => {
  const token = await exchange.operate('sell-order-mail', { username: 'linh' });
  const { status, text } = await exchange.as()('GET', '/sandbox');
  expect(status).toBe(200);
  expect(text).toContain(`/home/vn/sell_orders/confirm/${token}`);
});
