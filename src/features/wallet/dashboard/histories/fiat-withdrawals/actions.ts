/*
 * Names what can happen to the list of withdrawals: loading, cancelling, live news and the change
 * of an account. Views dispatch the requests, the routine answers with the success and error
 * actions, and the slice listens to both kinds.
 */
import { action } from '@/core/store/action';
import type { FiatWithdrawal, FiatWithdrawalPage } from '../../../fiat/withdrawal/records';

const type = (name: string) => `vantorix/cryptoWallet/withdrawal/list/${name}`;

/** Takes the money back into the wallet. */
export const cancelFiatWithdrawal = action<{ id: number; currency: string }>(type('CANCEL_FIAT_WITHDRAWAL'));
/**
 * Carries the withdrawal as the server returns it, so the row can change without a reload.
 */
export const cancelFiatWithdrawalSuccess = action<FiatWithdrawal>(type('CANCEL_FIAT_WITHDRAWAL_SUCCESS'));
/**
 * The id is enough to release the row; the routine shows the message itself.
 */
export const cancelFiatWithdrawalError = action<{ id: number }>(type('CANCEL_FIAT_WITHDRAWAL_ERROR'));
export const loadFiatWithdrawals = action<{ page?: number; currency: string }>(type('LOAD_FIAT_WITHDRAWALS'));
export const loadFiatWithdrawalsSuccess = action<FiatWithdrawalPage>(type('LOAD_FIAT_WITHDRAWALS_SUCCESS'));
export const loadFiatWithdrawalsError = action(type('LOAD_FIAT_WITHDRAWALS_ERROR'));
export const subscribeFiatWithdrawalChannel = action(type('SUBSCRIBE_FIAT_WITHDRAWAL_CHANNEL'));
export const unsubscribeFiatWithdrawalChannel = action(type('UNSUBSCRIBE_FIAT_WITHDRAWAL_CHANNEL'));
/** A withdrawal came, or stands differently now. */
export const updateFiatWithdrawal = action<FiatWithdrawal>(type('UPDATE_FIAT_WITHDRAWAL'));

/** Its user chooses another account to be paid to. */
export const openUpdateFiatWithdrawalDialog = action<{ editingWithdrawalDetails: number }>(
  type('OPEN_UPDATE_FIAT_WITHDRAWAL_DIALOG'),
);
/**
 * Ends the choice without a new account. The slice treats the closing of the account dialog in the
 * same way.
 */
export const cancelUpdateFiatWithdrawal = action(type('CANCEL_UPDATE_FIAT_WITHDRAWAL'));
