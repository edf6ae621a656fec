/** What the swap form holds, from its opening to the quote that is confirmed. */
export { selectDestinations, selectSources } from './destinations';
export { FormQuote } from './FormQuote';
export { swapFormFeature } from './feature';
export * from './selectors';
export { swapFormSlice } from './slice';
export { useNextUser } from './useNextUser';
export { useSwapMarket } from './useSwapMarket';
