import { defineSlice } from '@/core/store/slice';
import { fetchOrderBooksSuccess } from './actions';
import type { Amount } from './records';

/** What the order books take, in per cent, by "btc_usdt". */
export const orderBookSlice = defineSlice({
  key: 'orderBook',
  initial: { feePercentages: {} as Record<string, Amount> },
  on: on => {
    on(fetchOrderBooksSuccess, ({ feePercentages }, fees) => ({ feePercentages: { ...feePercentages, ...fees } }));
  },
});
