import { type ReactNode, useState } from 'react';
import { later } from '@/ui/shared/later';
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
  return isAsked ? <ShareKycTerms {...terms} onLater={() => setLater(true)} /> : children;
}
