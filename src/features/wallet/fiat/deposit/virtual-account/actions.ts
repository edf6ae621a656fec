import { action } from '@/core/store/action';
import type { VirtualAccount } from './records';

const type = (name: string) => `vantorix/dashboard/wallets/fiat/deposit/virtual-deposit-account/${name}`;

/** Asks for the account number that the user alone pays to, by the currency's code. */
export const fetchVirtualDepositAccount = action<string>(type('FETCH_VIRTUAL_DEPOSIT_ACCOUNT'));
export const fetchVirtualDepositAccountSuccess = action<VirtualAccount>(type('FETCH_VIRTUAL_DEPOSIT_ACCOUNT_SUCCESS'));
export const fetchVirtualDepositAccountError = action<{ error: string }>(type('FETCH_VIRTUAL_DEPOSIT_ACCOUNT_ERROR'));
