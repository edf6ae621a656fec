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
  /** Where a single price decides, how far it can go says more than what all of the collateral can lose. */
  const onlyPrice = hasSeveralCoins ? undefined : prices[0];
  const change = onlyPrice ? Number(onlyPrice.price.minus(onlyPrice.now).div(onlyPrice.now)) : 0;
  const { ltv, liquidation } = calculateWeightedAverage(position.deposits, position.borrows, reserves);
  const canLose = liquidation > 0 ? 1 - ltv / liquidation : 0;
  const room = Math.max(0, onlyPrice?.move === 'falls' ? -change : canLose);
  return {
    hasLoan: weight.borrowed.gt(0),
    onlyPrice,
    /** The part of its value that the collateral, or its only coin, can lose until it is sold. */
    room,
    /** How far the only price can go until then. A coin that is owed can more than double: no part of a whole. */
    way: onlyPrice?.move === 'rises' ? Math.max(0, change) : room,
    isSold: isLiquidated(weight),
    status: getStatusColor(weight.borrowLimit.toNumber(), weight.borrowed.toNumber()),
    isWarned: weight.borrowed.gte(weight.marginCall),
    /** More than one price decides. */
    hasSeveralCoins,
    prices,
  };
}
export type Risk = NonNullable<ReturnType<typeof useRisk>>;
