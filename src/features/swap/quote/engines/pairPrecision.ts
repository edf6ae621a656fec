import { COIN_CURRENCY_CONFIG, CURRENCY_PRECISION } from '@/core/env/globals';
import type { SwapPair } from './records';

/** Money has its decimals in another table than coins. */
const decimalsOf = (code: string) =>
  COIN_CURRENCY_CONFIG.precision_digits?.[code.toLowerCase()] ?? CURRENCY_PRECISION[code.toUpperCase()] ?? 2;

/** The decimals in which a pair's amounts are counted. */
export const maxSourcePrecision = ({ sourceCoin }: SwapPair) => decimalsOf(sourceCoin);
export const maxDestinationPrecision = ({ destinationCoin }: SwapPair) => decimalsOf(destinationCoin);
