/*
 * Picks the screen for the open step of the basic flow. The screens share one set of props: values
 * come down from the flow, edits go back through keep, and a finished step goes through
 * handleSubmitStep. The submitting flag comes from the slice instead, as the request runs outside
 * the flow's own values.
 */
import { useSelector } from 'react-redux';
import { LivenessStep } from '../../liveness';
import { idTypesOf } from './idTypesOf';
import { verifyBasicDocuments } from './slice';
import type { KycFlowStep } from './stepList';
import { CountrySelection } from './steps/CountrySelection';
import { DocumentUploader } from './steps/DocumentUploader';
import { IdTypeSelection } from './steps/IdTypeSelection';
import { PersonalInfo } from './steps/PersonalInfo';
import type { StepProps } from './steps/records';
import { DobProof, PanCard } from './steps/SingleDocument';
import { UploadIdMethodsSelection } from './steps/UploadIdMethodsSelection';
import type { KycFlow } from './useKycFlow';

/** The screen of a step. */
export function OpenStep({ flow, step }: { flow: KycFlow; step: KycFlowStep }) {
  const { submitting } = useSelector(verifyBasicDocuments.select);
  const { values } = flow;
  const props: StepProps = {
    title: step.translatedStepName,
    progress: step.progress,
    formInitialValues: values,
    onSubmitted: flow.handleSubmitStep,
    onChange: flow.keep,
    onBack: flow.goBack,
    submitting,
    isSubmitStep: flow.isSubmitStep,
  };
  // There is no default: a step name without a case here returns undefined, so a new step needs
  // its own.
  switch (step.stepName) {
    case 'select_country_step':
      return <CountrySelection {...props} />;
    case 'upload_pan_card_image_step':
      return <PanCard {...props} />;
    case 'select_id_type_step':
      // The choice depends on the country from the earlier step, so it follows when that value
      // changes.
      return <IdTypeSelection {...props} idTypes={idTypesOf(values.proposed_country_code)} />;
    case 'upload_id_image_step':
      // The upload method is held by the flow, not by this screen, and is passed beside the form
      // values.
      return (
        <UploadIdMethodsSelection
          {...props}
          idType={values.id_type}
          uploadMethod={flow.uploadMethod}
          onChooseUploadMethod={flow.setUploadMethod}
        />
      );
    case 'upload_face_image_step':
      return <DocumentUploader {...props} documentType="face" />;
    case 'enter_personal_info_step':
      return <PersonalInfo {...props} />;
    case 'liveness_detection_step':
      // Gets no values and no onSubmitted: this screen takes only a title and the way back.
      return <LivenessStep title={props.title} onBack={props.onBack} />;
    case 'upload_dob_proof_step':
      return <DobProof {...props} />;
  }
}
