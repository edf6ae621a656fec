import { type ReactNode, useState } from 'react';
import { useDispatch } from 'react-redux';
import { translate } from '@/i18n';
import { later } from '@/ui/shared/later';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { submitWalletAddress } from './actions';
import { SHARE_KYC_STATUSES } from './records';
import { useShareKycResultStatus } from './useShareKycResultStatus';

const ShareKycTerms = later(async () => (await import('./ShareKycTerms')).ShareKycTerms, null);

interface ShareKycResultPageProps {
  /** It stands inside another page. */
  compactView?: boolean;
  /** It is about the phone number alone. */
  submitPhoneVerified?: boolean;
  /** What everybody else sees, and those who have decided. */
  children?: ReactNode;
}

/** Asks somebody who came from a partner's wallet whether it may hear the result. */
export function ShareKycResultPage({ children, ...terms }: ShareKycResultPageProps) {
  const { processShareKyc, isKnownWallet, shareKycStatus } = useShareKycResultStatus();
  const [isLater, setLater] = useState(false);
  const { processing, phoneSubmitted } = SHARE_KYC_STATUSES;
  // A wallet that knows the phone number may still want the result.
  const isOpen = shareKycStatus === processing || (!terms.submitPhoneVerified && shareKycStatus === phoneSubmitted);
  const isAsked = processShareKyc && isKnownWallet && isOpen && !isLater;
  if (isAsked) return <ShareKycTerms {...terms} onLater={() => setLater(true)} />;
  return (
    <>
      {processShareKyc && !isKnownWallet && <WalletTrouble />}
      {children}
    </>
  );
}

/** The wallet that somebody came from waits for a result, and the servers haven't noted it. */
function WalletTrouble() {
  const dispatch = useDispatch();
  const { isWalletLost, refusal, walletAddress } = useShareKycResultStatus();
  if (refusal) return <LoadFailed isPart message={refusal} />;
  if (!isWalletLost || !walletAddress) return null;
  return (
    <LoadFailed
      isPart
      message={translate('share_kyc_result_error')}
      onReload={() => void dispatch(submitWalletAddress(walletAddress))}
    />
  );
}
