/** The changes of a wallet: what moved, when and why, live. */
export { transactionHistoryFeature } from './feature';
export { operationName } from './operationName';
export { TransactionHistory } from './TransactionHistory';
export { WalletHistoryTransactionItem } from './WalletHistoryTransactionItem';
