import { translate } from '@/i18n';
import { VerificationPage } from '../../VerificationPage';
import type { EkycProps } from '../records';
import { VantorixEkyc } from './VantorixEkyc';

/** A step of another feature, from which the camera opens over it: nobody loses sight of what they were doing. */
export const EkycEntry = (props: EkycProps) => (
  <VerificationPage
    testID="own-camera-entry"
    title={translate('verify_document')}
    description={translate('kyc_time_documents')}
    nextStep={<VantorixEkyc {...props} />}
  />
);
