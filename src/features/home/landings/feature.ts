import { publicReviewsFeature } from '@/features/company/public-reviews';
import { swapFormFeature } from '@/features/swap/quote/form/state';

/** What the pages of the markets bring: reviews, and a small swap form. */
export const landingFeatures = [publicReviewsFeature, swapFormFeature];
