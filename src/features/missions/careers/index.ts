/** The operator's open positions, in an older drawing and a newer one. */
import type { PageModule } from '@/navigation';
import { jobItemsFeature } from './feature';

export { CareersContainer as default } from './CareersContainer';
export const features = [jobItemsFeature];
export const words: PageModule['words'] = ['company', 'missions', 'navigationPhone'];
