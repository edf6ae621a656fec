/*
 * Exports the page with the features and word groups it needs.
 */
import { publicReviewsFeature } from '@/features/company/public-reviews';
import type { PageModule } from '@/navigation';
import { handbookFeature } from '../handbook';
import { spinWheelFeature } from '../spin-wheel';

export { SpinToWinPage as default } from './SpinToWinPage';
/**
 * The reviews feature is needed by the rating section, which fetches and reads through it.
 */
export const features = [handbookFeature, publicReviewsFeature, spinWheelFeature];
export const words: PageModule['words'] = ['campaigns', 'company', 'homeLandings', 'verification'];
