/*
 * Runs the flow of basic documents for a page or for another flow that embeds it. The user's
 * statuses come from the session, the steps and values from useKycFlow, and KycFlowView draws
 * them. Beside that, a subscription lasts as long as the component is mounted and reports when the
 * basic documents are verified.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { selectUserBasicDocStatus, selectUserDocStatus } from '@/core/session';
import { isKycEligibleStatus } from '../../isKycEligibleStatus';
import type { VerifyPurpose } from '../../records';
import { subscribeUserBasicDocStatusVerified, unsubscribeUserBasicDocStatusVerified } from './actions';
import { KycFlowView } from './KycFlowView';
import { useKycFlow } from './useKycFlow';

interface BasicDocumentWizardProps {
  verifyPurpose?: VerifyPurpose;
  onBasicDocVerified?(): void;
  /** False inside another flow, which goes on by itself. */
  redirectAfterSubmit?: boolean;
}

/** Basic documents, one step at a time. What was handed in leads back to the first screen, which says what is left. */
export function BasicDocumentWizard({
  verifyPurpose,
  onBasicDocVerified,
  redirectAfterSubmit = true,
}: BasicDocumentWizardProps) {
  const docStatus = useSelector(selectUserBasicDocStatus);
  // Basic documents may be done while the status for all documents still isn't enough.
  const moreFollows = !isKycEligibleStatus(useSelector(selectUserDocStatus));
  useWhenVerified(onBasicDocVerified);
  const flow = useKycFlow({
    toSubmission: values => ({ ...values, verifyPurpose }),
    // Personal info is the one step that leads straight on after it was handed in.
    goesOnAfter: ({ stepName }) => stepName === 'enter_personal_info_step',
  });
  return <KycFlowView flow={flow} docStatus={docStatus} isEmbedded={!redirectAfterSubmit} moreFollows={moreFollows} />;
}

function useWhenVerified(onBasicDocVerified?: () => void) {
  const dispatch = useDispatch();
  // Depends on the callback's identity: a function made anew at each render would end and restart
  // the subscription each time.
  useEffect(() => {
    if (!onBasicDocVerified) return;
    // Kept in a variable because the cleanup has to name the same object; a copy wouldn't end this
    // subscription.
    const subscription = { onBasicDocVerified };
    dispatch(subscribeUserBasicDocStatusVerified(subscription));
    return () => void dispatch(unsubscribeUserBasicDocStatusVerified(subscription));
  }, [onBasicDocVerified, dispatch]);
}
