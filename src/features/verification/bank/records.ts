import type { VerificationStatus } from '../records';

/** The account that somebody proves to be theirs, or has proved. */
export interface BankVerificationRecord {
  status: VerificationStatus;
  bank_name?: string;
  account_number?: string;
}

/** GET and POST `/api/v1/bank_verifications` answer it, and the channel brings it with each change. */
export interface BankVerificationAnswer {
  /** Null before the first try. */
  bank_verification: BankVerificationRecord | null;
  /** No further try is taken. */
  disabled?: boolean;
  /** How often the name on the account was another one. */
  rejected_count?: number;
  /** How often it may be. */
  max_mismatched?: number;
  /** What the exchange has to say about the verification. */
  message?: string | null;
  reject_reason?: string | null;
}

export interface SupportedBank {
  name: string;
}

/** What somebody sends to have an account verified. */
export interface BankVerificationValues {
  bank_name: string;
  account_number: string;
  account_name: string;
  /** The address of an uploaded picture or recording; asked for in some countries. */
  proof_attachment_url: string | null;
}
