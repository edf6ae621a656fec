/*
 * Works out the figures of a swap at the market price, through the pools or through the order
 * books. Both functions find the missing amount, the rate at that amount and the rate for a very
 * small one; the gap between the two rates is the price impact. They fill in noFigures, which also
 * serves alone when there is no quote.
 */
import type { Amount } from '@/core/amounts';
import {
  calculateDefaultSwapRate,
  calculateDestinationDataAmm,
  calculateSourceDataAmm,
  maxSourcePrecision,
} from '../engines';
import type { SwapQuoteFigures } from '../form/state/records';
import { calculateDestinationAmount, calculateSourceAmount } from './formAmounts';
import { calculateLimitSwapRate } from './limitRate';
import { calculateMarketSwapRate } from './marketRate';
import { distance } from './priceChecks';
import type { Known, RecalculationInput } from './recalculate';

/** Figures of a quote with the amount that was asked for. */
export type Figures = Omit<SwapQuoteFigures, 'inputValues' | 'quotedFor'> & { amount: Amount | null };

/** Nobody exchanges the pair. */
export const noFigures: Figures = {
  amount: null,
  swapEngine: 'normal',
  priceImpact: null,
  instantSwapRate: 0,
  marketSwapRate: 0,
  badLimitPricePercentage: null,
};

/** A price that is better than for a small amount needs no warning. */
const impactOf = (rate: number, smallRate: number) => (rate < smallRate && rate > 0 ? distance(rate, smallRate) : null);

export function poolFigures(input: RecalculationInput, { amount, wanted }: Known): Figures {
  const { showPriceBeforeFeeEnabled, testingFeatures, orderBooksMap, sourceCoin, destinationCoin } = input;
  const market = { sourceCoin, destinationCoin, testingFeatures, orderBooksMap };
  const quoteFor = (feeIncluded: boolean) =>
    wanted === 'destinationAmount'
      ? calculateDestinationDataAmm({ ...market, feeIncluded, sourceAmount: amount })
      : calculateSourceDataAmm({ ...market, feeIncluded, destinationAmount: amount });
  // The amounts come from this quote even if the rate is shown before the fee; only then is a
  // second quote needed.
  const quote = quoteFor(true);
  // Prices may be shown before the fee; the amounts are always what is paid and what arrives.
  const { swapRate } = showPriceBeforeFeeEnabled ? quoteFor(false) : quote;
  // Its fee setting has to match that of swapRate. Otherwise a fee of 0.3 % would show up as price
  // impact even for a tiny amount.
  const smallRate = calculateDefaultSwapRate({ ...market, feeIncluded: !showPriceBeforeFeeEnabled });
  const found = 'sourceAmountAmm' in quote ? quote.sourceAmountAmm : quote.destinationAmountAmm;
  return {
    ...noFigures,
    amount: found,
    swapEngine: 'amm',
    priceImpact: Number(found) > 0 ? impactOf(swapRate, smallRate) : null,
    instantSwapRate: swapRate,
    marketSwapRate: calculateLimitSwapRate({ ...input, ammSwapRate: smallRate }) || 0,
    estimatedSwapRoute: quote.swapRoute,
    swapRouteInfo: quote.swapRouteInfo,
  };
}

/**
 * The typed amount is read from the input, not from the known amount that is passed along.
 */
export function bookFigures(input: RecalculationInput, { wanted }: Known): Figures {
  const amount = wanted === 'destinationAmount' ? calculateDestinationAmount(input) : calculateSourceAmount(input);
  // The side that was typed is the opposite of the one wanted, and calculateMarketSwapRate probes
  // the books from the typed side.
  const lastAmountInputName = wanted === 'destinationAmount' ? 'sourceAmount' : 'destinationAmount';
  const rate = calculateMarketSwapRate({ ...input, lastAmountInputName });
  // With a precision of 8 this is 1e-8, the least that can be paid, so it hardly gets past the
  // best price in the books.
  const smallest = `1e-${maxSourcePrecision(input)}`;
  const smallRate = calculateMarketSwapRate({
    ...input,
    sourceAmount: smallest,
    lastAmountInputName: 'sourceAmount',
  });
  // Without a valid typed amount the rate is that for one unit, so it may be set while the amount
  // and the impact are null.
  return {
    ...noFigures,
    amount,
    priceImpact: amount ? impactOf(rate, smallRate) : null,
    instantSwapRate: rate,
    marketSwapRate: calculateLimitSwapRate(input) || 0,
  };
}
