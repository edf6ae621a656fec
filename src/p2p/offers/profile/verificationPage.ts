import type { CurrentUserRecord } from '@/core/session/records';
import type { PublicProfile } from '../records';

/** Where the reader proves who they are, by the way that the exchange chose for them. */
export function verificationPage(user: CurrentUserRecord | undefined, { basic_doc_status }: PublicProfile) {
  if (user?.using_liveness_detection) return 'root.verify_ldkyc';
  if (user?.using_passbase_ekyc || user?.using_sumsub_ekyc) return 'root.verify_ekyc';
  return basic_doc_status === 'verified' ? 'root.verifyAdvancedDocuments' : 'root.verifyBasicDocuments';
}
