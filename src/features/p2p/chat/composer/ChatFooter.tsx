/*
 * Keeps one footer's state in useFooter and shares it through context, so the input, the upload
 * button and the picture's preview work on the same values without handing them down.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/ui/kit/config/colors';
import { LiveChatFooterView } from './LiveChatFooterView';
import { type FooterOptions, LiveChatFooterContext, useFooter } from './useFooter';

/** The foot of a chat, where the next message is written. */
export const ChatFooter = (options: FooterOptions) => (
  <View style={styles.foot}>
    <LiveChatFooterContext value={useFooter(options)}>
      <LiveChatFooterView />
    </LiveChatFooterContext>
  </View>
);

const styles = StyleSheet.create({ foot: { borderTopWidth: 1, borderTopColor: COLORS.gray200 } });
