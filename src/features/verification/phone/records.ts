/** A code that was sent to a phone number and is still good. */
export interface PhoneCode {
  number: string;
  verification_method: VerificationMethod;
  /** How many codes went to this number. */
  otp_retry_count: number;
  /** Unix seconds from which another one can be had. */
  otp_request_countdown_ended_at_timestamp: number;
}

/** The code is written in a message, or spoken on the phone. */
export type VerificationMethod = 'sms' | 'call';
