import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { useStateGo } from '@/core/app-state';
import { selectDocCountry, selectUserDocStatus } from '@/core/session';
import type { VerifyPurpose } from '../../records';
import { KycFlowView, type KycFlowViewProps } from './KycFlowView';
import { useKycFlow } from './useKycFlow';

interface KycFlowStepsProps extends Pick<KycFlowViewProps, 'IdDetectionCapture' | 'afterwards'> {
  verifyPurpose?: VerifyPurpose;
  /** Checks that there is a living face. Its step ends when the exchange has accepted it. */
  livenessStep?: ReactNode;
  /** Inside another flow, which has a way back of its own. */
  isEmbedded?: boolean;
}

/** The steps of a page that also checks faces: each thing that was handed in leads on to the next. */
export function KycFlowSteps({ verifyPurpose, livenessStep, isEmbedded, ...view }: KycFlowStepsProps) {
  const stateGo = useStateGo();
  const docStatus = useSelector(selectUserDocStatus);
  const isFromIndia = useSelector(selectDocCountry)?.toLowerCase() === 'in';
  const flow = useKycFlow({
    hasLivenessStep: livenessStep !== undefined,
    onLeave: isEmbedded ? undefined : () => stateGo({ type: 'root.kyc' }),
    toSubmission: (values, { stepName }) => ({
      ...values,
      // A PAN card is handed in by its own step.
      ...(isFromIndia &&
        stepName !== 'upload_pan_card_image_step' &&
        stepName !== 'enter_personal_info_step' && { pan_card_document_url: undefined }),
      verifyPurpose,
    }),
    goesOnAfter: (_, next) => next !== undefined,
  });
  return <KycFlowView {...view} flow={flow} docStatus={docStatus} livenessStep={livenessStep} />;
}
