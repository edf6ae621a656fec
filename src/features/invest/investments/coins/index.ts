/** The coins that can be invested in, with their prices of the last week. */
export { altcoinListFeature } from './feature';
export { isInvestmentRestricted } from './isInvestmentRestricted';
export { oneDayMetrics } from './metrics';
export { selectAltcoinListMap, useAltcoinListMap } from './slice';
