import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { fetchShareKycResultStatus, submitShareKycResultStatus, submitWalletAddress } from './actions';
import { SHARE_KYC_STATUSES } from './records';
import { useShareKycResultStatus } from './useShareKycResultStatus';

/** Draws nothing: tells the servers from which wallet somebody came. */
export function ShareKycResult() {
  const dispatch = useDispatch();
  const { enableShareKyc, processShareKyc, shareKycStatus, walletAddress, isKnownWallet } = useShareKycResultStatus();

  useEffect(() => {
    if (enableShareKyc) dispatch(fetchShareKycResultStatus());
  }, []);
  // Once for each link: of two pages that lie on one another, each with its own wallet, the newer one counts.
  useEffect(() => {
    if (processShareKyc && walletAddress && !isKnownWallet) dispatch(submitWalletAddress(walletAddress));
  }, [processShareKyc, walletAddress]);
  const isBeginning = processShareKyc && isKnownWallet && shareKycStatus === SHARE_KYC_STATUSES.none;
  useEffect(() => {
    if (isBeginning) dispatch(submitShareKycResultStatus(SHARE_KYC_STATUSES.processing));
  }, [isBeginning]);
  return null;
}
