/** The user's trades by how they stand: where something has to be done now, and how long there is. */
export { refreshMyTrades } from './actions';
export { tradesListFeature } from './feature';
export { selectTradesEntry } from './slice';
export { TradesList } from './TradesList';
