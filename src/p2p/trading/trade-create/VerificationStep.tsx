import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { VantorixEkyc } from '@/verification/ekyc';
import { IdentityCheck } from '@/verification/IdentityCheck';
import { AboveVerification } from '@/verification/VerificationPage';
import { StepFrame, TradeSummary } from '../opening-step';
import { clearAmlRequireVerifiedDoc } from './actions';

const verifyPurpose = 'create_trade';

/** Documents are handed in here, in the middle of the opening, with the trade in sight: it goes on once they are enough. */
export function VerificationStep() {
  const dispatch = useDispatch();
  // Basic documents may be enough for this trade: the servers say so when they are asked again.
  const goOn = useCallback(() => void dispatch(clearAmlRequireVerifiedDoc()), [dispatch]);
  const { using_vantorix_ekyc, using_passbase_ekyc, using_sumsub_ekyc } = useCurrentUser() ?? {};
  if (using_vantorix_ekyc && !using_passbase_ekyc && !using_sumsub_ekyc)
    // The camera needs the whole screen.
    return (
      <StepFrame
        testID="verify-documents"
        title={translate('trade_verify_identity')}
        description={translate('trade_require_kyc_message')}
        nextStep={<VantorixEkyc verifyPurpose={verifyPurpose} onAccountVerified={goOn} />}
      />
    );
  return (
    <AboveVerification value={<TradeSummary />}>
      <IdentityCheck verifyPurpose={verifyPurpose} onVerified={goOn} />
    </AboveVerification>
  );
}
