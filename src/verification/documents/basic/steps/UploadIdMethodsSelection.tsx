import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { VerificationPage } from '../../../VerificationPage';
import type { UploadMethod } from '../useKycFlow';
import { DocumentUploader } from './DocumentUploader';
import type { IdDetectionCapture, StepProps } from './records';

interface UploadIdMethodsSelectionProps extends StepProps {
  idType: string;
  uploadMethod?: UploadMethod;
  onChooseUploadMethod(method?: UploadMethod): void;
  /** Absent where no such service can be reached: then a picture is uploaded. */
  IdDetectionCapture?: IdDetectionCapture;
  onIdDetectionSuccess(): void;
}

/** The ID comes as a picture from the device, or the camera takes it by itself as soon as it sees it well. */
export function UploadIdMethodsSelection({
  idType,
  uploadMethod,
  onChooseUploadMethod,
  IdDetectionCapture,
  onIdDetectionSuccess,
  ...step
}: UploadIdMethodsSelectionProps) {
  if (!IdDetectionCapture || uploadMethod === 'upload') return <DocumentUploader documentType="id" {...step} />;
  return (
    <VerificationPage
      testID="upload-id-methods"
      title={step.title}
      description={translate('document_id_why')}
      onBack={step.onBack}
    >
      {!uploadMethod && <VText type="l2">{translate('choose_upload_id_method')}</VText>}
      <IdDetectionCapture
        idType={idType}
        onBtnClick={() => onChooseUploadMethod('capture')}
        onIdDetectionSuccess={onIdDetectionSuccess}
        onCancelIdDetection={() => onChooseUploadMethod(undefined)}
      />
      {!uploadMethod && (
        <Button
          fullWidth
          title={translate('upload_image_from_device')}
          onPress={() => onChooseUploadMethod('upload')}
        />
      )}
    </VerificationPage>
  );
}
