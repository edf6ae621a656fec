/** For who has lost the phone that recognised them. */
import type { PageModule } from '@/navigation';
import { recoveryFeatures } from '../recovery';
import { touchIdFeatures } from '../touch-id/feature';

export { LostTouchId as default } from './LostTouchId';

export const features = [...touchIdFeatures, ...recoveryFeatures];
export const words: PageModule['words'] = ['account', 'verification', 'coreStatuses', 'p2pTrading'];
