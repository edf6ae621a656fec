import { type Amount, multiply, toUpperCase } from '@/core/amounts';
import { useServerEnv } from '@/core/env';

/** What one Bitcoin costs in a country's money; nothing while somebody still has to tell. */
export function useBitcoinPrice(fiatCurrency: string): number | undefined {
  const dollars = useServerEnv<Amount>('btc_rate', 0);
  const money = useServerEnv<Record<string, Amount>>('currency_rates', {})[toUpperCase(fiatCurrency)];
  return multiply(dollars, money ?? 0) || undefined;
}
