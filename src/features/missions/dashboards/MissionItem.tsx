/*
 * Draws one mission as a linked row for either side of the deal. The title and price come first,
 * followed by two notes: the other person's name and a date. The status decides which date is
 * shown, and isRequester decides which name.
 */
import { StyleSheet, View } from 'react-native';
import { formatDate, formatDateTime } from '@/core/dates';
import { usePageLink } from '@/core/location/pageLink';
import { beforeValue, translate } from '@/i18n';
import { Surface } from '@/ui/base/Surface';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import type { Mission } from '../records';
import { TitleAndPrice } from '../TitleAndPrice';

/** What it is, what it pays, who the other one is, and by when something has to happen. */
export function MissionItem({ mission, isRequester }: { mission: Mission; isRequester: boolean }) {
  const { id, status, created_at_timestamp, submission_deadline_timestamp: deadline } = mission;
  const link = usePageLink({ type: 'root.mission', payload: { id } });
  // In these two states the work still has to be handed in, so the deadline is shown with its
  // time. In others, such as completed, the creation date stands there without a label.
  const isDue = status === 'in_progress' || status === 'changes_requested';
  // Each side sees the other: a requester looking at a mission taken by linh reads "Taken on by:
  // linh", while the tasker reads the requester's name.
  const notes = [
    isRequester
      ? `${beforeValue(translate('mission_done_by'))}${mission.tasker_username}`
      : `${beforeValue(translate('mission_offer_by'))}${mission.requester_username}`,
    isDue
      ? `${beforeValue(translate('deadline_for_work_submission'))}${formatDateTime(deadline)}`
      : formatDate(created_at_timestamp),
  ];
  return (
    <Surface {...link} testID={`mission-${id}`} hoverColor={COLORS.violet40} style={styles.mission}>
      <TitleAndPrice of={mission} />
      <View style={styles.notes}>
        {notes.map(note => (
          <VText key={note} type="l4" color="text600">
            {note}
          </VText>
        ))}
      </View>
    </Surface>
  );
}

const styles = StyleSheet.create({
  mission: { gap: 8, marginBottom: 12, padding: 16, borderRadius: 4, backgroundColor: COLORS.white },
  notes: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, rowGap: 6 },
});
