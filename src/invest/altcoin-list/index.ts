/** The coins that can be invested in, with their prices of the last week. */
export { altcoinListFeature } from './feature';
export { useAltcoinListMap } from './slice';
