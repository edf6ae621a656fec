/*
 * Fills the screen with a body and, below it, an optional footer. The body takes the height that
 * the footer leaves, so flex layout keeps the footer at the bottom and it covers nothing. It
 * stands outside the `ScrollView`, so it doesn't move with the content.
 */
import type { ReactNode } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet, View, type ViewProps } from 'react-native';
import { COLORS } from './config/colors';

export interface ViewWithFooterAbsoluteProps {
  footerComponent?: ReactNode;
  /**
   * Also decides whether `refreshControl` is used. Changing it while mounted swaps the body's
   * element type, so React mounts the children anew and their state is lost.
   */
  scrollable?: boolean;
  /** Lets what scrolls be pulled down. */
  refreshControl?: ScrollViewProps['refreshControl'];
  noDivider?: boolean;
  /**
   * With `scrollable` these go to a view inside the `ScrollView` that is as high as its content,
   * otherwise to the body itself.
   */
  contentContainerProps?: ViewProps;
  footerContainerProps?: ViewProps;
  testID?: string;
  children?: ReactNode;
}

/** A screen's body with a footer that stays at the bottom. */
export function ViewWithFooterAbsolute({
  footerComponent,
  scrollable,
  refreshControl,
  noDivider,
  contentContainerProps,
  footerContainerProps,
  testID,
  children,
}: ViewWithFooterAbsoluteProps) {
  return (
    <View testID={testID} style={styles.screen}>
      {scrollable ? (
        <ScrollView style={styles.body} refreshControl={refreshControl} keyboardShouldPersistTaps="handled">
          <View {...contentContainerProps}>{children}</View>
        </ScrollView>
      ) : (
        <View {...contentContainerProps} style={[styles.body, contentContainerProps?.style]}>
          {children}
        </View>
      )}
      {footerComponent && (
        <View
          {...footerContainerProps}
          style={[styles.footer, !noDivider && styles.divider, footerContainerProps?.style]}
        >
          {footerComponent}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  body: { flex: 1 },
  footer: { padding: 16, backgroundColor: COLORS.white },
  divider: { borderTopWidth: 1, borderTopColor: COLORS.gray200 },
});
