/*
 * Shows a distributor their chats, laid out by the room there is and by whether the address names
 * somebody. On a large website screen list and chat stand side by side. Otherwise the address
 * decides: with a name the chat is shown, without one the list. Who is no distributor gets an
 * introduction instead.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { setTranslated } from '@/core/env';
import type { PageProps } from '@/core/location/records';
import { selectUserMlmEnabled } from '@/core/session';
import { ChatFrame } from '@/features/p2p/chat/ChatFrame';
import { ChatTitle } from '@/features/p2p/chat/ChatTitle';
import { translate, withSpace } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { COLORS } from '@/ui/kit/config/colors';
import { useLgScreen } from '@/ui/kit/config/screens';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { BackToList } from './BackToList';
import { ChatDashboard } from './ChatDashboard';
import { friendName } from './friendName';
import { ChatView } from './messages/ChatView';
import { NoDistributor } from './NoDistributor';

/** The list of chats, the open one beside it where there is room, else in its place. */
export function DistributorChatPage({ match, location }: PageProps) {
  // Undefined when the address names nobody, which means that no chat is open.
  const mlmUsername: string | undefined = match.params.mlmUsername;
  // The app on a phone or tablet never gets two columns, however wide its screen.
  const hasRoom = useLgScreen() && !isNativeApp;
  const isDistributor = useSelector(selectUserMlmEnabled);
  const friend = mlmUsername && friendName(mlmUsername);
  const title = friend ? `${withSpace(translate('chat_with'))}${friend}` : translate('chat');
  // `void` keeps the effect from returning anything but undefined, as React would take a returned
  // value for a cleanup.
  useEffect(() => void setTranslated(title), [title]);

  // Comes after the hooks, which have to run in the same order on each render.
  if (!isDistributor) return <NoDistributor />;
  // The key makes a fresh ChatView for each person, so no state of one chat carries over to the
  // next.
  const chat = mlmUsername && <ChatView key={mlmUsername} mlmUsername={mlmUsername} location={location} />;
  if (hasRoom)
    return (
      <ChatFrame hasList>
        <ScrollView style={styles.list}>
          <ChatDashboard isBeside open={mlmUsername} />
        </ScrollView>
        <View style={styles.chat}>
          {friend ? <ChatTitle heading={2} to={friend} /> : <EmptyBox title={translate('chat_choose')} />}
          {chat}
        </View>
      </ChatFrame>
    );
  if (!friend) return <ChatDashboard />;
  return (
    <ChatFrame>
      {!isNativeApp && <ChatTitle to={friend} back={<BackToList />} />}
      {chat}
    </ChatFrame>
  );
}

/**
 * The list keeps its 360, and the chat takes what is left.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 0, flexShrink: 0, width: 360, backgroundColor: COLORS.white },
  chat: { flex: 1, borderLeftWidth: 1, borderLeftColor: COLORS.gray200, backgroundColor: COLORS.white },
});
