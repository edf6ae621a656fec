/** Buying and selling a coin for the country's money in one step. */
import { marketFeature } from '@/core/market/feature';
import type { PageModule } from '@/navigation';
import { swapCreateFeature } from '@/swap/quote/create';
import { expressFeature } from '../feature';
import { orderNewsFeature } from '../orders/news';
import { recentOrdersFeature } from '../orders/recent/feature';

export { VantorixExpressHome as default } from './VantorixExpressHome';
/**
 * The phone verification page lists expressFeature too, and the order detail lists
 * orderNewsFeature, so a change to either reaches those pages.
 */
export const features: PageModule['features'] = [
  marketFeature,
  swapCreateFeature,
  expressFeature,
  recentOrdersFeature,
  orderNewsFeature,
];
/**
 * The order detail asks for the same words, and for fiatWallet besides.
 */
export const words: PageModule['words'] = ['banking', 'identity', 'phone', 'statuses', 'swap', 'tradeRoom', 'wallet'];
