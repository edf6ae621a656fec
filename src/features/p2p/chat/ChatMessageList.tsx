/*
 * Draws a chat's messages day by day, then what the reader wrote that is still on its way or
 * failed. A long chat starts with its last 50 messages; a button brings back 50 earlier ones per
 * press. Everything stands in a MessageWindow, which does the scrolling and is told when something
 * new arrives, is written or is revealed. The exported component adds the states of loading and
 * failing around the list.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useUpdate } from '@/core/hooks';
import { selectUserId } from '@/core/session';
import { translate } from '@/i18n';
import { announce } from '@/platform/announce';
import { Button } from '@/ui/kit/Button';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { VText } from '@/ui/kit/VText';
import { Guard } from '@/ui/shared/states/Guard';
import { type SimpleLoadingProps, withSimpleLoading } from '@/ui/shared/withSimpleLoading';
import type { TradeMessage, Written } from '../trade-room/records';
import { type Days, withoutFirst } from './conversation/byDay';
import type { OutgoingMessage } from './conversation/thread';
import { MessageWindow } from './MessageWindow';
import { Message } from './messages/Message';
import { OutgoingItem } from './messages/OutgoingItem';

/** A phone takes seconds to draw a chat of thousands. */
const AT_ONCE = 50;

interface ChatMessageListProps<Own extends Written> {
  days?: Days;
  /** What the reader wrote and nobody has yet. */
  outgoing?: OutgoingMessage<Own>[];
  onSendAgain(message: Own): void;
  /** Shows a picture at its full size. */
  onOpenPicture(message: TradeMessage): void;
}

function Messages<Own extends Written>(props: ChatMessageListProps<Own>) {
  const { days = {}, outgoing = [], onSendAgain, onOpenPicture } = props;
  // Relies on the order of the days and of the messages in them, oldest first. An empty chat gives
  // undefined, which together with an empty outgoing list brings up the empty box.
  const newest = Object.values(days).at(-1)?.at(-1);
  // Counted from the beginning: a new message takes no other one away from whoever reads further up.
  const [hidden, setHidden] = useState(() => Math.max(0, Object.values(days).flat().length - AT_ONCE));
  // With days of 60 and 60 messages, hidden starts at 70: the first day drops out whole and the
  // second loses 10, so 50 are shown. Two presses on the button take hidden to 20 and then to 0.
  const shown = withoutFirst(days, hidden);
  const userId = useSelector(selectUserId);
  // Tied to the id, so that revealing earlier messages announces nothing. The reader's own
  // messages, and those without text, are passed over.
  useUpdate(() => {
    if (newest?.content && newest.user_id !== userId) announce(`${newest.sender_name}: ${newest.content}`);
  }, [newest?.id]);
  // The window compares the outgoing entry by identity, and a change of it scrolls to the end. A
  // falling hidden tells it to keep the reader's place while earlier messages are added above.
  return (
    <MessageWindow newest={newest?.id} ownNewest={outgoing.at(-1)} hidden={hidden}>
      {hidden > 0 && (
        <Button
          type="light"
          size="small"
          align="center"
          title={translate('chat_earlier_messages')}
          onPress={() => setHidden(Math.max(0, hidden - AT_ONCE))}
        />
      )}
      {!newest && outgoing.length === 0 && (
        <View style={styles.empty}>
          <EmptyBox title={translate('chat_empty')} />
        </View>
      )}
      <View role="log" aria-live="polite" style={styles.list}>
        {Object.entries(shown).map(([day, messages]) => (
          <View key={day} style={styles.list}>
            <VText type="l5" color="text500" align="center">
              {day}
            </VText>
            {messages.map((message, index) => (
              <Guard
                key={message.id ?? index}
                fallback={() => <VText color="text500">{translate('chat_message_unreadable')}</VText>}
              >
                <Message message={message} onClick={message.attachment ? onOpenPicture : undefined} />
              </Guard>
            ))}
          </View>
        ))}
      </View>
      {outgoing.map((one, index) => (
        <OutgoingItem key={index} outgoing={one} onSendAgain={onSendAgain} />
      ))}
    </MessageWindow>
  );
}

/** What was written, the newest last. */
export const ChatMessageList = withSimpleLoading(Messages) as <Own extends Written>(
  props: ChatMessageListProps<Own> & SimpleLoadingProps,
) => ReactNode;

const styles = StyleSheet.create({
  empty: { flexGrow: 1, justifyContent: 'center' },
  list: { gap: 16 },
});
