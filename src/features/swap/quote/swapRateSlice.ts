import { defineSlice } from '@/core/store';
import { changeSwapRateFormat } from './actions';

/** By the symbol of a pair: whether its rate is read the other way round. */
export const swapRateSlice = defineSlice({
  key: 'swapRate',
  initial: { formats: {} as Record<string, boolean | undefined> },
  on: on => {
    on(changeSwapRateFormat, ({ formats }, symbol) => ({ formats: { ...formats, [symbol]: !formats[symbol] } }));
  },
});
