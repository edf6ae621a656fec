/** The histories of a wallet: what moved in and out, and why. */
export { WalletHistory } from './WalletHistory';
