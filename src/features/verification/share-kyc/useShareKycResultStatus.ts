import { useSelector } from 'react-redux';
import { useServerEnv } from '@/core/env';
import { useLocationQuery, useLocationStateParams } from '@/navigation';
import { shareKycResultSlice } from './slice';

const text = (value: unknown) => (typeof value === 'string' && value ? value : undefined);

/** How the sharing stands, and the wallet from which somebody came: by the link that they followed, or as noted before. */
export function useShareKycResultStatus() {
  const noted = useSelector(shareKycResultSlice.select);
  const { kycFromQuelmarWallet } = useLocationStateParams();
  const { fromQuelmarWallet } = useLocationQuery();
  const enableShareKyc = useServerEnv('enable_share_kyc_result_page', false);
  const walletAddress = text(kycFromQuelmarWallet) ?? text(fromQuelmarWallet) ?? noted.walletAddress;
  return {
    ...noted,
    walletAddress,
    /** The servers have noted this very wallet. They refuse those of strangers: anybody can send a link. */
    isKnownWallet: !!walletAddress && walletAddress === noted.walletAddress,
    enableShareKyc,
    processShareKyc: enableShareKyc && !!walletAddress,
  };
}
