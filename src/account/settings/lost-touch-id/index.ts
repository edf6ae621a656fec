/** For who has lost the phone that recognised them. */
import type { PageModule } from '@/navigation';
import { recoveryFeatures } from '../recovery';
import { touchIdFeature } from '../touch-id/feature';

export { LostTouchId as default } from './LostTouchId';

export const features = [touchIdFeature, ...recoveryFeatures];
export const words: PageModule['words'] = ['account', 'identity', 'statuses', 'trading'];
