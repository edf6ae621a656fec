/** The histories of a wallet: what moved in and out, and why. */
export { HISTORY_TYPES } from './history-list/historyTypes';
export { WalletHistory } from './WalletHistory';
