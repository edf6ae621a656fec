import { getShowDelayMessage } from '@/core/payment-accounts';
import type { FiatDeposit } from '../records';

export const isToStanbic = ({ fiat_deposit_details }: FiatDeposit) =>
  fiat_deposit_details?.bank_name === 'Stanbic Bank';

/** Why a transfer that was made can take longer than minutes, in the words that stood beside the account. */
export function slowTransferOf(deposit: FiatDeposit) {
  const { payment_mode, from_bank_name, fiat_deposit_details, created_at_timestamp } = deposit;
  if (from_bank_name && from_bank_name === fiat_deposit_details?.bank_name) return undefined;
  if (isToStanbic(deposit)) return 'deposit_stanbic_notice_message';
  // After midnight, what was sent in the evening is still on its way.
  const isLate = [new Date(created_at_timestamp * 1000), new Date()].some(time => getShowDelayMessage(true, time));
  return payment_mode === 'local_bank' && isLate ? 'fiat_deposit_banks_rest' : undefined;
}
