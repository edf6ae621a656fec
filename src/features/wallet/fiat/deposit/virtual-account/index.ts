/** Where people have an account number of their own to pay to. */
import { type Feature, untilLogout } from '@/core/store';
import { watchVirtualDepositAccount } from './routine';
import { virtualDepositAccountSlice } from './slice';

export { VirtualDepositAccount } from './VirtualDepositAccount';

export const virtualDepositAccountFeature: Feature = {
  slices: [virtualDepositAccountSlice],
  routines: { watchVirtualDepositAccount: untilLogout(watchVirtualDepositAccount) },
};
