/*
 * Keeps the last known sharing status, the noted wallet and the outcome of sending that wallet in
 * one state object, into which each action's payload is merged. Fetching and submitting share the
 * same cases, so whichever answers last sets the status. Sending a wallet clears both earlier
 * outcomes before a new one can come in.
 */
import { defineSlice } from '@/core/store';
import {
  fetchShareKycResultStatusFailed,
  fetchShareKycResultStatusSuccess,
  saveWalletAddress,
  submitShareKycResultStatusFailed,
  submitShareKycResultStatusSuccess,
  submitWalletAddress,
  walletAddressLost,
  walletAddressRefused,
} from './actions';
import type { ShareKycStatus } from './records';

interface ShareKycResult {
  hasError: boolean;
  /** The servers haven't noted the wallet: they didn't answer. */
  isWalletLost: boolean;
  /** Why the servers don't take the wallet, in their words. */
  refusal: string | null;
  shareKycStatus: ShareKycStatus | null;
  /** Where the result goes once its owner agrees. */
  walletAddress: string | null;
}

export const shareKycResultSlice = defineSlice<ShareKycResult>({
  key: 'shareKycResult',
  initial: { hasError: false, isWalletLost: false, refusal: null, shareKycStatus: null, walletAddress: null },
  on: on => {
    on([fetchShareKycResultStatusSuccess, submitShareKycResultStatusSuccess], (state, shareKycStatus) => ({
      ...state,
      shareKycStatus,
      hasError: false,
    }));
    on([fetchShareKycResultStatusFailed, submitShareKycResultStatusFailed], state => ({ ...state, hasError: true }));
    on(submitWalletAddress, state => ({ ...state, isWalletLost: false, refusal: null }));
    on(walletAddressLost, state => ({ ...state, isWalletLost: true }));
    on(walletAddressRefused, (state, refusal) => ({ ...state, refusal }));
    // walletAddress changes only here: a wallet that was merely sent isn't noted, and
    // useShareKycResultStatus compares against this field to tell a known wallet.
    on(saveWalletAddress, (state, walletAddress) => ({ ...state, walletAddress }));
  },
  resetAtLogout: true,
});
