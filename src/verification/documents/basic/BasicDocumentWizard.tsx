/*
 * Joins the basic document steps to the rest of the app. useKycFlow keeps track of the steps and
 * KycFlowView draws them, while this component decides what is sent along, after which step the
 * flow goes on and where it ends. redirectAfterSubmit governs both the way out to root.kyc and
 * what is offered when nothing is left.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useStateGo } from '@/core/app-state';
import { selectUserBasicDocStatus } from '@/core/session';
import { isKycEligibleStatus } from '../../isKycEligibleStatus';
import type { VerifyPurpose } from '../../records';
import {
  forgetFlowValues,
  subscribeUserBasicDocStatusVerified,
  unsubscribeUserBasicDocStatusVerified,
} from './actions';
import { KycFlowView } from './KycFlowView';
import { ToNextLevel } from './ToNextLevel';
import { useKycFlow } from './useKycFlow';

export interface BasicDocumentWizardProps {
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
  const stateGo = useStateGo();
  const docStatus = useSelector(selectUserBasicDocStatus);
  useWhenVerified(onBasicDocVerified);
  const flow = useKycFlow({
    onLeave: redirectAfterSubmit ? () => stateGo({ type: 'root.kyc' }) : undefined,
    toSubmission: values => ({ ...values, verifyPurpose }),
    goesOnAfter: ({ stepName }) => stepName === 'enter_personal_info_step',
  });
  const dispatch = useDispatch();
  const isAccepted = isKycEligibleStatus(docStatus);
  // Accepted documents need no more input, so the values kept for the forms are dropped then.
  useEffect(() => {
    if (isAccepted) dispatch(forgetFlowValues());
  }, [isAccepted, dispatch]);
  // Three cases for afterwards: false inside another flow, undefined for the usual way to the
  // levels, and ToNextLevel once the basic documents are accepted.
  return (
    <KycFlowView
      flow={flow}
      docStatus={docStatus}
      afterwards={redirectAfterSubmit ? isAccepted ? <ToNextLevel /> : undefined : false}
    />
  );
}

/**
 * A callback that is new on each render ends one subscription and starts another each time, so
 * callers do well to pass a stable function.
 */
function useWhenVerified(onBasicDocVerified?: () => void) {
  const dispatch = useDispatch();
  useEffect(() => {
    if (!onBasicDocVerified) return;
    // Both actions carry this same object, so the cleanup names exactly the subscription that was
    // made.
    const subscription = { onBasicDocVerified };
    dispatch(subscribeUserBasicDocStatusVerified(subscription));
    return () => void dispatch(unsubscribeUserBasicDocStatusVerified(subscription));
  }, [onBasicDocVerified, dispatch]);
}
