import { action } from '@/core/store/action';

/** Reads the rate of a pair the other way round from now on. The payload is the pair's symbol. */
export const changeSwapRateFormat = action<string>('vantorix/Swap/Rate/CHANGE_SWAP_RATE_FORMAT');
