/** How far somebody has got who came from a partner's wallet to be verified. */
export const SHARE_KYC_STATUSES = {
  none: 'none',
  /** The servers know the wallet; its owner hasn't agreed to anything yet. */
  processing: 'processing',
  /** The wallet hears that the phone number is verified. */
  phoneSubmitted: 'phone_submitted',
  /** The wallet hears how the verification ends. */
  finished: 'finished',
} as const;

export type ShareKycStatus = (typeof SHARE_KYC_STATUSES)[keyof typeof SHARE_KYC_STATUSES];

/** What `/api/v1/share_kyc_results` answers. */
export interface ShareKycResultRecord {
  status: ShareKycStatus;
  /** The wallet that the result goes to. */
  wallet_address?: string;
}
