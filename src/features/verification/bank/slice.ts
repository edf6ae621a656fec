/*
 * Keeps what is known of the user's bank account and, beside it, the banks that can be verified,
 * each part with its own error. Starting a request clears the error of its part, and a failure
 * sets it without touching the data loaded before. Any full answer from the server replaces the
 * whole account part.
 */
import { defineSlice } from '@/core/store';
import {
  bankVerificationChanged,
  fetchSupportedBanks,
  fetchSupportedBanksError,
  fetchSupportedBanksSuccess,
  loadCurrentBankVerifications,
  loadCurrentBankVerificationsError,
  verifyBankAccount,
  verifyBankAccountError,
} from './actions';
import type { BankVerificationRecord, SupportedBank } from './records';

interface BankVerificationState {
  bankVerification: {
    /** Null before the first try; absent as long as that is not known. */
    data?: BankVerificationRecord | null;
    disabled: boolean;
    error: string | null;
    rejectedCount: number;
    maxMismatched: number;
    message: string | null;
    rejectedReason: string | null;
    /** A try is on its way to the server. */
    submitting: boolean;
  };
  supportedBanks: { data: SupportedBank[]; error: string | null };
}

const unknown: BankVerificationState['bankVerification'] = {
  disabled: false,
  error: null,
  rejectedCount: 0,
  maxMismatched: 0,
  message: null,
  rejectedReason: null,
  submitting: false,
};

/** Whether a bank account of the user's is proved to be theirs, and which banks can be. */
export const bankVerification = defineSlice<BankVerificationState>({
  key: 'bankVerification',
  initial: { bankVerification: unknown, supportedBanks: { data: [], error: null } },
  on: on => {
    // Patches the account part alone; the banks and the facts not named stay as they are.
    const becomes = (state: BankVerificationState, facts: Partial<BankVerificationState['bankVerification']>) => ({
      ...state,
      bankVerification: { ...state.bankVerification, ...facts },
    });
    on(loadCurrentBankVerifications, state => becomes(state, { error: null }));
    on(verifyBankAccount, state => becomes(state, { error: null, submitting: true }));
    on([loadCurrentBankVerificationsError, verifyBankAccountError], (state, error) =>
      becomes(state, { error, submitting: false }),
    );
    // Builds on unknown and not on the previous state, so error and submitting are reset and
    // nothing old survives. An answer of { bank_verification: null, rejected_count: 2 } gives data
    // null, rejectedCount 2, disabled false and maxMismatched 0.
    on(bankVerificationChanged, (state, answer) => ({
      ...state,
      bankVerification: {
        ...unknown,
        data: answer.bank_verification,
        disabled: answer.disabled ?? false,
        rejectedCount: answer.rejected_count ?? 0,
        maxMismatched: answer.max_mismatched ?? 0,
        message: answer.message ?? null,
        rejectedReason: answer.reject_reason ?? null,
      },
    }));

    on(fetchSupportedBanks, state => ({ ...state, supportedBanks: { ...state.supportedBanks, error: null } }));
    // Only a success replaces the list; during a new fetch or after a failed one the earlier banks
    // can still be chosen.
    on(fetchSupportedBanksSuccess, (state, data) => ({ ...state, supportedBanks: { data, error: null } }));
    on(fetchSupportedBanksError, (state, error) => ({ ...state, supportedBanks: { ...state.supportedBanks, error } }));
  },
  resetAtLogout: true,
});
