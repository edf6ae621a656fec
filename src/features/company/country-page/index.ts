/** A country's own page: what this is, what coins cost there, and answers for whoever found us by a question. */

import type { PageModule } from '@/navigation';
import { publicReviewsFeature } from '../public-reviews';
import { sublandingPageFeature } from './feature';

export { SubLandingContainer as default } from './SubLandingContainer';

export const features = [sublandingPageFeature, publicReviewsFeature];
export const words: PageModule['words'] = ['company', 'homeLandings'];
