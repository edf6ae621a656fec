/** One open position, and the way to apply for it. */
import type { PageModule } from '@/navigation';
import { jobItemsFeature } from '../feature';
import { jobItemDetailFeature } from './feature';

export { CareerDetailContainer as default } from './CareerDetailContainer';
export const features = [jobItemsFeature, jobItemDetailFeature];
export const words: PageModule['words'] = ['missions'];
