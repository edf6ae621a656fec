/** One fund, for every page whose address names it. */
export { earnFundDetailsFeature } from './feature';
export { useEarnFund } from './useEarnFund';
