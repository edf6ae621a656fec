import { action } from '@/core/store/action';
import type { ShareKycStatus } from './records';

const type = (name: string) => `vantorix/account/verify/share-kyc-result/${name}`;

export const fetchShareKycResultStatus = action(type('FETCH_SHARE_KYC_RESULT_STATUS'));
export const fetchShareKycResultStatusSuccess = action<ShareKycStatus>(type('FETCH_SHARE_KYC_RESULT_STATUS_SUCCESS'));
export const fetchShareKycResultStatusFailed = action(type('FETCH_SHARE_KYC_RESULT_STATUS_FAILED'));

export const submitShareKycResultStatus = action<ShareKycStatus>(type('SUBMIT_SHARE_KYC_RESULT_STATUS'));
export const submitShareKycResultStatusSuccess = action<ShareKycStatus>(type('SUBMIT_SHARE_KYC_RESULT_STATUS_SUCCESS'));
export const submitShareKycResultStatusFailed = action(type('SUBMIT_SHARE_KYC_RESULT_STATUS_FAILED'));

/** Somebody came from this wallet. */
export const submitWalletAddress = action<string>(type('SUBMIT_WALLET_ADDRESS'));
/** It is no partner's. */
export const walletAddressRefused = action<string>(type('WALLET_ADDRESS_REFUSED'));
/** The servers didn't answer: they haven't noted it. */
export const walletAddressLost = action(type('WALLET_ADDRESS_LOST'));
/** The servers know the wallet, and it is a partner's. */
export const saveWalletAddress = action<string>(type('SAVE_WALLET_ADDRESS'));
