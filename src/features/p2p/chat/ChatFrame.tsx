import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { usePageBottom } from '@/platform/edges';
import { isNativeApp } from '@/platform/target';
import { COLORS } from '@/ui/kit/config/colors';

interface ChatFrameProps {
  /** On the website the list of chats stands beside the open one. */
  hasList?: boolean;
  children: ReactNode;
}

/** The whole screen for a chat: the place to write stays in sight. */
export const ChatFrame = (props: ChatFrameProps) =>
  isNativeApp ? (
    <PhoneFrame {...props} />
  ) : (
    <View style={[styles.page, props.hasList && styles.wide]}>{props.children}</View>
  );

/** The phone's screen has a header above it; the lower edge is its own. */
const PhoneFrame = ({ children }: ChatFrameProps) => (
  <View style={[styles.screen, { paddingBottom: usePageBottom() }]}>{children}</View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.white },
  // What the window has left below the website's header; no wider than one likes to read.
  page: {
    height: 'calc(100dvh - 65px)',
    width: '100%',
    maxWidth: 800,
    alignSelf: 'center',
  } as unknown as ViewStyle,
  wide: { maxWidth: 1140, flexDirection: 'row' },
});
