/*
 * Puts the ratings of the sites above the single reviews, which are wrapping cards on a large
 * screen and a carousel otherwise. `withReviews` takes care of the request, loading and error. The
 * inner component gets no props and reads the results from the slice.
 */
import { StyleSheet, View } from 'react-native';
import { useLgScreen } from '@/ui/kit/config/screens';
import { cards } from './cards';
import { PublicReviewItem } from './PublicReviewItem';
import { PublicReviewsList } from './PublicReviewsList';
import { pickWithRequiredStats } from './pickWithRequiredStats';
import { SourceRatings } from './SourceRatings';
import { usePublicReviewItems, usePublicReviewMeta } from './slice';
import { withReviews } from './withReviews';

/** What people say about us on other sites: all of it at a glance where there is room. */
export const PublicReviews = withReviews(() => {
  // The meta is null until an answer has come. That gives an empty record here, and so no ratings.
  const pickedStats = pickWithRequiredStats(usePublicReviewMeta());
  const reviews = usePublicReviewItems();
  const isWide = useLgScreen();
  return (
    <View style={styles.block}>
      <SourceRatings statKeys={Object.keys(pickedStats)} pickedStats={pickedStats} />
      {isWide ? (
        <View style={cards.row}>
          {reviews.map(review => (
            <View key={review.review_url} style={[cards.card, cards.inRow]}>
              <PublicReviewItem review={review} />
            </View>
          ))}
        </View>
      ) : (
        <PublicReviewsList reviews={reviews} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({ block: { gap: 24 } });
