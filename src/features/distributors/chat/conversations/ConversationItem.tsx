/*
 * Renders one row of the chat list, a link to the chat with that person. Above stands the badge
 * with name and presence, below it the last message and its time. An unread conversation is bolder
 * and darker, and the open one has its own background.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { parseMoment } from '@/core/dates';
import { isToday } from '@/core/dates/dayNames';
import { usePageLink } from '@/core/location/pageLink';
import { dayLabel } from '@/features/p2p/chat/conversation/dayLabel';
import { isTouched } from '@/ui/base/pressState';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import type { Conversation } from '../records';
import { UsernameBadge } from './UsernameBadge';

interface ConversationItemProps {
  conversation: Conversation;
  /**
   * Conversations works this out by comparing `friend_name` with the name in the address.
   */
  isOpen: boolean;
  /** Chats open beside the list, which stays as it is then. */
  isBeside: boolean;
}

/** With whom one writes, what was said last, and when. */
export const ConversationItem = withComponentMemo(({ conversation, isOpen, isBeside }: ConversationItemProps) => {
  // `at` is in seconds, while `parseMoment` is given milliseconds, hence the `* 1000` below.
  // Today's message shows a time such as 14:05, an older one the label of its day.
  const { friend_name, unread, shortened_last_message, new_message_at_timestamp: at } = conversation;
  // When `isBeside` is false the spread adds nothing, and the payload holds the name alone.
  const payload = { mlmUsername: friend_name, ...(isBeside && { noScrollTop: true }) };
  const link = usePageLink({ type: 'root.chatMessages', payload });
  // `isOpen || undefined` leaves `aria-current` out of the rows that aren't open.
  return (
    <Pressable
      {...link}
      {...({ 'aria-current': isOpen || undefined } as object)}
      testID="conversation-item"
      style={state => [styles.item, isTouched(state) && styles.touched, isOpen && styles.open]}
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
 * `open` is applied after `touched`, so an open row keeps its violet while pressed.
 */
const styles = StyleSheet.create({
  item: { gap: 4, padding: 12, borderRadius: 4, backgroundColor: COLORS.white },
  touched: { backgroundColor: COLORS.gray50 },
  open: { backgroundColor: COLORS.violet50 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  message: { flex: 1 },
});
