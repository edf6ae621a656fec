import { deviceWords } from './words';

/** Why a fingerprint or a face did not confirm: the code is for the program, the message for the user. */
export class BiometricError extends Error {
  constructor(readonly code: 'NOT_AVAILABLE' | 'NOT_ENROLLED' | 'CANCELLED' | 'FAILED') {
    super(deviceWords[code]);
  }
}
