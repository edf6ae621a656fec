import type { FiatDeposit } from '../records';

/** What somebody looks for first when they pay. */
const FIRST = ['bank_account_number', 'bank_name', 'document_id_number', 'phone_number', 'bank_account_name'];
/** All that a payment from phone to phone needs. */
const PAGO_MOVIL = ['bank_name', 'document_id_number', 'phone_number'];

/** The names of what a banking app asks for, in the order in which people read it. */
export function namesOfRows({ currency, fiat_deposit_details }: FiatDeposit, depositMethod?: string) {
  const isOfThisMethod = (name: string) => {
    if (currency !== 'VES') return true;
    return depositMethod === 'pago_movil' ? PAGO_MOVIL.includes(name) : name !== 'phone_number';
  };
  const names = Object.keys(fiat_deposit_details ?? {})
    .filter(name => !name.startsWith('appendix_') && isOfThisMethod(name))
    .sort();
  return [
    ...FIRST.filter(name => names.includes(name)),
    'fiat_deposit_amount',
    'fiat_deposit_memo',
    ...names.filter(name => !FIRST.includes(name)),
  ];
}
