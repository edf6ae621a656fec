/*
 * Builds the header options of the market tab, with text800 on white in every case. The two flags
 * decide about content alone: the new design drops the operator's messages on the left, and
 * signing in adds the notifications on the right.
 */
import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { StyleSheet, View } from 'react-native';
import { ResultScreenName } from '@/features/forum/global-search/records';
import { translate } from '@/i18n';
import { COLORS } from '@/ui/kit/config/colors';
import { Space } from '@/ui/kit/Space';
import { HEADER_TITLE } from '../defaultStackOptions';
import { BackToSearchResultButton } from './BackToSearchResultButton';
import { HeaderMessages } from './HeaderMessages';
import { TopIntercomButton } from './TopIntercomButton';
import { TopMenuButton } from './TopMenuButton';
import { TopNotificationButton } from './TopNotificationButton';

interface Given {
  enabledNewHomePageMobile: boolean;
  isLoggedIn: boolean;
}

/** The market's header. It stays as it is whatever the offers are filtered by. Open trades stand on the page itself. */
export function getP2pTabHeader({ enabledNewHomePageMobile, isLoggedIn }: Given): BottomTabNavigationOptions {
  const color = COLORS.text800;
  return {
    headerTitle: translate('tab_market'),
    headerTitleStyle: HEADER_TITLE,
    headerTintColor: color,
    // The arrow back to the search is given a colour because its default, white, would vanish on
    // this bar; it draws nothing unless the search recorded this screen. Without it, the margin of
    // -6 and the padding of 12 leave the menu 6 in, the same as the left padding in
    // getDefaultTabHeader.
    headerLeft: () => (
      <View style={[styles.row, styles.left]}>
        <View style={[styles.row, styles.menu]}>
          <BackToSearchResultButton fromScreen={ResultScreenName.P2P_LANDING_SCREEN} color="text800" />
          <TopMenuButton isLandingPage color={color} />
        </View>
        {!enabledNewHomePageMobile && (
          <>
            <Space horizontal size="2x" />
            <HeaderMessages />
          </>
        )}
      </View>
    ),
    // Support is offered signed in or not, whereas getDefaultTabHeader leaves it out for signed-in
    // users of the old design.
    headerRight: () => (
      <View style={[styles.row, styles.right]}>
        <TopIntercomButton color={color} />
        {isLoggedIn && <TopNotificationButton color={color} />}
      </View>
    ),
    headerStyle: { backgroundColor: COLORS.white },
  };
}

// The menu stands where the other tabs have it.
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  left: { marginLeft: -6 },
  menu: { paddingLeft: 12 },
  right: { paddingRight: 6 },
});
