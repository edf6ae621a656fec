/** One step before a trade opens: what the trade is about, what is asked, and the way on. */
export { StepFrame } from './StepFrame';
export { TradeSummary } from './TradeSummary';
