import { translate } from '@/i18n';
import { DEFAULT_BANK_ICON, getBankIcon } from '../../bank-accounts/bankIcon';
import type { DepositOption } from './records';

const BANK_TRANSFER = 'local_bank';

/** A method as people read it: a transfer is named for the bank that receives it. */
export function translatedDepositText({ payment_method, display_name, transacting_name }: DepositOption) {
  if (payment_method === 'gtcollection') return translate('deposit_at_partner');
  return payment_method === BANK_TRANSFER ? display_name || transacting_name : payment_method;
}

/** What tells it from the other methods. */
export const getDepositValue = ({ payment_method, display_name, transacting_name }: DepositOption) =>
  payment_method === BANK_TRANSFER ? transacting_name || display_name : payment_method;

export function generateDataTestId({ payment_method, transacting_name }: DepositOption) {
  if (payment_method !== BANK_TRANSFER) return `btn-send-money-by-${payment_method}`;
  return `btn-send-money-to-${transacting_name?.replace(/\s/g, '') || 'unknown'}`;
}

export const getBankIconForMethod = ({ transacting_name, bank_name }: DepositOption) =>
  getBankIcon(transacting_name || bank_name) || DEFAULT_BANK_ICON;
