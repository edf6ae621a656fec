/*
 * Shows the chat of one mission by giving the shared chat view what it needs. The thread comes
 * from useMissionThread, which also loads and follows it, and byDay groups its messages before
 * they are drawn. What is written goes out as submitMissionMessage, and its outcome comes back
 * through the thread.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { byDay } from '@/features/p2p/chat/conversation/byDay';
import { dayLabel } from '@/features/p2p/chat/conversation/dayLabel';
import { LinksOpen } from '@/features/p2p/chat/messages/TextWithLinks';
import { OpenChat } from '@/features/p2p/chat/OpenChat';
import { COLORS } from '@/ui/kit/config/colors';
import { submitMissionMessage } from './actions';
import { useMissionThread } from './useMissionThread';

/**
 * A new message gets its mission_id added here. One that is sent again carries it from the first
 * try, so it goes out unchanged.
 */
export function MissionMessages({ missionId }: { missionId: number }) {
  const dispatch = useDispatch();
  const { onLoad, ...thread } = useMissionThread(missionId);
  return (
    <View testID="mission-messages" style={styles.chat}>
      {/* Many a mission asks for a link as its proof. */}
      <LinksOpen value>
        <OpenChat
          thread={thread}
          days={byDay(thread.messages, dayLabel)}
          onLoad={onLoad}
          onSubmit={written => dispatch(submitMissionMessage({ ...written, mission_id: missionId }))}
          onSendAgain={message => dispatch(submitMissionMessage(message))}
        />
      </LinksOpen>
    </View>
  );
}

const styles = StyleSheet.create({ chat: { flex: 1, borderTopWidth: 1, borderTopColor: COLORS.gray200 } });
