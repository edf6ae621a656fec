import {
  accountFieldsOf,
  accountProblems,
  getCountryCodesByCurrency,
  plainAccountNumber,
} from '@/core/payment-accounts';

export type AccountDetails = Record<string, string | undefined>;

export interface AccountForm {
  country_code: string;
  payment_details: AccountDetails;
}

/** What the form begins with: what is known of the account, or the one that is to be replaced. */
export const formOf = (currency: string, { payment_method: _, ...known }: AccountDetails = {}): AccountForm => ({
  country_code: getCountryCodesByCurrency(currency)[0] ?? '',
  payment_details: known,
});

/** What is wrong with each detail, in words. */
export function problemsOf({ country_code, payment_details }: AccountForm, paymentMethod: string) {
  const problems = accountProblems(accountFieldsOf(paymentMethod, country_code), payment_details, country_code);
  return Object.keys(problems).length > 0 ? { payment_details: problems } : {};
}

/** As the servers keep it. */
export const detailsOf = ({ payment_details }: AccountForm): AccountDetails => ({
  ...payment_details,
  bank_account_number: plainAccountNumber(payment_details.bank_account_number ?? ''),
});
