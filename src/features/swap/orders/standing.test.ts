import { openSwapMarket } from '@/testing/swapMarket';
import { exampleOrder } from './example';
import { calculateSwapDestinationAmount } from './standing';

test.each([true, false])('an order that waits for its price is listed with what its form promised', is_amm_order => {
  openSwapMarket();
  expect(Number(calculateSwapDestinationAmount(exampleOrder({ is_amm_order }), 'usdt'))).toBe(29_925);
});
