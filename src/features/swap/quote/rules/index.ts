/** What holds for every swap, whoever shows it: limits, what is offered first, what is switched on. */
export { formattedPriceImpactPercentage } from '../priceImpactText';
export {
  DEFAULT_DESTINATION_COIN,
  generateSwapUrlQuery,
  regenerateDestinationCoinIfConflict,
  SWAP_BACK_PAGES,
} from '../swapLinks';
export * from './constants';
export { selectAmmOnlySourceCoins } from './poolOnlyCoins';
export { getSwapStatusVariant } from './swapStatusVariant';
export { getCampaignCashbackEnabled, selectAmmLimitOrderEnabled } from './switches';
