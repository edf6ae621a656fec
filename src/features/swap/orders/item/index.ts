/** One swap order in a list, with what its owner can do to it. */
export { swapItemFeature } from './feature';
export { SwapHistoryItem } from './SwapHistoryItem';
