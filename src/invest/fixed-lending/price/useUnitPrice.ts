import { useRatesMoment } from '@/core/accounts';
import { isFiatCurrency } from '@/core/amounts';
import { priceInUsdt } from '@/invest/lending/maths';
import { useCalculatedFiatToUsdtRate } from './useCalculatedFiatToUsdtRate';

/** USDT for one unit, live; 0 while it is not known. */
export function useUnitPrice(currency: string): number {
  useRatesMoment();
  const fiatRate = useCalculatedFiatToUsdtRate({ fiatCurrency: currency });
  return isFiatCurrency(currency) ? fiatRate : (priceInUsdt(currency)?.toNumber() ?? 0);
}
