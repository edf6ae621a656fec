import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { COLORS } from '@/ui/kit/config/colors';
import { LiveChatFooterContext, LiveChatFooterView, useFooter } from '../chat/composer';
import { ThreadView } from '../chat/ThreadView';
import { submitMessage } from './actions';
import { useUserThread } from './useUserThread';

interface LiveChatProps {
  receiverUsername: string;
  disableUploadingImg?: boolean;
  disableSendingMsg?: boolean;
  /** Where the messages are and go, when not in the users' own chat. */
  loadMessageEndpoint?: string;
  sendMessagesEndpoint?: string;
}

/** The messages of two users, and the place to write the next one. */
export function LiveChat({
  receiverUsername,
  disableUploadingImg = false,
  disableSendingMsg = false,
  loadMessageEndpoint,
  sendMessagesEndpoint: endpoint,
}: LiveChatProps) {
  const dispatch = useDispatch();
  const { onLoad, ...thread } = useUserThread(receiverUsername, loadMessageEndpoint);
  const footer = useFooter({
    submit: written => void dispatch(submitMessage({ ...written, receiver_username: receiverUsername, endpoint })),
    disableSendingMessage: disableSendingMsg,
    disableUploadingImg,
  });
  return (
    <View testID="live-chat" style={styles.chat}>
      <ThreadView thread={thread} onLoad={onLoad} onSendAgain={message => dispatch(submitMessage(message))} />
      {/* What is written where no chat could be opened would be seen by nobody, not even its writer. */}
      {!thread.fetchError && (
        <View style={styles.foot}>
          <LiveChatFooterContext value={footer}>
            <LiveChatFooterView />
          </LiveChatFooterContext>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  chat: { flex: 1, backgroundColor: COLORS.white },
  foot: { borderTopWidth: 1, borderTopColor: COLORS.gray200 },
});
