/** What the two people of a finished trade say about each other. */
export { ReceivedTradeFeedback } from './ReceivedTradeFeedback';
export { TradeFeedbackFormContainer } from './TradeFeedbackFormContainer';
