/*
 * Draws the review part of a landing page from its props alone: heading, ratings by source, then
 * the review cards. It fetches nothing.
 */
import { type ReviewCard, ReviewCards, SourceRatings, type SourceRatingsProps } from '@/company/public-reviews';
import { translate } from '@/i18n';
import { InfoText } from './InfoText';
import { LandingSection } from './LandingSection';

interface Props extends SourceRatingsProps {
  reviewItems: ReviewCard[];
}

/**
 * Whatever is not `reviewItems` goes on to `SourceRatings`, so a prop added to `Props` lands there
 * too.
 */
export const ReviewInfoView = ({ reviewItems, ...ratings }: Props) => (
  <LandingSection testID="landing-reviews">
    <InfoText heading={translate('landing_reviews_title')} subHeading={translate('landing_reviews_text')} />
    <SourceRatings {...ratings} />
    <ReviewCards reviews={reviewItems} />
  </LandingSection>
);
