/** How the coin works, in the operator's own words. */
import { fragmentsFeature } from '@/features/company/fragments';
import type { PageModule } from '@/navigation';

export { ChainWhitepaperView as default } from './ChainWhitepaperView';
export const features: PageModule['features'] = [fragmentsFeature];
export const words: PageModule['words'] = [];
