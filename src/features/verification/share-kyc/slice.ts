import { defineSlice } from '@/core/store';
import {
  fetchShareKycResultStatusFailed,
  fetchShareKycResultStatusSuccess,
  saveWalletAddress,
  submitShareKycResultStatusFailed,
  submitShareKycResultStatusSuccess,
} from './actions';
import type { ShareKycStatus } from './records';

interface ShareKycResult {
  hasError: boolean;
  shareKycStatus: ShareKycStatus | null;
  /** Where the result goes once its owner agrees. */
  walletAddress: string | null;
}

export const shareKycResultSlice = defineSlice<ShareKycResult>({
  key: 'shareKycResult',
  initial: { hasError: false, shareKycStatus: null, walletAddress: null },
  on: on => {
    on([fetchShareKycResultStatusSuccess, submitShareKycResultStatusSuccess], (state, shareKycStatus) => ({
      ...state,
      shareKycStatus,
      hasError: false,
    }));
    on([fetchShareKycResultStatusFailed, submitShareKycResultStatusFailed], state => ({ ...state, hasError: true }));
    on(saveWalletAddress, (state, walletAddress) => ({ ...state, walletAddress }));
  },
  resetAtLogout: true,
});
