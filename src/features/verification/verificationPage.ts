import { getServerEnvFromStore } from '@/core/env';
import { isKycEligibleStatus } from './isKycEligibleStatus';
import type { UserVerificationFields } from './records';

/** The pages that `verificationPage` chooses from. */
export const VERIFICATION_PAGES: string[] = [
  'root.verify_ekyc',
  'root.verify_ldkyc',
  'root.verifyBasicDocuments',
  'root.verifyAdvancedDocuments',
];

/** The page on which somebody proves who they are: the exchange chooses a way for each user. */
export function verificationPage(user: UserVerificationFields = {}) {
  if (user.using_passbase_ekyc || user.using_sumsub_ekyc || user.using_vantorix_ekyc) return 'root.verify_ekyc';
  if (user.using_liveness_detection) return 'root.verify_ldkyc';
  const takesBasicDocuments = getServerEnvFromStore('level_1b_enabled', false);
  return takesBasicDocuments && !isKycEligibleStatus(user.basic_doc_status)
    ? 'root.verifyBasicDocuments'
    : 'root.verifyAdvancedDocuments';
}
