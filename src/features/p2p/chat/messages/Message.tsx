/*
 * Sorts a message by its writer and gives it the matching frame. A moderator's message goes
 * straight to MessageContent with the system look, while another writer's is wrapped in a
 * MessageRow. The side is settled by comparing the message's user_id with the id of the logged-in
 * user in the store, and the prefs chosen there go to both the row and its content.
 */
import { useSelector } from 'react-redux';
import { selectUserId } from '@/core/session';
import { translate } from '@/i18n';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import type { TradeMessage } from '../../trade-room/records';
import { MessageContent } from './MessageContent';
import { MessageRow } from './MessageRow';
import { type MessagePrefs, OWN, PARTNER, SYSTEM } from './prefs';

interface MessageProps {
  message?: TradeMessage;
  /** Told the message that was pressed. */
  onClick?(message: TradeMessage): void;
}

/** One message, as its reader sees it. */
export const Message = withComponentMemo(({ message, onClick }: MessageProps) => {
  if (!message) return null;
  // Asked before writer and reader are compared, so a moderator's message has the system look even
  // for the moderator who wrote it.
  if (message.is_moderator) return <SystemMessage message={message} />;
  return <UserMessage message={message} onClick={onClick} />;
}, 'Message');

/**
 * The name is replaced in a copy, so the record that came in as a prop keeps its own sender_name.
 */
const SystemMessage = withComponentMemo(
  ({ message }: { message: TradeMessage }) => (
    <MessageContent prefs={SYSTEM} message={{ ...message, sender_name: translate('chat_system') }} />
  ),
  'SystemMessage',
);

interface UserMessageProps extends MessageProps {
  message: TradeMessage;
}

const UserMessage = withComponentMemo((props: UserMessageProps) => {
  const isOwn = props.message.user_id === useSelector(selectUserId);
  return <UserMessageItem {...props} prefs={isOwn ? OWN : PARTNER} />;
}, 'UserMessage');

/**
 * Without onClick the row gets undefined instead of a function, and MessageRow then draws a plain
 * View rather than something to press.
 */
const UserMessageItem = withComponentMemo(
  ({ message, prefs, onClick }: UserMessageProps & { prefs: MessagePrefs }) => (
    <MessageRow prefs={prefs} name={message.sender_name} onOpen={onClick && (() => onClick(message))}>
      <MessageContent prefs={prefs} message={message} />
    </MessageRow>
  ),
  'UserMessageItem',
);
