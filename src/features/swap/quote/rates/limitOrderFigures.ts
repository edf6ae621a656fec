/*
 * Works out the figures of an order at the user's own price. The amount follows from that price,
 * while the market rates come from pools and books and serve to judge it. An order waits in the
 * pools if these take limit orders and trade the pair, else in the books; if neither is possible,
 * the empty figures are returned.
 */
import { getCoinRatePrecision, withPrecision } from '@/core/amounts';
import { calculateDefaultSwapRate } from '../engines';
import { calculateDestinationAmount, calculateSourceAmount } from './formAmounts';
import { calculateLimitSwapRate } from './limitRate';
import { type Figures, noFigures } from './marketOrderFigures';
import { calculateBadLimitPricePercentage, WORTH_TELLING } from './priceChecks';
import type { Known, RecalculationInput } from './recalculate';

export function limitOrderFigures(input: RecalculationInput, { amount, wanted }: Known): Figures {
  const { sourceCoin, destinationCoin, baseCoin, counterCoin } = input;
  const waitsInPools = Boolean(input.ammLimitOrderEnabled && input.ammSwapAvailable);
  if (!waitsInPools && !input.absorbSwapAvailable) return noFigures;

  // Taken before the fee, as calculateLimitSwapRate expects of a pool rate.
  const ammSwapRate = calculateDefaultSwapRate({ ...input, feeIncluded: false });
  const marketSwapRate = withPrecision(
    calculateLimitSwapRate({ sourceCoin, destinationCoin, baseCoin, counterCoin, ammSwapRate }) || 0,
    getCoinRatePrecision({ sourceCoin: baseCoin, destinationCoin: counterCoin }),
  );
  // Prices may be shown before the fee; the amount is what arrives, as on the order's page.
  const afterFee = { ...input, ammLimitOrderEnabled: true, showPriceBeforeFeeEnabled: false };
  // Stays null unless the price is worse than the market by at least WORTH_TELLING.
  const worseBy = calculateBadLimitPricePercentage(amount, { ...input, marketSwapRate });
  return {
    ...noFigures,
    amount: wanted === 'destinationAmount' ? calculateDestinationAmount(afterFee) : calculateSourceAmount(afterFee),
    swapEngine: waitsInPools ? 'amm' : 'normal',
    instantSwapRate: ammSwapRate,
    marketSwapRate,
    badLimitPricePercentage: worseBy && worseBy >= WORTH_TELLING ? worseBy : null,
  };
}
