/**
 * How coins that were sent stand, withdrawals and gifts alike. A page that shows it has the words of "wallet" and
 * "statuses".
 */
export { SentCoinStatus } from './SentCoinStatus';
export { cameBack, isCancellable, isCoinGift, type SentCoin, standingOf } from './standingOf';
