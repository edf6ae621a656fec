/** What the user owns: every account, what it is worth, and what sending it costs. */

import { currentFiatAccount, currentFiatAccountKey } from './currentFiatAccount';

export { balancesFor } from './balancesFor';
export { accountsFeature } from './feature';
export * from './hooks';
export {
  handleFetchAllCoinAccounts,
  handleFetchAllFiatAccounts,
  handleFetchCoinAccount,
  handleFetchCoinAccounts,
  handleFetchFiatAccountIfApplicable,
} from './routine';
export * from './selectors';
export { totalInCoin, useWorth } from './totals';
export { useRatesMoment } from './useRatesMoment';
export { useTotalBalance } from './useTotalBalance';
export * from './valuation';
export * from './withdrawalFees';

export default { currentFiatAccountKey, currentFiatAccount };
