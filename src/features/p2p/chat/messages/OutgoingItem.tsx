/*
 * Shows a message on its way in the reader's own look, with its state below it: being sent, or
 * failed with a way to send it again. The type parameter Own carries the caller's message type
 * from outgoing through to onSendAgain, so fields beyond Written, such as receiver_username
 * between users, are still there for the next attempt.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectCurrentUserName } from '@/core/session';
import { translate } from '@/i18n';
import { Icon } from '@/ui/classic/Icon';
import { VText } from '@/ui/kit/VText';
import type { Written } from '../../trade-room/records';
import type { OutgoingMessage } from '../conversation/thread';
import { MessageBox } from './MessageContent';
import { MessageRow } from './MessageRow';
import { OWN } from './prefs';
import { SimpleLoadingImage } from './SimpleLoadingImage';

interface OutgoingItemProps<Own extends Written> {
  outgoing: OutgoingMessage<Own>;
  /**
   * Gets the failed message itself with all its fields, so it can be submitted as it is.
   */
  onSendAgain(message: Own): void;
}

/** What the reader wrote and the partner does not have yet. */
export function OutgoingItem<Own extends Written>({ outgoing, onSendAgain }: OutgoingItemProps<Own>) {
  const { message, hasFailed } = outgoing;
  // Without a name in the store the avatar falls back to its question mark.
  const name = useSelector(selectCurrentUserName) ?? '';
  // The two kinds of message are told apart by whether content is there at all, so even an empty
  // text would count as text; without that field the picture comes from file_url. The row gets no
  // onOpen, so pressing a picture here does not open it.
  return (
    <MessageRow prefs={OWN} name={name}>
      <View testID="outgoing-message" style={styles.message}>
        <View style={[styles.bubble, !hasFailed && styles.onItsWay]}>
          {'content' in message ? (
            <MessageBox bgColor={OWN.msgBgColor} content={message.content} />
          ) : (
            <SimpleLoadingImage src={message.file_url} />
          )}
        </View>
        {hasFailed ? (
          <View style={styles.failure}>
            <Icon icon="warning" size={14} color="red500" />
            <VText type="l4" color="red500">
              {translate('chat_not_sent')}
            </VText>
            <VText type="l4" color="primaryA" bold onPress={() => onSendAgain(message)} style={styles.again}>
              {translate('chat_send_again')}
            </VText>
          </View>
        ) : (
          <VText type="l5" color="text500">
            {translate('chat_sending')}
          </VText>
        )}
      </View>
    </MessageRow>
  );
}

/**
 * The padding of the words that send again makes the place to press taller, by 12 above and 12
 * below.
 */
const styles = StyleSheet.create({
  message: { flexShrink: 1, alignItems: 'flex-end', gap: 4 },
  bubble: { maxWidth: '100%' },
  onItsWay: { opacity: 0.6 },
  failure: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  again: { paddingVertical: 12 },
});
