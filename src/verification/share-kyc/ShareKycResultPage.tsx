import { later } from '@/ui/shared/later';
import { SHARE_KYC_STATUSES } from './records';
import type { ShareKycTermsProps } from './ShareKycTerms';
import { useShareKycResultStatus } from './useShareKycResultStatus';

const ShareKycTerms = later(async () => (await import('./ShareKycTerms')).ShareKycTerms, null);

/** Asks somebody who came from a partner's wallet whether it may hear the result; to everybody else it shows nothing. */
export function ShareKycResultPage(props: ShareKycTermsProps) {
  const { processShareKyc, isKnownWallet, shareKycStatus } = useShareKycResultStatus();
  const { processing, phoneSubmitted } = SHARE_KYC_STATUSES;
  // A wallet that knows the phone number may still want the result.
  const isAsked = shareKycStatus === processing || (!props.submitPhoneVerified && shareKycStatus === phoneSubmitted);
  return processShareKyc && isKnownWallet && isAsked ? <ShareKycTerms {...props} /> : null;
}
