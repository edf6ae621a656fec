/** What sets an authenticator app up. It is told once, and is kept nowhere but in that app. */
export interface AuthenticatorInfo {
  /** What the QR code holds. */
  otpauth_url: string;
  /** The same to be typed, for whoever can't scan. */
  secret: string;
}
