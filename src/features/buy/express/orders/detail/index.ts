/** One order that was placed in one step. */
import type { PageModule } from '@/navigation';
import { orderNewsFeature } from '../news';
import { watchVantorixExpressDetail } from './routine';
import { vantorixExpressDetail } from './slice';

export { VantorixExpressDetail as default } from './VantorixExpressDetail';
/**
 * The page listens for order news besides loading by itself, so that feature is listed along with
 * its own slice and routine. Without the routine a request would set the slice to loading and get
 * no answer.
 */
export const features: PageModule['features'] = [
  orderNewsFeature,
  { slices: [vantorixExpressDetail], routines: { watchVantorixExpressDetail } },
];
export const words: PageModule['words'] = [
  'buy',
  'walletMoney',
  'verification',
  'navigationPhone',
  'coreStatuses',
  'swap',
  'p2pTradeRoom',
  'wallet',
];
