import { action } from '@/core/store/action';
import type { EarnDepositPage, EarnEntry, EarnWithdrawalPage } from '../records';

const type = (name: string) => `vantorix/earn/Transactions/${name}`;

export interface Wanted {
  earn_fund_id: string;
  page?: number;
}

export const loadEarnDeposits = action<Wanted>(type('LOAD_EARN_DEPOSITS'));
export const loadEarnDepositsSuccess = action<EarnDepositPage>(type('LOAD_EARN_DEPOSITS_SUCCESS'));
export const loadEarnDepositsError = action<{ message: string }>(type('LOAD_EARN_TRANSACTIONS_ERROR'));
export const subscribeEarnDepositsUpdates = action(type('SUBSCRIBE_EARN_DEPOSITS_UPDATES'));
export const unsubscribeEarnDepositsUpdates = action(type('UNSUBSCRIBE_EARN_DEPOSITS_UPDATES'));
export const updateEarnDeposits = action<EarnEntry>(type('UPDATE_EARN_DEPOSITS'));

export const loadEarnWithdrawals = action<Wanted>(type('LOAD_EARN_WITHDRAWALS'));
export const loadEarnWithdrawalsSuccess = action<EarnWithdrawalPage>(type('LOAD_EARN_WITHDRAWALS_SUCCESS'));
export const loadEarnWithdrawalsError = action<{ message: string }>(type('LOAD_EARN_WITHDRAWALS_ERROR'));
export const subscribeEarnWithdrawalsUpdates = action(type('SUBSCRIBE_EARN_WITHDRAWALS_UPDATES'));
export const unsubscribeEarnWithdrawalsUpdates = action(type('UNSUBSCRIBE_EARN_WITHDRAWALS_UPDATES'));
export const updateEarnWithdrawals = action<EarnEntry>(type('UPDATE_EARN_WITHDRAWALS'));
