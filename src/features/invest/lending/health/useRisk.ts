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
  const { ltv, marginCall, liquidation } = calculateWeightedAverage(position.deposits, position.borrows, reserves);
  return {
    hasLoan: weight.borrowed.gt(0),
    ltv,
    marginCall,
    liquidation,
    /** The part of its value that the collateral can lose until it is sold. */
    room: Math.max(0, liquidation > 0 ? 1 - ltv / liquidation : 0),
    isSold: isLiquidated(weight),
    isWarned: weight.borrowed.gte(weight.marginCall),
    /** How much of the borrowing limit is used, as a colour: the same as in the list of assets. */
    limitUse: getStatusColor(weight.borrowLimit.toFixed(), weight.borrowed.toFixed()),
    /** More than one price decides. */
    hasSeveralCoins: coins.size > 1,
    prices: liquidationPrices(position, reserves, priceInUsdt),
  };
}
export type Risk = NonNullable<ReturnType<typeof useRisk>>;
