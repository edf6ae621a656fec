import { pickWithRequiredStats, usePublicReviewItems, usePublicReviewMeta } from '@/features/company/public-reviews';
import { ReviewInfoView } from './ReviewInfoView';

/** Without a rating there is nothing to show: single reviews alone would look chosen. */
export function ReviewInfoContainer() {
  const pickedStats = pickWithRequiredStats(usePublicReviewMeta());
  const reviewItems = usePublicReviewItems();
  const statKeys = Object.keys(pickedStats);
  return statKeys.length > 0 && <ReviewInfoView {...{ statKeys, reviewItems, pickedStats }} />;
}
