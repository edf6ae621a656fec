/** Tells the exchange about a partner who did something wrong. */
export { TradeReport } from './TradeReport';
