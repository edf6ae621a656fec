import type { Amount } from '@/core/amounts';
import type { DestinationData, NormalizedSwapRoute, PoolQuoteParams, SourceData, SwapRoute } from './records';

export type ForSource = PoolQuoteParams & { sourceAmount?: Amount | null };
export type ForDestination = PoolQuoteParams & { destinationAmount?: Amount | null };

/** One way of working out quotes through the pools. None of its operations throws. */
export interface PoolQuoteEngine {
  calculateDestinationDataAmm(params: ForSource): DestinationData;
  calculateSourceDataAmm(params: ForDestination): SourceData;
  /** What one unit brings while an amount is too small to move the price; 0 when nobody trades the pair. */
  calculateDefaultSwapRate(params: PoolQuoteParams): number;
  /** The routes that an amount is spread over, for engines that look for some. */
  calculateUsedSwapRoutes?(params: ForSource): SwapRoute[];
  calculateDestinationAmountBasedOnSourceAmountAmm(params: ForSource): {
    destinationAmount: Amount | null;
    swapRoute: NormalizedSwapRoute | null;
  };
  calculateSourceAmountBasedOnDestinationAmountAmm(params: ForDestination): {
    sourceAmount: Amount | null;
    swapRoute: NormalizedSwapRoute | null;
  };
}
