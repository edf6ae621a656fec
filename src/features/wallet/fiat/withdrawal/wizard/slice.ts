/*
 * Keeps what the withdrawal wizard has learned from the server until logout. Success payloads are
 * spread into the state, so their keys must be those of `WithdrawalWizard`.
 */
import { defineSlice } from '@/core/store';
import type { FiatWithdrawal } from '../records';
import {
  fetchCurrentFiatWithdrawal,
  fetchCurrentFiatWithdrawalSuccess,
  fetchEstimatedFiatWithdrawalDurationsSuccess,
} from './actions';

interface WithdrawalWizard {
  /** By the bank's name, in words. */
  estimatedFiatWithdrawalDurations: Record<string, string>;
  /** While there is one, no other is made. */
  currentFiatWithdrawal: FiatWithdrawal | null;
}

export const fiatWithdrawalWizard = defineSlice<WithdrawalWizard>({
  key: 'fiatWithdrawalWizard',
  initial: { estimatedFiatWithdrawalDurations: {}, currentFiatWithdrawal: null },
  on: on => {
    on(fetchEstimatedFiatWithdrawalDurationsSuccess, (state, durations) => ({ ...state, ...durations }));
    // Forgets the former answer as soon as a new question goes out, so that an old withdrawal
    // doesn't outlive a failed request.
    on(fetchCurrentFiatWithdrawal, state => ({ ...state, currentFiatWithdrawal: null }));
    on(fetchCurrentFiatWithdrawalSuccess, (state, current) => ({ ...state, ...current }));
  },
  resetAtLogout: true,
});
