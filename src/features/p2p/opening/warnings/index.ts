/** What somebody is told or asked right before a trade opens. */
export { AcceptSlowTradeForm } from './AcceptSlowTradeForm';
export { AskTransferBank } from './AskTransferBank';
export { PreTradeWarnings } from './PreTradeWarnings';
export { isPaidFromWallet } from './pointsToKnow';
