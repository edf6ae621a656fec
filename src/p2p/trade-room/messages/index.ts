/** What the two people of a trade write to each other. */
export { TradeThread } from './TradeThread';
