import type { DocumentStatuses, UserDocument, VerificationStatus } from './records';

/** Nothing was handed in yet, or it was refused. */
export const isStillNeeded = (status?: VerificationStatus) => status === 'empty' || status === 'rejected';

export const needIdDocument = (statuses?: DocumentStatuses | null) => isStillNeeded(statuses?.id);

/** Some documents don't say when somebody was born; then another one has to. */
export function needDobDocument(
  statuses?: DocumentStatuses | null,
  idType?: string,
  documents: UserDocument['documents'] = [],
) {
  if (isStillNeeded(statuses?.dob_proof)) return true;
  const handedIn = documents.find(one => one.document_type === 'dob_proof');
  if (!idType) return handedIn?.status === 'rejected';
  return idType === 'nin_slip' && (!handedIn || isStillNeeded(handedIn.status));
}
