/*
 * Draws the bar above an open chat: the way back, if one is given, and then the partner's name
 * after a translated phrase, on one line.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate, withSpace } from '@/i18n';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';

interface ChatTitleProps {
  to: string;
  heading?: 1 | 2;
  /** The way back to the other chats. */
  back?: ReactNode;
}

/** With whom one writes. */
export const ChatTitle = ({ to, heading = 1, back }: ChatTitleProps) => (
  <View style={styles.title}>
    {back}
    <VText heading={heading} type="l1" color="text700" bold numberOfLines={1} style={styles.name}>
      {`${withSpace(translate('chat_with'))}${to}`}
    </VText>
  </View>
);

/**
 * Text in a row does not shrink by itself here; without flexShrink a long name would run past the
 * edge instead of being cut off.
 */
const styles = StyleSheet.create({
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 16,
    borderBottomWidth: 1,
    borderBottomColor: COLORS.gray200,
    backgroundColor: COLORS.white,
  },
  name: { flexShrink: 1 },
});
