import type { SwapOrder } from './records';

/** An order of Linh's: half a coin for dollars, waiting for its price in the order books. */
export const exampleOrder = (facts: Partial<SwapOrder> = {}): SwapOrder => ({
  ref: 'BOOK1',
  status: 'executing',
  order_type: 'limit',
  source_coin: 'btc',
  destination_coin: 'usdt',
  source_amount: '0.5',
  filled_amount: '0',
  limit_price: '60000',
  created_at_timestamp: 1_700_000_000,
  filled_at_timestamp: 0,
  ...facts,
});
