/** All swap orders of the user. */
import { marketFeature } from '@/core/market/feature';
import type { PageModule } from '@/navigation';
import { swapCreateFeature } from '../../quote/create';
import { swapItemFeature } from '../item';
import { loadSwaps } from './actions';
import { swapHistoryFeature } from './feature';

export { SwapHistoryPage as default } from './SwapHistoryPage';
/**
 * The page needs more than its own feature: the alert reads the state of swap creation, and the
 * rows send follow and stop actions that the sagas of `swapItemFeature` handle.
 */
export const features: PageModule['features'] = [marketFeature, swapCreateFeature, swapItemFeature, swapHistoryFeature];
export const words: PageModule['words'] = [
  'swap',
  'navigationPhone',
  'coreStatuses',
  'p2pTrading',
  'p2pTradeRoom',
  'wallet',
];
/**
 * No page is given, so a refresh starts again at page 1.
 */
export const refresh: PageModule['refresh'] = (_, refreshingScreen) => loadSwaps({ refreshingScreen });
