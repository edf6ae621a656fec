import { isInReview } from './isInReview';
import { isRefusedForGood } from './isRefusedForGood';
import type { UserVerificationFields } from './records';
import { verificationPage } from './verificationPage';

/** Whoever has handed in what comes next, or was refused for good, isn't asked for documents. */
export function hasDocumentsToSend(user?: UserVerificationFields | null) {
  const isBasic = verificationPage(user ?? undefined) === 'root.verifyBasicDocuments';
  return !isRefusedForGood(user) && !isInReview(isBasic ? user?.basic_doc_status : user?.doc_status);
}
