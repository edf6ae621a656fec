/** The way back to the trades that are open, from wherever somebody is. */
export { OpenTrades } from './OpenTrades';
