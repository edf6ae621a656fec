/*
 * Builds the step for an ID or a face picture from one shared form. The document type chooses the
 * texts, the field and the required value. The illustration depends on the initial values, so it
 * doesn't vanish merely because a picture is uploaded during the step.
 */
import { translate } from '@/i18n';
import { DocumentField } from './DocumentField';
import type { StepProps } from './records';
import { StepForm } from './StepForm';
import { UploadIllustration } from './UploadIllustration';
import { UploadNotice } from './UploadNotice';

interface DocumentUploaderProps extends StepProps {
  /**
   * Part of the value's key: 'face' gives `face_document_url`.
   */
  documentType: 'id' | 'face';
}

/** The picture of an ID or of a face, with what makes it a good one. */
export const DocumentUploader = ({ documentType, ...step }: DocumentUploaderProps) => (
  <StepForm
    testID={`upload-${documentType}`}
    step={step}
    description={translate(documentType === 'id' ? 'document_id_why' : 'document_face_why')}
    required={[`${documentType}_document_url`]}
  >
    {!step.formInitialValues[`${documentType}_document_url`] && <UploadIllustration documentType={documentType} />}
    {documentType === 'id' ? <DocumentField name="id_document_url" type="id" /> : <FaceDocument />}
    <UploadNotice documentType={documentType} />
  </StepForm>
);

const FaceDocument = () => <DocumentField name="face_document_url" type="face" label={translate('portrait_photo')} />;
