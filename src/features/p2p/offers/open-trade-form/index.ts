/** How much somebody wants to trade with an offer, up to the moment when the trade is opened. */
export { isFarFromMarket, ratioToMarket } from './marketPrice';
export { OpenTradeFormView } from './OpenTradeFormView';
export { SubmitTrade } from './SubmitTrade';
export { bothAmounts, type TypedAmount } from './tradeAmounts';
export { type OpenTradeForm, useOpenTradeForm } from './useOpenTradeForm';
