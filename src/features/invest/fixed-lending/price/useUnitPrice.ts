import { useRatesMoment } from '@/core/accounts';
import { priceInUsdt } from '../../lending/maths';

/**
 * USDT for one unit of a coin or of a country's money, live; 0 while it is not known. It is the price by which the servers
 * decide: a rate of the pools has their fee in it, and a loan would be closed before its time had come on the screen.
 */
export function useUnitPrice(currency: string): number {
  useRatesMoment();
  return priceInUsdt(currency)?.toNumber() ?? 0;
}
