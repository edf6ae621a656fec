/*
 * Gives the page loader the fund landing as default export, with the feature and the word group it
 * needs.
 */
import { altcoinListFeature } from '@/features/invest/investments/coins';
import type { PageModule } from '@/navigation';

export { FundLandingView as default } from './FundLandingView';
export const features = [altcoinListFeature];
export const words: PageModule['words'] = ['home'];
