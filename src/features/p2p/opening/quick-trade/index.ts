/** Buying or selling an amount in a few presses: the best offers for it, the exchange's own, and the last question. */
export { FiatDepositQuickTradeLoader } from './FiatDepositQuickTradeLoader';
