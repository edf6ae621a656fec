import type { Amount } from '@/core/amounts';

/** Money on its way into the wallet, by a payment outside the app. */
export interface FiatDeposit {
  id: number;
  status?: string;
  [field: string]: unknown;
}

/** A deposit as the server is asked for it. */
export interface FiatDepositForm {
  /** Lower case. */
  currency: string;
  fiat_amount: Amount;
  payment_method: string;
  from_bank_name?: string;
  /** The trade that is waiting for the money, and what it is about: both come back with the deposit. */
  source?: 'quick_trade' | 'instant_trade';
  sourceData?: Record<string, unknown>;
}
