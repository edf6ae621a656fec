import type { Amount } from '@/core/amounts';
import type { SubPayment } from '../../fiat/withdrawal/records';

/** One of the latest deposits and withdrawals of a wallet. */
export interface DepositWithdrawalHistoryItem {
  /** Of the deposit or withdrawal: each of them counts for itself. */
  id: number;
  /** Everything that is no withdrawal is a deposit. */
  type: 'withdrawal' | 'deposit' | (string & {});
  status: string;
  /** Unix seconds. */
  created_at_timestamp: number;
  // Of coins
  coin_amount?: Amount;
  coin_address?: string;
  /** When they went to another user. */
  receiver_username?: string;
  // Of a country's money
  fiat_amount?: Amount;
  /** Of a deposit: what reached the wallet, or what goes back. */
  settled_amount?: Amount;
  /** Of a deposit: its owner said that they paid. */
  money_sent?: boolean;
  ref?: string;
  /** Of a large withdrawal: the parts in which it is sent. */
  sub_payments?: SubPayment[];
  /** Of a withdrawal: the trade in which another user pays it out. */
  trade_ref?: string;
}
