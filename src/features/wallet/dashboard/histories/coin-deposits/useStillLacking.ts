import { useSelector } from 'react-redux';
import { type Amount, subtract } from '@/core/amounts';
import type { RootState } from '@/core/store';
import { selectAmountToCome } from './slice';

/**
 * What of a missing coin isn't even on its way, as far as `ArrivingCoins` beside it shows. Whoever were asked for the rest
 * before the network has confirmed it would send it twice.
 */
export function useStillLacking(missing: Amount, coinCurrency: string) {
  const toCome = useSelector((state: RootState) => selectAmountToCome(state, { coinCurrency }));
  return Math.max(0, subtract(missing, toCome));
}
