/** The liquidity pools, to look through and to choose from. */
export { loadAmmPools } from './actions';
export { poolListFeature } from './feature';
export { PoolListContainer } from './PoolListContainer';
export { poolListSlice } from './slice';
