/** The histories of a wallet: what moved in and out, and why. */
export { EntryRow } from './history-list/EntryRow';
export { HistoryRow } from './history-list/HistoryRow';
export { HISTORY_TYPES } from './history-list/historyTypes';
export { statusType, statusTypeV2 } from './statusType';
export { ChangeAmount } from './transactions/ChangeAmount';
export { getStateGoTransactionParams } from './transactions/getStateGoTransactionParams';
export { WalletHistory } from './WalletHistory';
