import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { translate } from '@/i18n';
import { AlertSection } from '@/ui/kit/AlertSection';
import { IdentityCheck } from '@/verification/IdentityCheck';
import { AboveVerification } from '@/verification/VerificationPage';
import { TradeSummary } from '../opening-step';
import { clearAmlRequireVerifiedDoc } from './actions';

/** Documents are handed in here, in the middle of the opening, with the trade in sight: it goes on once they are enough. */
export function VerificationStep() {
  const dispatch = useDispatch();
  // Basic documents may be enough for this trade: the servers say so when they are asked again.
  const goOn = useCallback(() => void dispatch(clearAmlRequireVerifiedDoc()), [dispatch]);
  const above = (
    <>
      <TradeSummary />
      <AlertSection hideCloseBtn content={translate('trade_require_kyc_message')} />
    </>
  );
  return (
    <AboveVerification value={above}>
      <IdentityCheck verifyPurpose="create_trade" onVerified={goOn} />
    </AboveVerification>
  );
}
