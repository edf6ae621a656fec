/*
 * Draws one review as a card that is a link as a whole: stars and date on top, then title, text
 * and author. Date and title are optional in the record, and their elements are left out when the
 * value is missing. Text and author are cut after three lines, so a long review cannot stretch its
 * card.
 */
import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/core/dates';
import { VText } from '@/ui/kit/VText';
import { ExternalLink } from '@/ui/shared/ExternalLink';
import type { PublicReview } from './records';
import { Stars } from './Stars';

/** What somebody wrote on another site. A press opens it there. */
export function PublicReviewItem({ review }: { review: PublicReview }) {
  const { review_url, score, published_at_timestamp, title, content, author_name } = review;
  return (
    <ExternalLink href={review_url} variant="base" block testID="review-card">
      <View style={styles.review}>
        <View style={styles.head}>
          <Stars score={score} />
          {published_at_timestamp && (
            <VText size={12} color="text600">
              {formatDate(published_at_timestamp)}
            </VText>
          )}
        </View>
        {title && (
          <VText size={14} bold>
            {title}
          </VText>
        )}
        <VText size={14} color="text700" numberOfLines={3}>
          {content}
        </VText>
        <VText size={12} color="text600" numberOfLines={3}>
          {author_name}
        </VText>
      </View>
    </ExternalLink>
  );
}

/**
 * With `space-between` the date goes to the far end of the line. Without a date the stars stay at
 * the start.
 */
const styles = StyleSheet.create({
  review: { gap: 8 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 16 },
});
