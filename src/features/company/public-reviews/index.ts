/** What people say about us on other sites: the numbers of each site, and single reviews. */
export { publicReviewsFeature } from './feature';
export { PublicReviewItem } from './PublicReviewItem';
export { PublicReviews } from './PublicReviews';
export { pickWithRequiredStats } from './pickWithRequiredStats';
export { type ReviewCard, ReviewCards } from './ReviewCards';
export { Reviews } from './Reviews';
export { SourceRatings, type SourceRatingsProps } from './SourceRatings';
export { usePublicReviewItems, usePublicReviewMeta } from './slice';
