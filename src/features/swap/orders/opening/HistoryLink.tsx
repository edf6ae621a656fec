/*
 * Draws the link from the open orders to the page with their history.
 */
import { View } from 'react-native';
import { translate } from '@/i18n';
import { RootLink } from '@/ui/shared/RootLink';

export const HistoryLink = () => (
  <View>
    <RootLink to={{ type: 'root.swapHistory' }} isTarget>
      {translate('swap_history_title')}
    </RootLink>
  </View>
);
