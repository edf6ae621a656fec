/** Placing a swap, of whatever kind and from whatever page: once, and with its outcome for the alert. */
export { swapCreateFeature } from './feature';
export { refusalOf } from './refusalOf';
export { renderAlert } from './renderAlert';
export {
  selectSwapCreateError,
  selectSwapCreateHavePriceData,
  selectSwapCreatePriceData,
  selectSwapCreating,
  selectSwapIsProcessing,
  swapCreateSlice,
} from './slice';
