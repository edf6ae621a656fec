/*
 * Builds the stack header options of the trading area in two looks: text800 on white while the
 * prices are visible, white on violet otherwise. The flag is fixed in the returned options, so a
 * change of it needs a new call.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { translate } from '@/i18n';
import { colorValue } from '@/ui/base/palette';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { NavBarButton } from './NavBarButton';
import { TopNotificationButton } from './TopNotificationButton';

interface Given {
  /** The area's front door is open, with its prices. */
  adsRatesVisible: boolean;
  onPressGoBack: () => void;
}

/** The header of the area in which people trade with each other. */
export function getBuySellTabHeader({ adsRatesVisible, onPressGoBack }: Given): NativeStackNavigationOptions {
  // Serves the buttons on both sides, and has to change together with the background in
  // headerStyle.
  const color = adsRatesVisible ? COLORS.text800 : COLORS.white;
  return {
    // The navigator passes the screen's title as children; when that is empty, the title component
    // falls back to the translated market name.
    headerTitle: ({ children }) => <BuySellTabHeaderTitle adsRatesVisible={adsRatesVisible} title={children} />,
    headerRight: () => <TopNotificationButton color={color} />,
    headerLeft: () => (
      <NavBarButton
        icon="nav-icon-home"
        color={color}
        label={translate('tab_home')}
        testID="nav-icon-home"
        onPress={onPressGoBack}
      />
    ),
    headerStyle: { backgroundColor: adsRatesVisible ? colorValue('white') : COLORS.violet1000 },
  };
}

const BuySellTabHeaderTitle = ({ adsRatesVisible, title }: { adsRatesVisible: boolean; title?: string }) => (
  <VText type="h6" color={adsRatesVisible ? 'text800' : 'white'} numberOfLines={1}>
    {title || translate('tab_market')}
  </VText>
);
