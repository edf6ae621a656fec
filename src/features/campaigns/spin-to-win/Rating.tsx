/*
 * Asks for the public reviews when mounted and shows the first of them from the store, two per
 * step.
 */
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { PublicReviewItem, usePublicReviewItems } from '@/features/company/public-reviews';
import { fetchPublicReviews } from '@/features/company/public-reviews/actions';
import { translate } from '@/i18n';
import { Box } from '@/ui/kit/Box';
import { CampaignSection, Cards } from '../landing';

/**
 * An upper bound: ten reviews give six cards, four give four.
 */
const SHOWN = 6;

/** What people have written about us elsewhere. */
export function Rating() {
  const dispatch = useDispatch();
  const ratings = usePublicReviewItems().slice(0, SHOWN);
  useEffect(() => void dispatch(fetchPublicReviews()), [dispatch]);
  // Covers the time before the answer as well as an empty answer, so no heading stands over
  // nothing. It must stay below the hooks, which have to run on every render.
  if (ratings.length === 0) return null;
  return (
    <CampaignSection title={translate('spin_trusted_title')} text={translate('spin_trusted_text')}>
      <Cards step={2}>
        {ratings.map(review => (
          <Box key={review.review_url} variant="white" padding="4x" borderColor="gray200" style={{ flexGrow: 1 }}>
            <PublicReviewItem review={review} />
          </Box>
        ))}
      </Cards>
    </CampaignSection>
  );
}
