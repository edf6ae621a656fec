import { getCountryCodesByCurrency, isAccountNumber, plainAccountNumber } from '@/core/payment-accounts';
import { translate } from '@/i18n';
import type { Appendix, FiatDeposit } from '../records';

/** What the user enters. What can be chosen and uploaded stands beside the account that they paid from. */
export interface ProofForm {
  pay_via: string;
  payment_receipt: string;
  payment_details: Record<string, string | undefined>;
}

export const emptyProof: ProofForm = { pay_via: '', payment_receipt: '', payment_details: {} };

const ACCOUNT = ['bank_account_number', 'bank_account_name'];

/** What proves a payment, by the way in which it was made. */
const OF_CHANNEL: Record<string, string[]> = {
  mobile_banking: ACCOUNT,
  ibank: ACCOUNT,
  mpesa: ['sending_phone_number'],
  ussd: ['sending_phone_number'],
  cash_deposit: ['payment_receipt'],
  other_bank: ['payment_receipt'],
};

/** All ways to pay, for a country that names none. */
export const CHANNELS = [...Object.keys(OF_CHANNEL), 'internal_bank'];

/** Everything that the proof of this deposit has to say. */
export const proofFields = ({ required_appendix_fields = [] }: FiatDeposit, { pay_via }: ProofForm) => [
  ...new Set([...required_appendix_fields, ...(OF_CHANNEL[pay_via] ?? [])]),
];

const isChosen = (field: string): field is 'pay_via' | 'payment_receipt' =>
  field === 'pay_via' || field === 'payment_receipt';
const isAccount = (field: string) => field === 'bank_account_number' || field === 'sending_account_number';

/** A phone number may be typed as people write it: "+84 912 345 678". */
function entered(form: ProofForm, field: string) {
  const text = (isChosen(field) ? form[field] : form.payment_details[field])?.trim() ?? '';
  return field === 'sending_phone_number' ? text.replace(/^\+|[\s().-]/g, '') : text;
}

function problemOf(field: string, value: string, currency: string) {
  if (!value) return translate('input_required');
  // Nobody says at which bank of the country the account is.
  if (isAccount(field) && !getCountryCodesByCurrency(currency).some(country => isAccountNumber(value, country)))
    return translate('invalid_bank_account_number');
  if (field === 'sending_phone_number' && !/^\d{9,14}$/.test(value)) return translate('input_invalid_format');
  return undefined;
}

/** What is wrong with a proof, where the form shows it. */
export function validate(form: ProofForm, deposit: FiatDeposit) {
  const problems = proofFields(deposit, form).flatMap(field => {
    const problem = problemOf(field, entered(form, field), deposit.currency);
    return problem ? [[field, problem] as const] : [];
  });
  const payment_details = Object.fromEntries(problems.filter(([field]) => !isChosen(field)));
  return {
    ...Object.fromEntries(problems.filter(([field]) => isChosen(field))),
    ...(Object.keys(payment_details).length > 0 && { payment_details }),
  };
}

/** The proof as the server takes it: nothing of a way that was chosen before. Some countries also name the bank. */
export const pullAppendixData = (form: ProofForm, deposit: FiatDeposit): Appendix =>
  Object.fromEntries(
    [...proofFields(deposit, form), 'bank_name'].flatMap(field => {
      const value = entered(form, field);
      return value ? [[field, isAccount(field) ? plainAccountNumber(value) : value]] : [];
    }),
  );
