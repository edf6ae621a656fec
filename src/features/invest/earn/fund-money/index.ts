/** Coins into a fund and out of it, and the news of what somebody has there. */

export { FundItemActions } from './FundItemActions';
export { earnFundMoneyFeature } from './feature';
export { useHoldingNews } from './useHoldingNews';
