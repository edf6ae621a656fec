import { type Amount, isFiatCurrency } from '@/core/amounts';
import { exactly } from '@/core/amounts/decimals';
import { useServerEnv } from '@/core/env';
import { maxDestinationPrecision } from './engines';
import { INDIA_TDS_DEDUCTION_PERCENTAGE } from './rules/constants';

/** Whether a part is kept of what a coin is given away for in a country: India does that. */
export function useIsTaxedIn(country: string | null, sourceCoin: string | null) {
  const isDeducted = useServerEnv('tds_deduction_enabled', false);
  return Boolean(country === 'in' && isDeducted && sourceCoin && !isFiatCurrency(sourceCoin));
}

export interface TaxedSwap {
  sourceCoin: string;
  destinationCoin: string;
  destinationAmount: Amount;
}

/** What a swap brings into the wallet, and what is kept of it as tax; null where nothing is. */
export function useAfterTaxIn(country: string | null, { sourceCoin, destinationCoin, destinationAmount }: TaxedSwap) {
  const isTaxed = useIsTaxedIn(country, sourceCoin);
  const whole = exactly(destinationAmount);
  if (!isTaxed || !whole) return { left: destinationAmount, tax: null };
  const digits = maxDestinationPrecision({ sourceCoin, destinationCoin });
  const tax = whole.times(INDIA_TDS_DEDUCTION_PERCENTAGE).div(100).round(digits, 0);
  return { left: whole.minus(tax).toFixed(), tax: tax.toFixed() };
}

/** The same in the country whose market is open. */
export const useAfterTaxHere = (swap: TaxedSwap) => useAfterTaxIn(useServerEnv('current_country', ''), swap);
