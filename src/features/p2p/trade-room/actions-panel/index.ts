/** What one can do about a trade, and what belongs to the payment, as a part of the page. */
export { TradeActionsPanel } from './TradeActionsPanel';
