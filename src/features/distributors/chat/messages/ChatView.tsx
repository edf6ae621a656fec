/*
 * Connects one chat between distributors to the chat parts that peer-to-peer trading uses. The
 * thread comes from the store by the other one's name, the shared hooks decide when to load,
 * follow and mark as read, and OpenChat draws it. Everything the user does leaves as an action,
 * which the messages routine carries out.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { Location } from '@/core/location/records';
import type { RootState } from '@/core/store';
import { useChatInFront } from '@/features/p2p/chat/conversation/useChatInFront';
import { useReading } from '@/features/p2p/chat/conversation/useReading';
import { OpenChat } from '@/features/p2p/chat/OpenChat';
import { COLORS } from '@/ui/kit/config/colors';
import {
  loadChatMessages,
  markAsRead,
  submitChatMessage,
  subscribeToChatMessages,
  unsubscribeFromChatMessages,
} from './actions';
import { selectMessagesGroupedByDate } from './selectMessagesGroupedByDate';
import { chatOf, selectChat } from './slice';

interface ChatViewProps {
  mlmUsername: string;
  /** Of the page that shows it. */
  location: Location;
}

/** What the user and another distributor write to each other. */
export function ChatView({ mlmUsername, location }: ChatViewProps) {
  const dispatch = useDispatch();
  // chatOf makes a new object at each call, so it stays outside useSelector. Inside, the selector
  // would never give the same value twice and the view would render after every action.
  const thread = chatOf(useSelector(selectChat(mlmUsername)));
  const load = () => void dispatch(loadChatMessages({ mlmUsername }));
  useChatInFront(mlmUsername, {
    thread,
    load,
    follow: () => void dispatch(subscribeToChatMessages({ mlmUsername })),
    // Names the chat that is left, so the routine can tell which one to stop following.
    leave: () => void dispatch(unsubscribeFromChatMessages({ mlmUsername })),
  });
  // Reading is told to the servers by an action, and the list of conversations loses its unread
  // mark only once they have answered.
  useReading(thread, () => dispatch(markAsRead({ mlmUsername })));
  return (
    <View testID="distributor-chat" style={styles.chat}>
      <OpenChat
        amongFriends
        thread={thread}
        days={useSelector((state: RootState) => selectMessagesGroupedByDate(state, { location }))}
        onLoad={load}
        onSubmit={written => dispatch(submitChatMessage({ ...written, receiver_username: mlmUsername }))}
        onSendAgain={message => dispatch(submitChatMessage(message))}
      />
    </View>
  );
}

const styles = StyleSheet.create({ chat: { flex: 1, backgroundColor: COLORS.white } });
