/*
 * Draws the reviews section: heading, ratings per site, then single reviews. ReviewInfoContainer
 * decides whether it appears at all.
 */
import { Reviews, SourceRatings, type SourceRatingsProps } from '@/features/company/public-reviews';
import type { PublicReview } from '@/features/company/public-reviews/records';
import { translate } from '@/i18n';
import { InfoText } from './InfoText';
import { LandingSection } from './LandingSection';

interface Props extends SourceRatingsProps {
  reviewItems: PublicReview[];
}

/**
 * All props but `reviewItems` pass straight to SourceRatings, so a prop added to
 * SourceRatingsProps needs no change here.
 */
export const ReviewInfoView = ({ reviewItems, ...ratings }: Props) => (
  <LandingSection testID="landing-reviews">
    <InfoText heading={translate('landing_reviews_title')} subHeading={translate('landing_reviews_text')} />
    <SourceRatings {...ratings} />
    <Reviews reviews={reviewItems} />
  </LandingSection>
);
