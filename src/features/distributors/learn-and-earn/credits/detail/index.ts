/*
 * Offers the detail page to the navigation, with the feature and the words it needs.
 */
import type { PageModule } from '@/navigation';
import { creditsFeature } from '../feature';

export { CreditProgramDetailContainer as default } from './CreditProgramDetailContainer';
export const features: PageModule['features'] = [creditsFeature];
export const words: PageModule['words'] = ['distributors'];
