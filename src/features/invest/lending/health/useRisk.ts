import { useRatesMoment } from '@/core/accounts';
import { useLendingAssetListMap } from '..';
import {
  calculateWeightedAverage,
  getStatusColor,
  isLiquidated,
  liquidationPrices,
  priceInUsdt,
  weigh,
} from '../maths';
import type { LendingPosition } from '../records';

/** How a position stands at the prices of this moment; nothing while a part of it isn't known. */
export function useRisk(position?: LendingPosition) {
  useRatesMoment();
  const reserves = useLendingAssetListMap();
  const weight = position && weigh(position, reserves, priceInUsdt);
  if (!position || !weight) return undefined;
  const coins = new Set([...(position.deposits ?? []), ...(position.borrows ?? [])].map(({ currency }) => currency));
  coins.delete('usdt');
  const prices = liquidationPrices(position, reserves, priceInUsdt);
  const hasSeveralCoins = coins.size > 1;
  /** Where a single price decides, how far it can fall says more than what all of the collateral can lose. */
  const fall = hasSeveralCoins ? undefined : prices.find(({ move }) => move === 'falls');
  const { ltv, liquidation } = calculateWeightedAverage(position.deposits, position.borrows, reserves);
  return {
    hasLoan: weight.borrowed.gt(0),
    fall,
    /** The part of its value that the collateral, or its only coin, can lose until it is sold. */
    room: Math.max(0, fall ? 1 - Number(fall.price.div(fall.now)) : liquidation > 0 ? 1 - ltv / liquidation : 0),
    isSold: isLiquidated(weight),
    status: getStatusColor(weight.borrowLimit.toNumber(), weight.borrowed.toNumber()),
    isWarned: weight.borrowed.gte(weight.marginCall),
    /** More than one price decides. */
    hasSeveralCoins,
    prices,
  };
}
export type Risk = NonNullable<ReturnType<typeof useRisk>>;
