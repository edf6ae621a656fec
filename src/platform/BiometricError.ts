import { word } from './words';

const messages = {
  NOT_AVAILABLE: 'biometrics_not_available',
  NOT_ENROLLED: 'biometrics_not_enrolled',
  CANCELLED: 'biometrics_cancelled',
  FAILED: 'biometrics_failed',
} as const;

/** Why a fingerprint or a face did not confirm: the code is for the program, the message for the user. */
export class BiometricError extends Error {
  constructor(readonly code: keyof typeof messages) {
    super(word(messages[code]));
  }
}
