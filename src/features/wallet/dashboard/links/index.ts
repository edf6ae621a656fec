/** Addresses outside the app: what a block explorer shows, and how friends are invited. */
export { addressLink, transactionLink } from '../explorer';
export { CoinTxLink } from './CoinTxLink';
export { formatLaeReferralLink, referralLink } from './referralLinks';
