import type { CoinTransaction } from '../histories/transactions/records';
import type { HistoryEntry, HistoryQuestion } from './actions';
import { DepositWithdrawalRow } from './DepositWithdrawalRow';
import { COIN_HISTORY_TYPES } from './historyTypes';
import type { DepositWithdrawalHistoryItem } from './records';
import { TransactionHistoryItem } from './TransactionHistoryItem';

/** Each kind of history has entries of its own. */
export const CoinDetailHistoryItem = ({ entry, historyType, ...wallet }: HistoryQuestion & { entry: HistoryEntry }) =>
  historyType === COIN_HISTORY_TYPES.transaction ? (
    <TransactionHistoryItem transaction={entry as CoinTransaction} currency={wallet.currency} />
  ) : (
    <DepositWithdrawalRow {...wallet} entry={entry as DepositWithdrawalHistoryItem} />
  );
