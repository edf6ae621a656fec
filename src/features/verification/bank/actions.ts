import { action } from '@/core/store/action';
import type { BankVerificationAnswer, BankVerificationValues, SupportedBank } from './records';

const type = (name: string) => `vantorix/account/verify/bank_verification/${name}`;

export const fetchSupportedBanks = action(type('FETCH_SUPPORTED_BANKS'));
export const fetchSupportedBanksSuccess = action<SupportedBank[]>(type('FETCH_SUPPORTED_BANKS_SUCCESS'));
export const fetchSupportedBanksError = action<string>(type('FETCH_SUPPORTED_BANKS_ERROR'));

export const loadCurrentBankVerifications = action(type('LOAD_CURRENT_BANK_VERIFICATIONS'));
export const loadCurrentBankVerificationsError = action<string>(type('LOAD_CURRENT_BANK_VERIFICATIONS_ERROR'));

export const verifyBankAccount = action<BankVerificationValues>(type('VERIFY_BANK_ACCOUNT'));
export const verifyBankAccountError = action<string>(type('VERIFY_BANK_ACCOUNT_ERROR'));

/** How the verification stands: as it was asked for, as the answer to a try, or because something was decided. */
export const bankVerificationChanged = action<BankVerificationAnswer>(type('BANK_VERIFICATION_CHANGED'));

/** Each page that follows the changes has a name, and ends its own following alone. */
export const subscribeBankVerificationChanges = action<string>(type('SUBSCRIBE_BANK_VERIFICATION_CHANGES'));
export const unsubscribeBankVerificationChanges = action<string>(type('UNSUBSCRIBE_BANK_VERIFICATION_CHANGES'));
