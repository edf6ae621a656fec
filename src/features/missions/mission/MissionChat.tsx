import { StyleSheet, View } from 'react-native';
import { translate, withSpace } from '@/i18n';
import { Message } from '@/ui/classic/Message';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { MissionMessages } from '../messages';
import type { Mission } from '../records';
import { mayHandIn } from './next-step/mayHandIn';

/** Where the proof goes, and whatever else the two have to say. */
export function MissionChat({ mission, isTasker }: { mission: Mission; isTasker: boolean }) {
  const partner = isTasker ? mission.requester_username : mission.tasker_username;
  return (
    <Card style={styles.card}>
      <VText heading={2} type="h5">{`${withSpace(translate('chat_with'))}${partner}`}</VText>
      {isTasker && mayHandIn(mission.status) && (
        <Message message={translate('mission_request_review_reminder_message')} />
      )}
      <View style={styles.messages}>
        <MissionMessages key={mission.id} missionId={mission.id} />
      </View>
    </Card>
  );
}

// A window of its own: the newest message and the place to write stand together, however much was written.
const styles = StyleSheet.create({ card: { gap: 12 }, messages: { height: 480, marginHorizontal: -16 } });
