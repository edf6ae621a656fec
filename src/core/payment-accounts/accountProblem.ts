import { translate } from '@/i18n/translate';
import { isAccountNumber } from './accountNumber';

/** A picture helps, but whoever pays can do without it. */
const OPTIONAL = ['alipay_qr_url'];

/** What is wrong with one detail of an account, in words: money is sent to whatever stands there. */
function accountProblem(field: string, value: string | undefined, countryCode: string): string | undefined {
  const text = value?.trim();
  if (!text) return OPTIONAL.includes(field) ? undefined : translate('input_required');
  const isRight = field === 'bank_account_number' ? isAccountNumber(text, countryCode) : !/[<>]/.test(text);
  return isRight ? undefined : translate('trade_check_account_number');
}

/** The same for a whole form, by field; empty when nothing is wrong. */
export const accountProblems = (fields: string[], values: Record<string, string | undefined>, countryCode: string) =>
  Object.fromEntries(
    fields.flatMap(field => {
      const problem = accountProblem(field, values[field], countryCode);
      return problem ? [[field, problem] as const] : [];
    }),
  );
