/** What orders are worth now, and the way to swap back what they have brought. */
export { ProfitableButton } from './ProfitableButton';
export { useExpectedAmount } from './useExpectedAmount';
export { useLiveMarket } from './useLiveMarket';
export { type SwapBack, useSwapBack } from './useSwapBack';
export { useWorthNow } from './useWorthNow';
