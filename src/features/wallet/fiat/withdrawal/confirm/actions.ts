import { action } from '@/core/store/action';
import type { FiatWithdrawalRequest } from '../records';

const type = (name: string) => `vantorix/dashboard/wallets/fiat/withdrawal/wizard/confirm/${name}`;

/** Takes the money out: from here on it is set aside. */
export const confirmFiatWithdrawal = action<FiatWithdrawalRequest>(type('CONFIRM_FIAT_WITHDRAWAL'));
export const confirmFiatWithdrawalSuccess = action(type('CONFIRM_FIAT_WITHDRAWAL_SUCCESS'));
export const confirmFiatWithdrawalError = action(type('CONFIRM_FIAT_WITHDRAWAL_ERROR'));

/** The same, but another user sends the money. */
export const prepareAwaitingFiatWithdrawal = action<FiatWithdrawalRequest>(type('PREPARE_AWAITING_FIAT_WITHDRAWAL'));
export const prepareAwaitingFiatWithdrawalSuccess = action(type('PREPARE_AWAITING_FIAT_WITHDRAWAL_SUCCESS'));
export const prepareAwaitingFiatWithdrawalError = action(type('PREPARE_AWAITING_FIAT_WITHDRAWAL_ERROR'));
