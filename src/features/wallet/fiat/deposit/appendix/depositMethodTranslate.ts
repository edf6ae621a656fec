import { fieldLabel, getBankInfoByCountryAndName } from '@/core/payment-accounts';
import { translate } from '@/i18n';

interface Bank {
  bankName?: string;
  countryCode?: string;
}

/** A way to pay, as people call it. Some are named after the bank that receives the money. */
export function depositMethodTranslate(method: string, { bankName = '', countryCode = '' }: Bank) {
  if (method === 'cash_deposit') return translate('offer_payment_method_cash_deposit');
  if (method === 'other_bank') return translate('deposit_other_bank', { bankName });
  if (method === 'internal_bank') return getBankInfoByCountryAndName(countryCode, bankName)?.custom_name ?? bankName;
  return fieldLabel(`deposit_${method}`);
}
