/*
 * Requests the public reviews on mount and draws the source ratings, with the single reviews below
 * them, from what the hooks return. The ratings decide about the whole section: without a picked
 * stat the reviews are not drawn either.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import {
  pickWithRequiredStats,
  Reviews,
  SourceRatings,
  usePublicReviewItems,
  usePublicReviewMeta,
} from '@/features/company/public-reviews';
import { fetchPublicReviews } from '@/features/company/public-reviews/actions';
import { translate } from '@/i18n';
import { Container } from '@/ui/base/Container';
import { VText } from '@/ui/kit/VText';

/** What people say about the exchange elsewhere. Without ratings nothing stands here: single reviews would look chosen. */
export function HomePublicReview() {
  const dispatch = useDispatch();
  const pickedStats = pickWithRequiredStats(usePublicReviewMeta());
  const reviews = usePublicReviewItems();
  const statKeys = Object.keys(pickedStats);
  // Has to stand above the early return. With no ratings yet the section draws nothing, and it is
  // this request that can bring them.
  useEffect(() => void dispatch(fetchPublicReviews()), [dispatch]);
  if (statKeys.length === 0) return null;
  return (
    <Container>
      <View style={styles.section}>
        <VText heading={2} type="h3">
          {translate('landing_reviews_title')}
        </VText>
        <SourceRatings statKeys={statKeys} pickedStats={pickedStats} />
        <Reviews reviews={reviews} />
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({ section: { gap: 24, paddingTop: 32 } });
