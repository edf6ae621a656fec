import type { FiatDeposit } from './records';

/** A deposit that waits for its user's payment, for tests. */
export const fiatDeposit = (fields: Partial<FiatDeposit> = {}): FiatDeposit => ({
  id: 7,
  ref: 'D7K2Q9',
  status: 'ready',
  currency: 'vnd',
  fiat_amount: '2000000',
  memo: 'VX123456',
  from_bank_name: 'Vietcombank',
  payment_mode: 'local_bank',
  fiat_deposit_details: {
    bank_name: 'Vietcombank',
    bank_account_name: 'CTY TNHH VANTORIX',
    bank_account_number: '0071000912206',
  },
  money_sent: false,
  cancellable: true,
  has_appendix: false,
  created_at_timestamp: 1_800_000_000,
  ...fields,
});
