/** Paying a country's money into the wallet. */
import { type Feature, untilLogout } from '@/core/store';
import { watchFiatWalletDeposit } from './routine';
import { fiatWalletDepositSlice } from './slice';

export { calculateFiatDepositAmount, sumToDeposit } from './calculateFiatDepositAmount';
export {
  currentFiatDepositSelector,
  selectDepositNotice,
  selectFiatDeposit,
  selectFiatDepositIdUnderWay,
  selectIsGeneratingFiatDeposit,
} from './slice';
export { useDepositFor } from './useDepositFor';

/**
 * Bundles the slice with the routine, so that a store given this feature gets both. The routine
 * goes in wrapped by untilLogout, not bare.
 */
export const fiatWalletDepositFeature: Feature = {
  slices: [fiatWalletDepositSlice],
  routines: { watchFiatWalletDeposit: untilLogout(watchFiatWalletDeposit) },
};
