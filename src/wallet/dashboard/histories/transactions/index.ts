/** The changes of a wallet: what moved, when and why, live. */
export { transactionHistoryFeature } from './feature';
export { TransactionHistory } from './TransactionHistory';
export { WalletHistoryTransactionItem } from './WalletHistoryTransactionItem';
