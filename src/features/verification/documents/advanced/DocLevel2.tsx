import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { Spin } from '@/ui/kit/Spin';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { SHARE_KYC_STATUSES, type ShareKycProps, useShareKycResultStatus } from '../../share-kyc';
import { getUserDocument, StatusSummaryPage, verifyDocumentWizard } from '../wizard';
import { subscribeUserDocStatusChanged, unsubscribeUserDocStatusChanged } from './actions';
import { DocumentSteps } from './DocumentSteps';
import { OtherDocumentsFirst } from './OtherDocumentsFirst';
import { verifyAdvancedDocumentsReducer } from './slice';
import { stepsFor } from './steps';
import { useOpenStep } from './useOpenStep';

interface DocLevel2Props extends ShareKycProps {
  /** False inside another flow, which goes on by itself. */
  redirectAfterSubmit?: boolean;
  onDocVerified?(): void;
}

/** Documents for level 2, one step at a time: they prove that an ID is in the hands of its owner. */
export function DocLevel2({ redirectAfterSubmit = true, onDocVerified, shareKycStatus }: DocLevel2Props) {
  const dispatch = useDispatch();
  const { userDocument, documentSpecification, error } = useSelector(verifyDocumentWizard.select);
  const { taken } = useSelector(verifyAdvancedDocumentsReducer.select);
  useWhenVerified(onDocVerified);
  const asked = (documentSpecification ?? []).flatMap(document => document?.document_type ?? []);
  const steps = stepsFor(asked);
  const openStep = useOpenStep(steps);
  const { processShareKyc, isKnownWallet } = useShareKycResultStatus();

  // What is asked for may have changed since; but nobody is kept from handing in what they have taken.
  const isOutOfDate = error && Object.keys(taken).length === 0;
  if (isOutOfDate)
    return <LoadFailed message={translate('documents_not_loaded')} onReload={() => void dispatch(getUserDocument())} />;
  if (!userDocument) return <Spin size="large" style={{ padding: 48 }} />;

  if (asked.length === 0)
    return <StatusSummaryPage status={userDocument.doc_status} isEmbedded={!redirectAfterSubmit} />;
  if (steps.length === 0) return <OtherDocumentsFirst />;
  // A partner's wallet waits for the result: the summary on this page asks whether it may have it,
  // or says that the wallet couldn't be noted.
  const isAwaited = shareKycStatus === SHARE_KYC_STATUSES.processing || (processShareKyc && !isKnownWallet);
  return (
    <DocumentSteps
      {...openStep}
      asked={asked}
      steps={steps}
      isEmbedded={!redirectAfterSubmit}
      leavesAfterwards={!isAwaited}
    />
  );
}

function useWhenVerified(onDocVerified?: () => void) {
  const dispatch = useDispatch();
  useEffect(() => {
    if (!onDocVerified) return;
    const subscription = { onDocVerified };
    dispatch(subscribeUserDocStatusChanged(subscription));
    return () => void dispatch(unsubscribeUserDocStatusChanged(subscription));
  }, [onDocVerified, dispatch]);
}
