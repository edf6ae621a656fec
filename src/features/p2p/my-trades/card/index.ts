/** What stands for one trade in a list, seen from one of its two sides. */
export { TradeFrame } from './TradeFrame';
export { TradeItem } from './TradeItem';
