/** What was agreed in a trade: amounts, price, fees, its number and when it began. */
export { IconWithCurrency, RowItem, RowItemLabel, RowItemValue, RowItemValueCurrency } from './RowItem';
export { TradeInfoContainer as TradeFacts } from './TradeInfoContainer';
export { TradeInfoStatusContainer } from './TradeInfoStatusContainer';
