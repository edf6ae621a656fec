import { Pressable } from 'react-native';
import { usePageLink } from '@/core/location/pageLink';
import { translate } from '@/i18n';
import { touchTarget } from '@/ui/base/touchTarget';
import { Icon } from '@/ui/kit/Icon';

/** To the page that tells people when this coin costs what they wait for. */
export const PriceAlertLink = ({ coin }: { coin: string }) => (
  <Pressable
    {...usePageLink({ type: 'root.priceAlert', payload: { mode: 'home' }, query: { coin } })}
    accessibilityLabel={translate('menu_price_alerts')}
    style={touchTarget(20)}
  >
    <Icon name="bell" size={20} color="primaryA" />
  </Pressable>
);
