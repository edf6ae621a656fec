import { useSelector } from 'react-redux';
import { selectUserUsingLivenessDetection } from '@/core/session';
import { KycFlowSteps } from '../../documents/basic';
import { withBannedWarningPage } from '../../documents/wizard';
import { OtherMethod } from '../../OtherMethod';
import type { VerifyPurpose } from '../../records';
import { withShareKycResult } from '../../share-kyc';
import { useWhenVerified } from '../../useWhenVerified';

interface VerifyWithLdkycProps {
  /** Inside another flow, which goes on by itself then. */
  onAccountVerified?(): void;
  verifyPurpose?: VerifyPurpose;
}

/** Proves who one is by a look into the camera, beside the documents that it is compared with. */
export const VerifyWithLdkyc = withShareKycResult(
  withBannedWarningPage(function VerifyWithLdkyc({ onAccountVerified, verifyPurpose }: VerifyWithLdkycProps) {
    useWhenVerified(onAccountVerified);
    const isTheirWay = useSelector(selectUserUsingLivenessDetection);
    const isEmbedded = onAccountVerified !== undefined;
    if (!isTheirWay) return <OtherMethod isEmbedded={isEmbedded} />;
    return <KycFlowSteps verifyPurpose={verifyPurpose} isEmbedded={isEmbedded} />;
  }),
);
