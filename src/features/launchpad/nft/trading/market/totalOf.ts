import { multiply } from '@/core/amounts';
import type { MarketFormValues } from './formValues';

/** Price × quantity; nothing as long as one of them is missing. */
export function totalOf({ quantity, price }: Partial<MarketFormValues>) {
  const total = multiply(price || Number.NaN, quantity || Number.NaN);
  return Number.isNaN(total) ? undefined : total;
}
