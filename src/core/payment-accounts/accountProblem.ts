import { translate } from '@/i18n/translate';
import { isAccountNumber } from './accountNumber';
import { examplePhoneNumber, isPhoneNumber } from './phoneNumber';

/** A picture helps, but whoever pays can do without it. */
const OPTIONAL = ['alipay_qr_url'];

interface Rule {
  isRight(text: string, countryCode: string): boolean;
  /** What to do about it. */
  help(countryCode: string): string;
}

const asInTheBanksApp = () => translate('trade_check_account_number');

/** Details that have a form of their own. Anything else is a text. */
const rules: Record<string, Rule | undefined> = {
  bank_account_number: { isRight: isAccountNumber, help: asInTheBanksApp },
  // Banks compare it with the account's own: one letter is nobody's name.
  bank_account_name: { isRight: text => /\p{L}.*\p{L}/u.test(text) && !/[<>]/.test(text), help: asInTheBanksApp },
  phone_number: {
    isRight: isPhoneNumber,
    help: country => translate('account_check_phone', { example: examplePhoneNumber(country) }),
  },
  alipay_email: {
    isRight: text => /^[^\s@<>]+@[^\s@<>]+\.[^\s@<>.]{2,}$/.test(text),
    help: () => translate('account_check_email'),
  },
};
const plainText: Rule = { isRight: text => !/[<>]/.test(text), help: asInTheBanksApp };

/** Whether money can be sent to what stands there. */
export const isAccountDetail = (field: string, value: string, countryCode: string) =>
  (rules[field] ?? plainText).isRight(value.trim(), countryCode);

/** What is wrong with one detail of an account, in words. */
function accountProblem(field: string, value: string | undefined, countryCode: string): string | undefined {
  if (!value?.trim()) return OPTIONAL.includes(field) ? undefined : translate('input_required');
  return isAccountDetail(field, value, countryCode) ? undefined : (rules[field] ?? plainText).help(countryCode);
}

/** The same for a whole form, by field; empty when nothing is wrong. */
export const accountProblems = (fields: string[], values: Record<string, string | undefined>, countryCode: string) =>
  Object.fromEntries(
    fields.flatMap(field => {
      const problem = accountProblem(field, values[field], countryCode);
      return problem ? [[field, problem] as const] : [];
    }),
  );
