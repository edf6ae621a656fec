import { translate } from '@/i18n';
import { PublicReviews } from '../../public-reviews';
import { CountrySection } from './CountrySection';

/** What others write about us. */
export const BlockPress = () => (
  <CountrySection head={translate('landing_reviews_title')} testID="block-press">
    <PublicReviews />
  </CountrySection>
);
