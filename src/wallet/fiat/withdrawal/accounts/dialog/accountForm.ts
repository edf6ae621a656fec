import {
  accountFieldsOf,
  accountProblems,
  getCountryCodesByCurrency,
  plainAccountNumber,
} from '@/core/payment-accounts';
import type { WithdrawalDetails } from '../../records';
import type { AccountKind } from '../actions';

export interface AccountForm {
  country_code: string;
  payment_details: WithdrawalDetails;
}

/** What the form begins with: nothing, or the account that is to be replaced. */
export const formOf = (
  { currency }: AccountKind,
  { payment_method: _, ...known }: WithdrawalDetails = {},
): AccountForm => ({
  country_code: getCountryCodesByCurrency(currency)[0] ?? '',
  payment_details: known,
});

/** What is wrong with each detail, in words. */
export function problemsOf({ country_code, payment_details }: AccountForm, withdrawalType: string) {
  const problems = accountProblems(accountFieldsOf(withdrawalType, country_code), payment_details, country_code);
  return Object.keys(problems).length > 0 ? { payment_details: problems } : {};
}

/** As the servers keep it. */
export const detailsOf = ({ payment_details }: AccountForm, payment_method: string): WithdrawalDetails => ({
  ...payment_details,
  payment_method,
  bank_account_number: plainAccountNumber(payment_details.bank_account_number ?? ''),
});
