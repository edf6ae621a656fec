import { useSelector } from 'react-redux';
import { selectDocCountry, selectUserDocStatus } from '@/core/session';
import type { VerifyPurpose } from '../../records';
import { KycFlowView, type KycFlowViewProps } from './KycFlowView';
import { useKycFlow } from './useKycFlow';

interface KycFlowStepsProps extends Pick<KycFlowViewProps, 'isEmbedded'> {
  verifyPurpose?: VerifyPurpose;
}

/** The steps of a page that also checks faces: each thing that was handed in leads on to the next. */
export function KycFlowSteps({ verifyPurpose, isEmbedded }: KycFlowStepsProps) {
  const docStatus = useSelector(selectUserDocStatus);
  const isFromIndia = useSelector(selectDocCountry)?.toLowerCase() === 'in';
  const flow = useKycFlow({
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
  return <KycFlowView flow={flow} docStatus={docStatus} isEmbedded={isEmbedded} />;
}
