import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { COLORS } from '@/ui/kit/config/colors';
import { OpenChat } from '../OpenChat';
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
  disableUploadingImg,
  disableSendingMsg,
  loadMessageEndpoint,
  sendMessagesEndpoint: endpoint,
}: LiveChatProps) {
  const dispatch = useDispatch();
  const { onLoad, ...thread } = useUserThread(receiverUsername, loadMessageEndpoint);
  return (
    <View testID="live-chat" style={styles.chat}>
      <OpenChat
        thread={thread}
        onLoad={onLoad}
        onSubmit={written => dispatch(submitMessage({ ...written, receiver_username: receiverUsername, endpoint }))}
        onSendAgain={message => dispatch(submitMessage(message))}
        disableSendingMessage={disableSendingMsg}
        disableUploadingImg={disableUploadingImg}
      />
    </View>
  );
}

const styles = StyleSheet.create({ chat: { flex: 1, backgroundColor: COLORS.white } });
