import { View } from 'react-native';
import { translate } from '@/i18n';
import { Box } from '@/ui/kit/Box';
import { VText } from '@/ui/kit/VText';
import type { OfferRecord } from '../../records';

/** What the owner asks of those who trade with them. */
export const TermsOfTrade = ({ offer }: { offer: OfferRecord }) => (
  <View style={{ gap: 8 }} testID="offer-terms">
    <VText heading={2} bold>
      {translate('trade_terms_of', { username: offer.username })}
    </VText>
    <Box backgroundColor="gray100" padding="3x">
      <VText>{offer.terms_of_trade}</VText>
    </Box>
  </View>
);
