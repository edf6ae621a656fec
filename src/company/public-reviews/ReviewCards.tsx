/*
 * Shows reviews as cards that wrap into as many columns as fit. A card leaves out what its review
 * lacks, as a chosen review may have no score, title, author or date.
 */
import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/core/dates';
import { VImage } from '@/ui/components/VImage';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import type { PublicReview } from './records';
import { Stars } from './Stars';

/** A review from a site, or one that the operator has chosen. */
export interface ReviewCard extends Partial<PublicReview> {
  /**
   * The one field that must be there; the rest of a review is optional.
   */
  content: string;
  /** Path of the writer's picture. */
  avatar?: string;
}

/** What people wrote, in their own words. */
export const ReviewCards = ({ reviews }: { reviews: ReviewCard[] }) => (
  <View style={styles.cards}>
    {reviews.map(review => (
      <Card key={review.review_url ?? review.title} {...review} />
    ))}
  </View>
);

/**
 * The score is compared with undefined, so a score of 0 still gets its row of stars. Author and
 * date are joined by a dot if both are there, and either stands alone without one.
 */
const Card = ({ avatar, score, title, content, author_name, published_at_timestamp }: ReviewCard) => (
  <View testID="review-card" style={styles.card}>
    {avatar && <VImage src={avatar} width={48} height={48} borderRadius={24} />}
    {score !== undefined && <Stars score={score} />}
    {title && <VText type="h6">{title}</VText>}
    <VText color="text700">{content}</VText>
    <VText type="l4" color="text500">
      {[author_name, published_at_timestamp && formatDate(published_at_timestamp)].filter(Boolean).join(' · ')}
    </VText>
  </View>
);

/**
 * Cards start at 300 wide and grow to fill their row: in a row of 700, two cards with a gap of 12
 * become 344 each.
 */
const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  card: {
    flexGrow: 1,
    flexBasis: 300,
    gap: 8,
    padding: 16,
    borderWidth: 1,
    borderColor: COLORS.gray200,
    borderRadius: 4,
    backgroundColor: COLORS.white,
  },
});
