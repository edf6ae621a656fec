import type { ComponentType } from 'react';
import { getStore } from '@/core/store';
import { later } from '@/ui/shared/later';
import type { ShareKycStatus } from './records';
import { useShareKycResultStatus } from './useShareKycResultStatus';

export interface ShareKycProps {
  /** The partner's wallet from which somebody came to be verified. */
  kycFromQuelmarWallet?: string | null;
  shareKycStatus?: ShareKycStatus | null;
}

// Few people come from a wallet: the others' pages don't wait for it.
const ShareKycResult = later(async () => {
  const [{ ShareKycResult }, { shareKycResultFeature }] = await Promise.all([
    import('./ShareKycResult'),
    import('./feature'),
  ]);
  await getStore()?.addFeature(shareKycResultFeature);
  return ShareKycResult;
}, null);

/** For each page on which people prove who they are: a partner's wallet may wait for the result. */
export const withShareKycResult = <Props extends object>(Page: ComponentType<Props & ShareKycProps>) =>
  function Shared(props: Props) {
    const { walletAddress, shareKycStatus, enableShareKyc } = useShareKycResultStatus();
    return (
      <>
        <Page kycFromQuelmarWallet={walletAddress} shareKycStatus={shareKycStatus} {...props} />
        {enableShareKyc && <ShareKycResult />}
      </>
    );
  };
