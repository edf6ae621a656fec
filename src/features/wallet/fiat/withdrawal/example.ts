import type { FiatWithdrawal, FiatWithdrawalDetail } from './records';

/** An account that its owner has confirmed, for tests. */
export const payoutAccount = (fields: Partial<FiatWithdrawalDetail> = {}): FiatWithdrawalDetail => ({
  id: 1,
  status: 'active',
  details: {
    payment_method: 'bank_transfer',
    bank_name: 'Vietcombank',
    bank_account_number: '0071001234567',
    bank_account_name: 'TRAN THI LINH',
  },
  ...fields,
});

/** A withdrawal that has just been made. */
export const fiatWithdrawal = (fields: Partial<FiatWithdrawal> = {}): FiatWithdrawal => ({
  id: 9,
  user_id: 3,
  currency: 'VND',
  status: 'processing',
  fiat_amount: '2000000',
  withdrawal_type: 'bank_transfer',
  withdrawal_details: payoutAccount().details,
  created_at_timestamp: 1_800_000_000,
  cancellable: true,
  ...fields,
});
