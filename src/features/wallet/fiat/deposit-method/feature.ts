import type { Feature } from '@/core/store';
import { awaitingFiatWithdrawalsFeature } from '../awaiting-withdrawals';
import { fiatWalletDepositFeature } from '../deposit';
import { watchFiatDepositSelectMethod } from './routine';
import { fiatDepositSelectMethodSlice } from './slice';
import { watchStitchLinkAccountDialog } from './stitch/routine';

/** What a page brings that lets its reader deposit money. */
export const depositMethodFeatures: Feature[] = [
  fiatWalletDepositFeature,
  awaitingFiatWithdrawalsFeature,
  {
    slices: [fiatDepositSelectMethodSlice],
    routines: { watchFiatDepositSelectMethod, watchStitchLinkAccountDialog },
  },
];
