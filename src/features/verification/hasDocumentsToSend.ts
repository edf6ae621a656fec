import { isInReview } from './isInReview';
import { isRefusedForGood } from './isRefusedForGood';
import { nextDocuments } from './nextDocuments';
import type { UserVerificationFields } from './records';

/** Whoever has handed in what comes next, or was refused for good, isn't asked for documents. */
export const hasDocumentsToSend = (user?: UserVerificationFields | null) =>
  !isRefusedForGood(user) && !isInReview(nextDocuments(user ?? undefined).status);

/** Why they aren't: a title and what it means for them. After basic documents others follow: they alone open little. */
export function whyNothingToSend(user?: UserVerificationFields | null) {
  if (isRefusedForGood(user)) return ['document_rejected', 'kyc_rejected_description'] as const;
  const { areBasic } = nextDocuments(user ?? undefined);
  return ['documents_checking', areBasic ? 'documents_checking_leave' : 'documents_checking_go_on'] as const;
}
