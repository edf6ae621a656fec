/*
 * Frames a page either in a ScrollView or in a plain view that fills the screen, and offers the
 * matching context to the content inside. useScrollPlace supplies the scroll handlers and
 * remembers positions, while a repeated press on the tab scrolls up or refreshes.
 */
import type { ReactElement, ReactNode } from 'react';
import { type RefreshControlProps, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Location } from '@/core/location/records';
import { RefreshContext } from '@/ui/base/RefreshContext';
import { ScrollViewContext } from '@/ui/base/ScrollViewContext';
import { COLORS } from '@/ui/kit/config/colors';
import { FloatIntercomButton } from '../overlays/FloatIntercomButton';
import { useTabPressedAgain } from '../useTabPressedAgain';
import { layout } from './layout';
import { useScrollPlace } from './useScrollPlace';

interface Props {
  style?: StyleProp<ViewStyle>;
  /**
   * Applies to the inner container in both cases, scrolling or fixed, while style goes to the
   * outer view.
   */
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Lets the content be pulled down. */
  refreshControl?: ReactElement<RefreshControlProps>;
  /** False where the page scrolls by itself or not at all. */
  needScrollView?: boolean;
  /** For screens that nobody opens in good mood, and whose header has no way to the support team. */
  hasFloatIntercomButton?: boolean;
  testID?: string;
  location?: Location;
  locationType?: string;
  children?: ReactNode;
}

/** The frame of every phone screen. */
export function ScreenContainer({
  style,
  contentContainerStyle,
  refreshControl,
  needScrollView = true,
  hasFloatIntercomButton = false,
  testID,
  location,
  children,
}: Props) {
  // The location's payload and page tell the hook when another place is shown; without a location
  // it sees no change.
  const { scroll, scrollToTop } = useScrollPlace(location);
  useTabPressedAgain(() => {
    // A press at offset 320 only scrolls up; the next one, at 0, refreshes. With needScrollView
    // false the remembered offset stays 0, so the first press refreshes at once, if there is a
    // refreshControl.
    if (!scrollToTop()) refreshControl?.props.onRefresh?.();
  });
  // The caller's style comes last and can override the gray ground.
  return (
    <View testID={testID} style={[styles.screen, style]}>
      {needScrollView ? (
        <ScrollView
          {...scroll}
          refreshControl={refreshControl}
          contentContainerStyle={[layout.scrolled, contentContainerStyle]}
          keyboardShouldPersistTaps="handled"
        >
          <ScrollViewContext value={scroll.ref}>{children}</ScrollViewContext>
        </ScrollView>
      ) : (
        <View style={[styles.fixed, contentContainerStyle]}>
          <RefreshContext value={refreshControl}>{children}</RefreshContext>
        </View>
      )}
      {hasFloatIntercomButton && <FloatIntercomButton />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.gray50 },
  fixed: { flex: 1 },
});
