/*
 * Checks the amount that calculateSwapDestinationAmount works out from an order's own price, for
 * coins and for NFTs.
 */
import { openSwapMarket } from '@/testing/swapMarket';
import { exampleOrder } from './example';
import { calculateSwapDestinationAmount } from './standing';

test.each([true, false])('an order that waits for its price is listed with what its form promised', is_amm_order => {
  openSwapMarket();
  // The figure must be the same in the order books and through the pools.
  expect(Number(calculateSwapDestinationAmount(exampleOrder({ is_amm_order }), 'usdt'))).toBe(29_925);
});

test('an order for three NFTs is listed with three', () => {
  openSwapMarket();
  // 105 usdt at 35 each make exactly 3, with no fee taken off.
  const order = exampleOrder({ source_coin: 'usdt', destination_coin: 'artuvotokenid4', source_amount: '105' });
  expect(Number(calculateSwapDestinationAmount({ ...order, limit_price: '35' }, 'usdt'))).toBe(3);
});
