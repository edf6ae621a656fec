/** One order that was placed in one step. */
import type { PageModule } from '@/navigation';
import { watchVantorixExpressDetail } from './routine';
import { vantorixExpressDetail } from './slice';

export { VantorixExpressDetail as default } from './VantorixExpressDetail';
export const features: PageModule['features'] = [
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
