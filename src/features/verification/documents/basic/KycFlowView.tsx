import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { Spin } from '@/ui/kit/Spin';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { isKycEligibleStatus } from '../../isKycEligibleStatus';
import { StepPlace } from '../../StepPlace';
import { getUserDocument, StatusSummaryPage, verifyDocumentWizard } from '../wizard';
import { forgetFlowValues } from './actions';
import { OpenStep } from './OpenStep';
import type { StepName } from './stepList';
import { PrepareDocument } from './steps/PrepareDocument';
import type { KycFlow } from './useKycFlow';

const FACE: StepName[] = ['upload_face_image_step', 'liveness_detection_step'];

export interface KycFlowViewProps {
  flow: KycFlow;
  /** How what the steps ask for stands as a whole. */
  docStatus?: string;
  /** Inside another flow, which has ways back and on of its own. */
  isEmbedded?: boolean;
  /** Trades need other documents too. */
  moreFollows?: boolean;
}

/** What to have at hand for the steps that are left: the rest is accepted, or being looked at. */
function needsOf({ steps, values }: KycFlow) {
  const names = steps.map(({ stepName }) => stepName);
  if (names.every(name => FACE.includes(name))) return 'verify_face_description';
  const takesPanCard = values.proposed_country_code === 'in' && names.includes('upload_pan_card_image_step');
  if (takesPanCard) return names.length === 1 ? 'document_pan_why' : 'kyc_time_documents_india';
  return names.includes('upload_id_image_step') ? 'verify_document_description' : 'document_dob_why';
}

/** The open step. */
export const KycFlowView = (props: KycFlowViewProps) => (
  <StepPlace step={props.flow.step?.stepName}>
    <OpenScreen {...props} />
  </StepPlace>
);

/** Before the first step what is needed, and after the last one how it stands. */
function OpenScreen({ flow, docStatus, isEmbedded, moreFollows }: KycFlowViewProps) {
  const dispatch = useDispatch();
  const { userDocument, documentStatuses, documentStatusExplanations, error } = useSelector(
    verifyDocumentWizard.select,
  );
  const isAccepted = isKycEligibleStatus(docStatus);
  useEffect(() => {
    if (isAccepted) dispatch(forgetFlowValues());
  }, [isAccepted, dispatch]);

  if (!userDocument || flow.isSettling)
    return error ? (
      <LoadFailed message={translate('documents_not_loaded')} onReload={() => void dispatch(getUserDocument())} />
    ) : (
      <Spin size="large" style={{ padding: 48 }} />
    );
  if (flow.steps.length === 0)
    return <StatusSummaryPage status={docStatus} isEmbedded={isEmbedded} moreFollows={moreFollows} />;
  if (flow.step) return <OpenStep flow={flow} step={flow.step} />;
  return (
    <PrepareDocument
      onSubmitted={flow.nextStep}
      needs={needsOf(flow)}
      // The rest may still be looked at.
      docStatus={Object.values(documentStatuses ?? {}).includes('rejected') ? 'rejected' : docStatus}
      documentReasons={documentStatusExplanations}
      documentStatuses={documentStatuses}
    />
  );
}
