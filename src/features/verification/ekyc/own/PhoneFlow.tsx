/*
 * Loads the user's document and lets its status choose between the steps and the result. A status
 * of uploading counts as underway, just like the ones that isStillNeeded accepts.
 */
import { translate } from '@/i18n';
import { LoadFailed, Skeleton } from '@/ui/shared';
import { useUserDocument } from '../../documents/wizard';
import { isStillNeeded } from '../../neededDocuments';
import type { VerificationStatus } from '../../records';
import { EkycResult } from './EkycResult';
import { EkycStepHost } from './EkycStepHost';

const isUnderway = (status?: VerificationStatus) => status === 'uploading' || isStillNeeded(status);

/** The flow on a phone: its steps while something is missing, and then how it stands. */
export function PhoneFlow() {
  const { userDocument, error, load } = useUserDocument();
  // An error shows here just while there is no document at all; one that is already loaded stays
  // on screen.
  if (!userDocument)
    return error ? <LoadFailed message={translate('fetching_data_error')} onReload={load} /> : <Skeleton rows={6} />;
  const { doc_status } = userDocument;
  return isUnderway(doc_status) ? (
    <EkycStepHost docStatus={doc_status} />
  ) : (
    <EkycResult docStatus={doc_status} trackingEventName="vantorix_ekyc_result" />
  );
}
