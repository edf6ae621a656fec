import type { PoolQuoteEngine } from './engine';

const noRoute = { swapRoute: null, swapRate: 0 };

/** While nothing is heard of the market: a promise from an old price would not be kept. */
export const silentEngine: PoolQuoteEngine = {
  calculateDestinationDataAmm: () => ({ destinationAmountAmm: null, ...noRoute }),
  calculateSourceDataAmm: () => ({ sourceAmountAmm: null, ...noRoute }),
  calculateDefaultSwapRate: () => 0,
  calculateDestinationAmountBasedOnSourceAmountAmm: () => ({ destinationAmount: null, swapRoute: null }),
  calculateSourceAmountBasedOnDestinationAmountAmm: () => ({ sourceAmount: null, swapRoute: null }),
};
