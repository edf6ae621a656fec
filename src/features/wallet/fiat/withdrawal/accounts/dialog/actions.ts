import type { Amount } from '@/core/amounts';
import { action } from '@/core/store/action';
import type { FiatWithdrawalDetail, WithdrawalDetails } from '../../records';

const type = (name: string) =>
  `vantorix/dashboard/wallets/fiat/withdrawal/wizard/account-list/create-account-dialog/${name}`;

export const openCreateDialog = action(type('OPEN_CREATE_DIALOG'));
export const closeCreateDialog = action(type('CLOSE_CREATE_DIALOG'));

/** Saves an account to which the user wants to be paid out. */
export const createAccount = action<{
  fiatWithdrawalDetail: { currency: string; fiat_withdrawal_details: WithdrawalDetails };
  /** What was typed already: it is there again after the account's confirmation. */
  fiatAmount?: Amount;
}>(type('CREATE_ACCOUNT'));
export const createSuccess = action<{ fiatWithdrawalDetail: FiatWithdrawalDetail }>(type('CREATE_SUCCESS'));
export const createError = action<{ message: string }>(type('CREATE_ERROR'));

/** Sends a withdrawal that was made already to another account. */
export const updateWithdrawalDetails = action<{
  fiatWithdrawalId: number;
  withdrawalDetails: { currency: string; withdrawal_details: WithdrawalDetails };
  /** It is withdrawn anew if the account has to be confirmed first. */
  fiatAmount?: Amount;
}>(type('UPDATE_WITHDRAWAL_DETAILS'));
export const updateWithdrawalDetailsSuccess = action<{ withdrawalDetails: WithdrawalDetails }>(
  type('UPDATE_WITHDRAWAL_DETAILS_SUCCESS'),
);
export const updateWithdrawalDetailsError = action<{ message: string }>(type('UPDATE_WITHDRAWAL_DETAILS_ERROR'));

/** The new account can be used: the list is asked to choose it. */
export const forceAutoSelectBankIfPossible = action(type('FORCE_AUTO_SELECT_BANK_IF_POSSIBLE'));
export const forceAutoSelectBankIfPossibleComplete = action(type('FORCE_AUTO_SELECT_BANK_IF_POSSIBLE_COMPLETE'));
