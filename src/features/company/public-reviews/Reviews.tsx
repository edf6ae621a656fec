import { useLgScreen } from '@/ui/kit/config/screens';
import { PublicReviewsGrid } from './PublicReviewsGrid';
import { PublicReviewsList } from './PublicReviewsList';
import type { PublicReview } from './records';

/** Reviews to leaf through, as many at a time as the screen has room for. */
export const Reviews = ({ reviews }: { reviews: PublicReview[] }) =>
  useLgScreen() ? <PublicReviewsGrid reviews={reviews} /> : <PublicReviewsList reviews={reviews} />;
