import { action } from '@/core/store/action';
import type { FiatDeposit, FiatDepositPage } from '../../../fiat/deposit/records';

const type = (name: string) => `vantorix/cryptoWallet/deposit/list/${name}`;
/** The servers' logs know these two by this spelling. */
const oddType = (name: string) => `vantorix/cyptoWallet/deposit/list/${name}`;

export const loadFiatDeposits = action<{ page?: number; currency: string }>(type('LOAD_FIAT_DEPOSITS'));
export const loadFiatDepositsSuccess = action<FiatDepositPage>(type('LOAD_FIAT_DEPOSITS_SUCCESS'));
export const loadFiatDepositsError = action(type('LOAD_FIAT_DEPOSITS_ERROR'));
export const subscribeFiatDepositChanges = action(oddType('SUBSCRIBE_FIAT_DEPOSIT_CHANGES'));
export const unsubscribeFiatDepositChanges = action(oddType('UNSUBSCRIBE_FIAT_DEPOSIT_CHANGES'));
/** A deposit came, or stands differently now. */
export const storeFiatDeposit = action<{ fiatDeposit?: FiatDeposit }>(oddType('STORE_FIAT_DEPOSIT'));

/** Asks for a video that shows whose account the money came from. */
export const openOwnershipProofDialog = action<FiatDeposit>(type('OPEN_OWNERSHIP_PROOF_DIALOG'));
export const closeOwnershipProofDialog = action(type('CLOSE_OWNERSHIP_PROOF_DIALOG'));
export const submitOwnershipProof = action<{
  depositId: number;
  /** The address of the video. */
  ownershipProofUrl: string;
  /** Lower case. */
  currency: string;
}>(type('SUBMIT_OWNERSHIP_PROOF'));
export const submitOwnershipProofError = action<string>(type('SUBMIT_OWNERSHIP_PROOF_ERROR'));
