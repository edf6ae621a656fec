/** Quotes for swaps: what one coin gives of another. */
export { useCalculatedDestinationSwapAmmRate, usePoolStates } from './poolRates';
export { DEFAULT_DESTINATION_COIN, regenerateDestinationCoinIfConflict, SWAP_BACK_PAGES } from './swapLinks';
