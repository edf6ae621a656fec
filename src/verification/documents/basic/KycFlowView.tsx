/*
 * Chooses one screen from the state of the flow and the loaded documents. The checks run in a
 * fixed order: not ready or failed, nothing left to do, no step open yet, and then the open step.
 * Nothing is kept here: values, upload method and position come from flow, documents and the
 * submitting flag from the store. The step screens report back through the callbacks of the flow.
 */
import type { ReactNode } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { Spin } from '@/ui/kit/Spin';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { LivenessStep } from '../../liveness';
import { getUserDocument, StatusSummaryPage, verifyDocumentWizard } from '../wizard';
import { idTypesOf } from './idTypesOf';
import { verifyBasicDocuments } from './slice';
import { CountrySelection } from './steps/CountrySelection';
import { DocumentUploader } from './steps/DocumentUploader';
import { IdTypeSelection } from './steps/IdTypeSelection';
import { PersonalInfo } from './steps/PersonalInfo';
import { PrepareDocument } from './steps/PrepareDocument';
import type { StepProps } from './steps/records';
import { DobProof, PanCard } from './steps/SingleDocument';
import { UploadIdMethodsSelection } from './steps/UploadIdMethodsSelection';
import type { KycFlow } from './useKycFlow';

export interface KycFlowViewProps {
  flow: KycFlow;
  /** How what the steps ask for stands as a whole. */
  docStatus?: string;
  /** What to do once nothing is left; the way to one's levels when absent. */
  afterwards?: ReactNode;
}

/** The open step; before the first one what is needed, and after the last one how it stands. */
export function KycFlowView({ flow, docStatus, afterwards }: KycFlowViewProps) {
  const dispatch = useDispatch();
  // Serves the retry only: this view doesn't start the first load itself.
  const loadDocuments = () => void dispatch(getUserDocument());
  const { userDocument, documentStatuses, documentStatusExplanations, error } = useSelector(
    verifyDocumentWizard.select,
  );
  const { submitting } = useSelector(verifyBasicDocuments.select);
  const { steps, step, values, uploadMethod } = flow;

  // An error shows only while there is no document or the flow is settling. If documents are there
  // and a refresh fails, the open step stays, and with it what was typed.
  if (!userDocument || flow.isSettling)
    return error ? (
      <LoadFailed message={translate('documents_not_loaded')} onReload={loadDocuments} />
    ) : (
      <Spin size="large" style={{ padding: 48 }} />
    );
  // Must come before the check for an open step: without steps none is open either, and somebody
  // with nothing left to hand in would be asked to prepare documents.
  if (steps.length === 0) return <StatusSummaryPage status={docStatus} nextStep={afterwards} />;
  // A single rejected document makes the whole count as rejected on this screen, whatever
  // docStatus says.
  if (!step)
    return (
      <PrepareDocument
        onSubmitted={flow.nextStep}
        onBack={flow.goBack}
        docStatus={Object.values(documentStatuses ?? {}).includes('rejected') ? 'rejected' : docStatus}
        documentReasons={documentStatusExplanations}
        documentStatuses={documentStatuses}
      />
    );
  // Shared by the step screens. Progress is a percentage: an activeValue of 2 among 4 steps gives
  // 50.
  const props: StepProps = {
    title: step.translatedStepName,
    progress: (step.activeValue / steps.length) * 100,
    formInitialValues: values,
    onSubmitted: flow.handleSubmitStep,
    onChange: flow.keep,
    onBack: flow.goBack,
    submitting,
    isSubmitStep: flow.isSubmitStep,
  };
  // A stepName without a case here falls through and returns undefined, so a new step needs its
  // own case.
  switch (step.stepName) {
    case 'select_country_step':
      return <CountrySelection {...props} />;
    case 'upload_pan_card_image_step':
      return <PanCard {...props} />;
    case 'select_id_type_step':
      return <IdTypeSelection {...props} idTypes={idTypesOf(values.proposed_country_code)} />;
    case 'upload_id_image_step':
      return (
        <UploadIdMethodsSelection
          {...props}
          idType={values.id_type}
          uploadMethod={uploadMethod}
          onChooseUploadMethod={flow.setUploadMethod}
        />
      );
    case 'upload_face_image_step':
      return <DocumentUploader {...props} documentType="face" />;
    case 'enter_personal_info_step':
      return <PersonalInfo {...props} />;
    // Gets only a title and a way back. Without onSubmitted it doesn't end through
    // handleSubmitStep as the other steps do.
    case 'liveness_detection_step':
      return <LivenessStep title={props.title} onBack={props.onBack} />;
    case 'upload_dob_proof_step':
      return <DobProof {...props} />;
  }
}
