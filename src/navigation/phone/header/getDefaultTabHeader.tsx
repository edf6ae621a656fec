/*
 * Builds the header options of a tab from facts about the screen and the user. The home screen in
 * the new design gets a white bar, every other combination a violet one. The navigator calls the
 * functions in the options when it draws the header, and they keep the values given here, so a
 * change of login or feature needs new options.
 */
import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ResultScreenName } from '@/features/forum/global-search/records';
import { AutoStackedInlineList } from '@/ui/classic/AutoStackedInlineList';
import { COLORS } from '@/ui/kit/config/colors';
import { BackToSearchResultButton } from './BackToSearchResultButton';
import { HeaderMessages } from './HeaderMessages';
import { TopIntercomButton } from './TopIntercomButton';
import { TopMenuButton } from './TopMenuButton';
import { TopNotificationButton } from './TopNotificationButton';
import { TopTradesButton } from './TopTradesButton';
import { VantorixFullLogo } from './VantorixFullLogo';

interface Place {
  isHomeScreen: boolean;
  enabledNewHomePageMobile: boolean;
  isLoggedIn: boolean;
  /** The name under which the search knows this screen. */
  searchResultScreen?: ResultScreenName;
}

/** The header of the main screens: the menu, the exchange's name, and whoever has something to say. */
export function getDefaultTabHeader({
  isHomeScreen,
  enabledNewHomePageMobile,
  isLoggedIn,
  searchResultScreen,
}: Place): BottomTabNavigationOptions {
  // Both must hold: in the old design even the home screen stays violet. The logo picks its own
  // colour from the route and the new_home_page_mobile feature, so these arguments have to agree
  // with those, or a white logo could land on a white bar.
  const isWhite = isHomeScreen && enabledNewHomePageMobile;
  const color = isWhite ? COLORS.text800 : COLORS.white;
  return {
    headerTitle: () => (
      <View accessible role="heading" aria-level={1} aria-label="Vantorix">
        <VantorixFullLogo />
      </View>
    ),
    // TopTradesButton draws its icon in white whatever the bar; that works because it is left out
    // on the home screen, where alone the bar can be white.
    headerLeft: () => (
      <View style={styles.left}>
        <AutoStackedInlineList flexDirection="row" justifyContent="space-between">
          <AutoStackedInlineList.Item>
            <View style={styles.row}>
              {searchResultScreen && <BackToSearchResultButton fromScreen={searchResultScreen} />}
              <TopMenuButton color={color} />
              {/* The home page shows the open trades itself. */}
              {!isHomeScreen && <TopTradesButton />}
            </View>
          </AutoStackedInlineList.Item>
          {!enabledNewHomePageMobile && (
            <AutoStackedInlineList.Item>
              <HeaderMessages />
            </AutoStackedInlineList.Item>
          )}
        </AutoStackedInlineList>
      </View>
    ),
    // Signed out, support stands alone; signed in with the old design, notifications stand alone;
    // signed in with the new one, both appear.
    headerRight: () => (
      <View style={styles.right}>
        {isLoggedIn && !enabledNewHomePageMobile ? (
          <TopNotificationButton color={color} />
        ) : (
          <InlineButtons>
            <TopIntercomButton color={color} />
            {isLoggedIn && <TopNotificationButton color={color} />}
          </InlineButtons>
        )}
      </View>
    ),
    headerStyle: { backgroundColor: isWhite ? COLORS.white : COLORS.violet1000 },
  };
}

/**
 * No spacing is needed: a target 44 wide around an icon of 24 leaves 10 on each side, so
 * neighbouring icons stand 20 apart.
 */
const InlineButtons = ({ children }: { children: ReactNode }) => (
  <AutoStackedInlineList itemSpacing="none" testID="mobile-nav-bar-right-header">
    {children}
  </AutoStackedInlineList>
);

// The buttons reach 10 beyond their icons: the icons stand 16 from the edge.
const styles = StyleSheet.create({
  left: { paddingLeft: 6 },
  right: { paddingRight: 6 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
