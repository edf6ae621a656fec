/*
 * Weighs a typed amount against what the pool can take or give, and returns a translated sentence,
 * or undefined where nothing stands in the way. Its figures come from useLimits; the wallet's
 * balance plays no part.
 */
import { displayCurrency, subtract } from '@/core/amounts';
import { translate } from '@/i18n';
import { inCoin } from '../../coin-input';
import type { LendingType } from '../records';
import type { Limits } from './useLimits';

/** Why the pool could not carry this out, with the amount that it could. */
export function poolFault(amount: string, type: LendingType, currency: string, limits: Limits) {
  const { availableLiquidity, totalLiquiditySupply, reserve, isKnown, borrowedAmount } = limits;
  // Empty text counts as 0 and ends here too.
  if (!Number(amount)) return undefined;
  if (type === 'supply') {
    // A limit of 1,000 with 950 supplied leaves 50; above the limit it is 0, not less.
    const room = Math.max(0, subtract(reserve.supply_limit, totalLiquiditySupply));
    return Number(amount) > room ? translate('lending_pool_full', { amount: inCoin(room, currency) }) : undefined;
  }
  if (type === 'repay')
    return isKnown.repay && !borrowedAmount
      ? translate('lending_nothing_owed', { coin: displayCurrency(currency) })
      : undefined;
  return Number(amount) > Number(availableLiquidity)
    ? translate('lending_pool_short', { amount: inCoin(availableLiquidity, currency) })
    : undefined;
}
