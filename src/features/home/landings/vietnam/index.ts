/*
 * Exposes the Vietnamese landing, which registers the reviews feature its review section reads
 * from.
 */
import { publicReviewsFeature } from '@/features/company/public-reviews';
import type { PageModule } from '@/navigation';

export { VNMarketContainer as default } from './VNMarketContainer';
export const features = [publicReviewsFeature];
export const words: PageModule['words'] = ['homeLandings'];
