import { defineSlice, type RootState } from '@/core/store';
import {
  addPhone,
  changePhoneNumber,
  openPhoneVerifyWizard,
  phoneCodeLookedUp,
  phoneCodeSent,
  phoneNumberRefused,
  phoneVerifyWizardFailed,
  requestCsSupport,
  requestCsSupportSuccess,
  requestOtpAgain,
  resetPhoneVerifyWizardState,
  verifyPhone,
  verifyPhoneSuccess,
} from './actions';
import type { PhoneCode, VerificationMethod } from './records';

const initial = {
  step: 'number' as 'number' | 'code',
  /** What the servers are asked for at present. */
  asking: null as 'number' | 'anotherCode' | 'code' | 'support' | null,
  /** Whether a code was on its way already has been asked. */
  isLookedUp: false,
  /** Why the last try failed. */
  error: '',
  /** The number that a code went to; empty before. */
  verifyingPhoneNumber: '',
  /** The number that was refused. */
  badPhoneNumber: '',
  verificationMethod: undefined as VerificationMethod | undefined,
  otpRetryCount: 0,
  /** Unix seconds. */
  otpRequestCountdownEndedAtTimestamp: 0,
  isSupportAsked: false,
  phoneVerified: false,
  /** Of whoever shows the wizard at present. */
  onPhoneNumberUpdated: undefined as ((status: string) => void) | undefined,
};
type Wizard = typeof initial;

const quiet = { error: '', badPhoneNumber: '' } as const;

const awaiting = (state: Wizard, code: PhoneCode): Wizard => ({
  ...state,
  ...quiet,
  step: 'code',
  asking: null,
  isLookedUp: true,
  verifyingPhoneNumber: code.number,
  verificationMethod: code.verification_method,
  otpRetryCount: code.otp_retry_count,
  otpRequestCountdownEndedAtTimestamp: code.otp_request_countdown_ended_at_timestamp,
});

/** The one wizard that proves a phone number, wherever it stands. */
export const phoneVerifyWizard = defineSlice({
  key: 'phoneVerifyWizard',
  initial,
  on: on => {
    on(openPhoneVerifyWizard, (state, { onPhoneNumberUpdated }) => ({
      ...state,
      ...quiet,
      phoneVerified: false,
      onPhoneNumberUpdated,
    }));
    on(phoneCodeLookedUp, (state, code) => {
      if (code) return awaiting(state, code);
      // The last code is no longer good.
      return code === null ? { ...state, step: 'number', isLookedUp: true } : { ...state, isLookedUp: true };
    });
    on(addPhone, (state, { onPhoneNumberUpdated = state.onPhoneNumberUpdated }) => ({
      ...state,
      ...quiet,
      asking: 'number',
      phoneVerified: false,
      onPhoneNumberUpdated,
    }));
    on(phoneCodeSent, awaiting);
    on(phoneNumberRefused, (state, { number, message }) => ({
      ...state,
      asking: null,
      badPhoneNumber: number,
      error: message,
    }));
    on(changePhoneNumber, state => ({ ...state, ...quiet, step: 'number', isSupportAsked: false }));
    on(requestOtpAgain, state => ({ ...state, ...quiet, asking: 'anotherCode' }));
    on(verifyPhone, state => ({ ...state, ...quiet, asking: 'code' }));
    on(verifyPhoneSuccess, () => ({ ...initial, isLookedUp: true, phoneVerified: true }));
    on(requestCsSupport, state => ({ ...state, ...quiet, asking: 'support' }));
    on(requestCsSupportSuccess, state => ({ ...state, asking: null, isSupportAsked: true }));
    on(phoneVerifyWizardFailed, (state, { message }) => ({ ...state, asking: null, error: message }));
    // Whoever removed a number has no code under way.
    on(resetPhoneVerifyWizardState, () => ({ ...initial, isLookedUp: true }));
  },
  resetAtLogout: true,
});

/** How the code for the present number is delivered. */
export const selectVerificationMethod = (state: RootState) => phoneVerifyWizard.select(state).verificationMethod;
