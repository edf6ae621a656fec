/*
 * Cuts the reviews into groups of four and makes each group a slide of the carousel.
 */
import { StyleSheet, View } from 'react-native';
import { VCarousel } from '@/ui/classic/VCarousel';
import { PublicReviewItem } from './PublicReviewItem';
import type { PublicReview } from './records';

/**
 * Tied to the column width of 25% below: if one changes, the other has to follow.
 */
const A_SLIDE = 4;

/**
 * The last slide takes what is left: nine reviews give ceil(9 / 4) = 3 slides with 4, 4 and 1. An
 * empty list gives no slide.
 */
const slidesOf = (reviews: PublicReview[]) =>
  Array.from({ length: Math.ceil(reviews.length / A_SLIDE) }, (_, at) =>
    reviews.slice(at * A_SLIDE, (at + 1) * A_SLIDE),
  );

/** Four reviews side by side, then the next four. */
export const PublicReviewsGrid = ({ reviews }: { reviews: PublicReview[] }) => (
  <VCarousel testID="reviews-list" controls={false} hasDot>
    {slidesOf(reviews).map((slide, at) => (
      <View key={at} testID="reviews-slide" style={styles.slide}>
        {slide.map(review => (
          <View key={review.review_url} style={styles.column}>
            <PublicReviewItem review={review} />
          </View>
        ))}
      </View>
    ))}
  </VCarousel>
);

const styles = StyleSheet.create({
  slide: { flexDirection: 'row', paddingVertical: 8 },
  column: { width: '25%', paddingHorizontal: 12 },
});
