/** The user's own accounts at other banks, from which their deposits come. */
import { type Feature, untilLogout } from '@/core/store';
import { watchFiatBankAccount } from './routine';
import { fiatBankAccountSlice } from './slice';

export { BankAccountStep } from './BankAccountStep';
export { showBankAccounts } from './showBankAccounts';

export const fiatBankAccountFeature: Feature = {
  slices: [fiatBankAccountSlice],
  routines: { watchFiatBankAccount: untilLogout(watchFiatBankAccount) },
};
