/*
 * Checks that the same example order comes to a different amount by is_amm_order alone: 29,925
 * through the pools, which is 75 less than the 30,000 in the books.
 */
import { openSwapMarket } from '@/testing/swapMarket';
import { exampleOrder } from './example';
import { calculateSwapDestinationAmount } from './standing';

test.each([
  ['in the pools is listed with what they leave of it, as the form promised', true, 29_925],
  ['in the books is listed with what its price brings', false, 30_000],
])('an order that waits %s', (_, is_amm_order, amount) => {
  openSwapMarket();
  expect(Number(calculateSwapDestinationAmount(exampleOrder({ is_amm_order }), 'usdt'))).toBe(amount);
});
