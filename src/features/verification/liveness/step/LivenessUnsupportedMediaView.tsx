import { translate } from '@/i18n';
import { Alert } from '@/ui/classic/Alert';
import { LivenessDetectionSharableLink } from './LivenessDetectionSharableLink';

/** This device can't film: another one can. */
export const LivenessUnsupportedMediaView = () => (
  <>
    <Alert variant="danger">{translate('liveness_verification_not_supported_media')}</Alert>
    <LivenessDetectionSharableLink mediaSupportChecked />
  </>
);
