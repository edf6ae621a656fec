/*
 * Offers StitchLBARedirect as a page, with the deposit method features whose cancelling action it
 * dispatches.
 */
import type { PageModule } from '@/navigation';
import { depositMethodFeatures } from '../../deposit-method/feature';

export { StitchLBARedirect as default } from './StitchLBARedirect';
export const features: PageModule['features'] = depositMethodFeatures;
export const words: PageModule['words'] = ['wallet'];
