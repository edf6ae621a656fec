import { View } from 'react-native';
import { PublicReviews } from '@/company/public-reviews';
import { translate } from '@/i18n';
import { CountrySection } from './CountrySection';

/** What others write about us. */
export const BlockPress = () => (
  <View testID="block-press">
    <CountrySection head={translate('landing_reviews_title')}>
      <PublicReviews />
    </CountrySection>
  </View>
);
