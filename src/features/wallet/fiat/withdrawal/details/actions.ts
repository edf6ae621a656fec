import { action } from '@/core/store/action';
import type { FiatWithdrawal } from '../records';

const inList = (name: string) => `vantorix/cryptoWallet/withdrawal/list/${name}`;
const type = (name: string) => `vantorix/cryptoWallet/withdrawal/details/${name}`;

type One = { id: number };

/** In the background, what is shown stays until there is an answer. */
export const loadWithdrawalDetail = action<One & { inBackground?: boolean; refreshingScreen?: string }>(
  inList('LOAD_FIAT_WITHDRAWAL_DETAIL'),
);
export const loadWithdrawalDetailSuccess = action<{ fiatWithdrawal: FiatWithdrawal }>(
  inList('LOAD_FIAT_WITHDRAWAL_DETAIL_SUCCESS'),
);
export const loadWithdrawalDetailError = action<{ message: string; isGone?: boolean }>(
  inList('LOAD_FIAT_WITHDRAWAL_DETAIL_ERROR'),
);

/** Takes the money back into the wallet. */
export const cancelFiatWithdrawal = action<One & { currency: string }>(type('CANCEL_FIAT_WITHDRAWAL'));
export const cancelFiatWithdrawalSuccess = action<FiatWithdrawal>(type('CANCEL_FIAT_WITHDRAWAL_SUCCESS'));
export const cancelFiatWithdrawalError = action<{ message: string }>(type('CANCEL_FIAT_WITHDRAWAL_ERROR'));

/** Follows one withdrawal live, for as long as its page is in front. */
export const subscribeFiatWithdrawalDetailChannel = action<One>(type('SUBSCRIBE_FIAT_WITHDRAWAL_DETAIL'));
export const unsubscribeFiatWithdrawalDetailChannel = action(type('UNSUBSCRIBE_FIAT_WITHDRAWAL_DETAIL'));
