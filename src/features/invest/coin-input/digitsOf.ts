import { toLowerCase, toUpperCase } from '@/core/amounts';
import { COIN_CURRENCY_CONFIG, CURRENCY_PRECISION } from '@/core/env/globals';

/** The decimals that a coin, or a country's money, can have. */
export const digitsOf = (currency: string): number =>
  COIN_CURRENCY_CONFIG.precision_digits?.[toLowerCase(currency)] ?? CURRENCY_PRECISION[toUpperCase(currency)] ?? 2;
