import { translate } from '@/i18n';
import { withBannedWarningPage } from '../../documents/wizard';
import { withShareKycResult } from '../../share-kyc';
import { LivenessStep } from '../step/LivenessStep';

/** Proves who one is by a look into the camera. */
export const VerifyWithLdkyc = withShareKycResult(
  withBannedWarningPage(function VerifyWithLdkyc() {
    return <LivenessStep title={translate('liveness_detection_step', { number: 1 })} />;
  }),
);
