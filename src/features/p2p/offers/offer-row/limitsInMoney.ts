import { multiply, withPrecision } from '@/core/amounts/decimals';
import { parseFloatAmount } from '@/core/amounts/typedAmounts';
import type { OfferRecord } from '../records';

/** Three digits are enough to choose by, and stay the same while the price moves a little. */
function rounded(amount: number, roundUp: boolean) {
  if (!(amount > 0)) return amount;
  const decimals = 2 - Math.floor(Math.log10(amount));
  return withPrecision(amount, decimals, { roundUp });
}

/** How much money one trade can be about. Rounded inwards: whatever lies between the two can be traded. */
export function limitsInMoney({ min_amount, max_amount, total_amount }: OfferRecord, price: number) {
  const most = Math.min(parseFloatAmount(max_amount), parseFloatAmount(total_amount));
  const exact = [multiply(min_amount, price), multiply(most, price)] as const;
  const [min, max] = [rounded(exact[0], true), rounded(exact[1], false)];
  return min < max ? [min, max] : exact;
}
