import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { IdentityCheck } from '@/features/verification/IdentityCheck';
import { AboveVerification } from '@/features/verification/VerificationPage';
import { WhyVerify } from '@/features/verification/WhyVerify';
import { translate } from '@/i18n';
import { TradeSummary } from '../step-frame';
import { clearAmlRequireVerifiedDoc } from './actions';

/** Documents are handed in here, in the middle of the opening, with the trade in sight: it goes on once they are enough. */
export function VerificationStep() {
  const dispatch = useDispatch();
  // Basic documents may be enough for this trade: the servers say so when they are asked again.
  const goOn = useCallback(() => void dispatch(clearAmlRequireVerifiedDoc()), [dispatch]);
  return (
    <AboveVerification value={<Above />}>
      <IdentityCheck verifyPurpose="create_trade" onVerified={goOn} />
    </AboveVerification>
  );
}

const Above = () => (
  <>
    <TradeSummary />
    <WhyVerify reason={translate('trade_require_kyc_message')} />
  </>
);
