/*
 * Draws one row of the conversation list, which as a whole is a link to the chat with that friend.
 * An unread message changes the weight, colour and test id of the text, while an open, pressed or
 * hovered row gets one shared background. A message of today shows its hour and minute, any other
 * its day label.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { parseMoment } from '@/core/dates';
import { isToday } from '@/core/dates/dayNames';
import { usePageLink } from '@/core/location/pageLink';
import { dayLabel } from '@/p2p/trading/chat/conversation/dayLabel';
import { isHovered } from '@/ui/base/pressState';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import type { Conversation } from '../records';
import { UsernameBadge } from './UsernameBadge';

interface ConversationItemProps {
  conversation: Conversation;
  /** It stands beside the list. */
  isOpen?: boolean;
}

/** With whom one writes, what was said last, and when. */
export const ConversationItem = withComponentMemo(({ conversation, isOpen = false }: ConversationItemProps) => {
  // `at` counts seconds: `isToday` and `dayLabel` take it as it is, but `parseMoment` is given ms,
  // so 1700000000 goes in as 1700000000000.
  const { friend_name, unread, shortened_last_message, new_message_at_timestamp: at } = conversation;
  // Spread first over the `Pressable`, so that the row's own test id and style win over any that
  // come with the link.
  const link = usePageLink({ type: 'root.chatMessages', payload: { mlmUsername: friend_name } });
  return (
    <Pressable
      {...link}
      {...({ 'aria-current': isOpen || undefined } as object)}
      testID="conversation-item"
      style={state => [styles.item, (isOpen || state.pressed || isHovered(state)) && styles.chosen]}
    >
      <UsernameBadge conversation={conversation} />
      <View style={styles.line}>
        <VText
          testID={unread ? 'unread-messages' : 'last-message'}
          bold={unread}
          color={unread ? 'text800' : 'text500'}
          numberOfLines={1}
          style={styles.message}
        >
          {shortened_last_message}
        </VText>
        <VText type="l5" color="text500">
          {isToday(at) ? parseMoment(at * 1000)?.format('HH:mm') : dayLabel(at)}
        </VText>
      </View>
    </Pressable>
  );
}, 'ConversationItem');

/**
 * The message takes the width that the time leaves over, and is cut to one line there.
 */
const styles = StyleSheet.create({
  item: { gap: 4, padding: 12, borderRadius: 4, backgroundColor: COLORS.white },
  chosen: { backgroundColor: COLORS.violet50 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  message: { flex: 1 },
});
