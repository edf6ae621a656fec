import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { StyleSheet, View } from 'react-native';
import { ColorPalette } from '@/core/app-state';
import { ResultScreenName } from '@/forum/global-search/records';
import { COLORS } from '@/ui/kit/config/colors';
import type { ScreenParams } from '../screenParams';
import { BackToSearchResultButton } from './BackToSearchResultButton';
import { HeaderLeftAction } from './HeaderLeftAction';
import { TopIntercomButton } from './TopIntercomButton';
import { TopNotificationButton } from './TopNotificationButton';

/** The market's header: white on its front door, dark with a way back there on pages about one way to pay. */
export function getP2pTabHeader(
  params: Partial<ScreenParams> | undefined,
  isLoggedIn: boolean,
): BottomTabNavigationOptions {
  const adsRatesVisible = !String(params?.match?.params.type).includes('-via-');
  const color = adsRatesVisible ? COLORS.text800 : ColorPalette.WHITE;
  return {
    headerTitle: () => null,
    headerLeft: () => (
      <View style={styles.row}>
        <BackToSearchResultButton
          fromScreen={ResultScreenName.P2P_LANDING_SCREEN}
          color={adsRatesVisible ? 'text800' : 'white'}
        />
        <HeaderLeftAction adsRatesVisible={adsRatesVisible} />
      </View>
    ),
    headerRight: () => (
      <View style={[styles.row, styles.right]}>
        <TopIntercomButton color={color} />
        {isLoggedIn && <TopNotificationButton color={color} />}
      </View>
    ),
    headerStyle: { backgroundColor: adsRatesVisible ? ColorPalette.WHITE : ColorPalette.primaryDarkColor },
  };
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' }, right: { paddingRight: 6 } });
