/** What was agreed in a trade: amounts, price, fees, its number and when it began. */
export { TradeFacts } from './TradeFacts';
