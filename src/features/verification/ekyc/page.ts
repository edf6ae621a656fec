/** The page on which somebody proves who they are to a provider, or with the app's own camera. */
import type { PageModule } from '@/navigation';
import { ekycPageFeatures } from './feature';

export { AccountVerifyWithEKyc as default } from './provider/AccountVerifyWithEKyc';
export const features = ekycPageFeatures;
export const words: PageModule['words'] = ['verification', 'coreStatuses'];
export const scrolls = true;
