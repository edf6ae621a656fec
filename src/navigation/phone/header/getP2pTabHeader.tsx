import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { StyleSheet, View } from 'react-native';
import { ResultScreenName } from '@/forum/global-search/records';
import { COLORS } from '@/ui/kit/config/colors';
import { Space } from '@/ui/kit/Space';
import type { ScreenParams } from '../screenParams';
import { BackToSearchResultButton } from './BackToSearchResultButton';
import { HeaderLeftAction } from './HeaderLeftAction';
import { HeaderMessages } from './HeaderMessages';
import { TopIntercomButton } from './TopIntercomButton';
import { TopNotificationButton } from './TopNotificationButton';

interface Given {
  /** Of the tab's screen. */
  params?: Partial<ScreenParams>;
  enabledNewHomePageMobile: boolean;
  isLoggedIn: boolean;
}

/** The market's header: white on its front door, dark with a way back there on pages about one way to pay. */
export function getP2pTabHeader({ params, enabledNewHomePageMobile, isLoggedIn }: Given): BottomTabNavigationOptions {
  const adsRatesVisible = !String(params?.match?.params.type).includes('-via-');
  const color = adsRatesVisible ? COLORS.text800 : COLORS.white;
  return {
    headerTitle: () => null,
    headerLeft: () => (
      <View style={styles.row}>
        <BackToSearchResultButton
          fromScreen={ResultScreenName.P2P_LANDING_SCREEN}
          color={adsRatesVisible ? 'text800' : 'white'}
        />
        <HeaderLeftAction adsRatesVisible={adsRatesVisible} />
        {!enabledNewHomePageMobile && (
          <>
            <Space horizontal size="2x" />
            <HeaderMessages />
          </>
        )}
      </View>
    ),
    headerRight: () => (
      <View style={[styles.row, styles.right]}>
        <TopIntercomButton color={color} />
        {isLoggedIn && <TopNotificationButton color={color} />}
      </View>
    ),
    headerStyle: { backgroundColor: adsRatesVisible ? COLORS.white : COLORS.violet1000 },
  };
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' }, right: { paddingRight: 6 } });
