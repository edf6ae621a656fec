/** The trade room: one trade, followed live from its opening until the coin is in the wallet. */
export { tradeFeature } from './feature';
export * from './model';
export { mostUrgentFirst, ownTask } from './now/ownTask';
export { nextDeadline } from './now/situation';
export { useOwnTask } from './now/useOwnTask';
export { useFreshOpenTrades } from './open-trades/slice';
export { TradePopup } from './popups/TradePopup';
export { now as heardNow } from './routines/trades';
export { watchTrade } from './routines/watchTrade';
export * from './state';
export { useTrade, useTradeMessages } from './useTrade';
