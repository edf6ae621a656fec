import type { CurrentUserRecord } from '@/core/session/records';
import { isKycEligibleStatus } from '@/features/verification/isKycEligibleStatus';

/** Whether the exchange knows somebody well enough to keep a country's money for them. */
export const isVerifiedForFiatWallet = (user?: CurrentUserRecord | null) =>
  Boolean(user && (user.phone_number_verified || isKycEligibleStatus(user.doc_status)));
