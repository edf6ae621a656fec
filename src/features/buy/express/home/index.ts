/** Buying and selling a coin for the country's money in one step. */
import { marketFeature } from '@/core/market/feature';
import { swapCreateFeature } from '@/features/swap/quote/create';
import type { PageModule } from '@/navigation';
import { expressFeature } from '../feature';
import { orderNewsFeature } from '../orders/news';
import { recentOrdersFeature } from '../orders/recent/feature';

export { VantorixExpressHome as default } from './VantorixExpressHome';
/**
 * The coin list's feature isn't among these: CurrencyOfField adds it when its popup is loaded.
 */
export const features: PageModule['features'] = [
  marketFeature,
  swapCreateFeature,
  expressFeature,
  recentOrdersFeature,
  orderNewsFeature,
];
/**
 * The words the page itself needs; 'home' and 'p2pTrading' are loaded together with the coin popup
 * instead.
 */
export const words: PageModule['words'] = [
  'buy',
  'verification',
  'navigationPhone',
  'coreStatuses',
  'swap',
  'p2pTradeRoom',
  'wallet',
];
