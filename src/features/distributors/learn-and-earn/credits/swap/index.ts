/*
 * Offers the swap page to the navigation, with the same feature as the detail page.
 */
import type { PageModule } from '@/navigation';
import { creditsFeature } from '../feature';

export { CreditProgramSwapContainer as default } from './CreditProgramSwapContainer';
export const features: PageModule['features'] = [creditsFeature];
export const words: PageModule['words'] = ['distributors'];
