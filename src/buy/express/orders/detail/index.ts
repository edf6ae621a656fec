/** One order that was placed in one step. */
import type { PageModule } from '@/navigation';
import { orderNewsFeature } from '../news';
import { watchVantorixExpressDetail } from './routine';
import { vantorixExpressDetail } from './slice';

export { VantorixExpressDetail as default } from './VantorixExpressDetail';
/**
 * This page's own slice and routine are joined here inline, next to the order news that the
 * express home page lists as well.
 */
export const features: PageModule['features'] = [
  orderNewsFeature,
  { slices: [vantorixExpressDetail], routines: { watchVantorixExpressDetail } },
];
export const words: PageModule['words'] = [
  'banking',
  'fiatWallet',
  'identity',
  'phone',
  'statuses',
  'swap',
  'tradeRoom',
  'wallet',
];
