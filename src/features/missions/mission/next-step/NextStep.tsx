/*
 * Draws the card that tells the reader how the mission stands and offers what their side can do.
 * The side picks both the words and the main commands; reporting and cancelling are added only
 * while the mission is at work. The commands decide for themselves whether the status leaves them
 * anything to show.
 */
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { MissionPrice } from '../../MissionPrice';
import type { Mission } from '../../records';
import { isAtWork } from '../isAtWork';
import { OtherCommands } from './OtherCommands';
import { RequesterCommands } from './RequesterCommands';
import { TaskerCommands } from './TaskerCommands';

interface Props {
  mission: Mission;
  isTasker: boolean;
}

/** What it pays, whose turn it is, and what the reader can do. */
export function NextStep({ mission, isTasker }: Props) {
  const { status, tasker_username: tasker, requester_username: requester } = mission;
  // A tasker with status 'reviewing' gets 'mission_tasker_reviewing'. A cancelled mission reads
  // the same for both, so a new status needs words for each side.
  const story =
    status === 'cancelled' ? 'mission_cancelled' : (`mission_${isTasker ? 'tasker' : 'requester'}_${status}` as const);
  return (
    <Card style={styles.card}>
      {isNativeApp && (
        <VText heading={2} type="h4">
          {mission.title}
        </VText>
      )}
      <MissionPrice of={mission} type="d4" />
      <VText testID="mission-story" aria-live="polite">
        {translate(story, { tasker, requester })}
      </VText>
      {isTasker ? <TaskerCommands mission={mission} /> : <RequesterCommands mission={mission} />}
      {isAtWork(status) && <OtherCommands mission={mission} isTasker={isTasker} />}
    </Card>
  );
}

const styles = StyleSheet.create({ card: { gap: 16 } });
