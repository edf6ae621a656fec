/*
 * Decides how the picture of an ID gets in. Until it is known whether there is a camera nothing is
 * drawn; after that comes either the plain uploader or a page with the camera part and a button
 * for a picture from the device. The choice isn't held here: it comes down as uploadMethod, and
 * each change goes up through onChooseUploadMethod, which brings the new value back with the next
 * render.
 */
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { IdDetectionCapture, useHasCamera } from '../../../liveness';
import { VerificationPage } from '../../../VerificationPage';
import type { UploadMethod } from '../useKycFlow';
import { DocumentUploader } from './DocumentUploader';
import type { StepProps } from './records';

interface UploadIdMethodsSelectionProps extends StepProps {
  idType: string;
  /**
   * Undefined as long as nothing is chosen; cancelling the detection brings it back to that.
   */
  uploadMethod?: UploadMethod;
  onChooseUploadMethod(method?: UploadMethod): void;
}

/** The ID comes as a picture from the device, or the camera reads it. Where it can't there is nothing to choose. */
export function UploadIdMethodsSelection({
  idType,
  uploadMethod,
  onChooseUploadMethod,
  ...step
}: UploadIdMethodsSelectionProps) {
  // Both hooks stand before the early returns, because React needs the same hooks in the same
  // order on each render.
  const idServiceUrl = useServerEnv('id_detection_service_url');
  const hasCamera = useHasCamera();
  if (hasCamera === undefined) return null; // it is known in a moment
  // Three cases end in the uploader: no camera, no service address, or the choice 'upload'. With a
  // camera and an address, undefined shows both ways, and 'capture' leaves only the camera part on
  // the page.
  if (!hasCamera || !idServiceUrl || uploadMethod === 'upload') return <DocumentUploader documentType="id" {...step} />;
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
        onCancelIdDetection={() => onChooseUploadMethod(undefined)}
      />
      {!uploadMethod && (
        <Button
          fullWidth
          type="light"
          title={translate('upload_image_from_device')}
          onPress={() => onChooseUploadMethod('upload')}
        />
      )}
    </VerificationPage>
  );
}
