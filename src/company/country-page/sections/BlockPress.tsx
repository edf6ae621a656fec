import { PublicReviews } from '@/company/public-reviews';
import { translate } from '@/i18n';
import { CountrySection } from './CountrySection';

/** What others write about us. */
export const BlockPress = () => (
  <CountrySection head={translate('landing_reviews_title')} testID="block-press">
    <PublicReviews />
  </CountrySection>
);
