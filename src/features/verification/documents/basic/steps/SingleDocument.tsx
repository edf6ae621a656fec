import { translate } from '@/i18n';
import { DocumentField } from './DocumentField';
import type { StepProps } from './records';
import { StepForm } from './StepForm';

/** The card of the Indian tax office. */
export const PanCard = (step: StepProps) => (
  <StepForm
    testID="upload-pan-card"
    step={step}
    description={translate('document_pan_why')}
    required={['pan_card_document_url']}
  >
    <DocumentField name="pan_card_document_url" type="pan_card" />
  </StepForm>
);

/** For an ID that doesn't say when somebody was born. */
export const DobProof = (step: StepProps) => (
  <StepForm
    testID="upload-dob-proof"
    step={step}
    description={translate('document_dob_why')}
    required={['dob_proof_document_url']}
  >
    <DocumentField name="dob_proof_document_url" type="dob_proof" />
  </StepForm>
);
