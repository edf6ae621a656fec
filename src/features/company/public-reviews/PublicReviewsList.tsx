import { View } from 'react-native';
import { VCarousel } from '@/ui/classic/VCarousel';
import { cards } from './cards';
import { PublicReviewItem } from './PublicReviewItem';
import type { PublicReview } from './records';

/** One review after the other, for narrow screens. */
export const PublicReviewsList = ({ reviews }: { reviews: PublicReview[] }) => (
  <VCarousel testID="reviews-list" controls={false} hasDot>
    {reviews.map(review => (
      <View key={review.review_url} style={[cards.card, { minHeight: 190 }]}>
        <PublicReviewItem review={review} />
      </View>
    ))}
  </VCarousel>
);
