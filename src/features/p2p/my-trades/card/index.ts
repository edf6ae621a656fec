/** The card that stands for one trade in a list, seen from one of its two sides. */
export { TradeItem } from './TradeItem';
