/** Everything that the user has in the pools, or had there. */
export { loadAmmPositions } from './actions';
export { liquidityHistoryFeature } from './feature';
export { LiquidityHistoryContainer } from './LiquidityHistoryContainer';
export { liquidityHistory } from './slice';
