/** A bank account whose owner lets the bank tell us of payments that come in. */
export interface P2pBankingClient {
  id: number;
  bank_name: string;
  /** Its last four digits; empty until the bank has confirmed it. */
  bank_account_number: string;
  /** As the bank writes the name. */
  account_holder?: string;
  /** It waits for the bank's consent, is checked, can be used, or can't. */
  status: 'pending' | 'verifying' | 'verified' | 'verify_failed';
  /** Why it can't be used. */
  status_explanation?: string | null;
  /** The consent holds: only then can the account be chosen in an offer. */
  otp_activated?: boolean;
  /** Unix seconds. */
  consent_expires_at_timestamp?: number | null;
}

/** The bank's own page, on which its customer allows this, or refuses. */
export interface ConsentRequest extends P2pBankingClient {
  consent_url: string;
}
