/*
 * The conversation of one mission, built from the chat parts of trading. The thread comes from the
 * store through a hook, and both a new message and a repeated one leave through the same submit
 * action. The footer's view gets its state from the context around it.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { LiveChatFooterContext, LiveChatFooterView, useFooter } from '@/p2p/trading/chat/composer';
import { ThreadView } from '@/p2p/trading/chat/ThreadView';
import { COLORS } from '@/ui/kit/config/colors';
import { submitMissionMessage } from './actions';
import { dayLabel } from './dayLabel';
import { useMissionThread } from './useMissionThread';

export function MissionMessages({ missionId }: { missionId: number }) {
  const dispatch = useDispatch();
  // onLoad is taken out because the thread view wants it as a prop of its own, beside the thread.
  const { onLoad, ...thread } = useMissionThread(missionId);
  const footer = useFooter({
    // The composer knows nothing of missions, so the id is added here; a message sent again is
    // passed on as it is.
    submit: written => void dispatch(submitMissionMessage({ ...written, mission_id: missionId })),
    disableSendingMessage: false,
    disableUploadingImg: false,
  });
  return (
    <View testID="mission-messages" style={styles.chat}>
      <ThreadView
        thread={thread}
        dayLabel={dayLabel}
        onLoad={onLoad}
        onSendAgain={message => dispatch(submitMissionMessage(message))}
      />
      <View style={styles.foot}>
        <LiveChatFooterContext value={footer}>
          <LiveChatFooterView />
        </LiveChatFooterContext>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  chat: { flex: 1, borderTopWidth: 1, borderTopColor: COLORS.gray200 },
  foot: { borderTopWidth: 1, borderTopColor: COLORS.gray200 },
});
