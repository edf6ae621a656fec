/** A bank account that its owner has linked, so that payments to it are seen by themselves. */
export interface P2pBankingClient {
  id: number;
  bank_name: string;
  bank_account_number: string;
  status: 'pending' | 'verifying' | 'verified' | 'verify_failed';
  /** Its codes reach us: only then can it take payments. */
  otp_activated?: boolean;
}
