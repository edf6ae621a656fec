/*
 * Puts two counters side by side, both measured against the same total: with 3 in progress, 1
 * completed and 10 places they read 3/10 and 1/10. They are separate counts, and no sum of them is
 * shown.
 */
import { StyleSheet, View } from 'react-native';
import { beforeValue, translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';

interface Props {
  wipCount: number;
  completedCount: number;
  totalSlots: number;
}

/** How many of the places are taken, and for how many the work is done. */
export const MissionOfferSlotsInfo = ({ wipCount, completedCount, totalSlots }: Props) => (
  <View testID="mission-offer-slots" style={styles.row}>
    <VText type="l2" style={styles.half}>
      {beforeValue(translate('status_in_progress'))}
      <VText bold>{`${wipCount}/${totalSlots}`}</VText>
    </VText>
    <VText type="l2" style={styles.half}>
      {beforeValue(translate('status_completed'))}
      <VText bold>{`${completedCount}/${totalSlots}`}</VText>
    </VText>
  </View>
);

/**
 * Equal flex gives both counters half of the row, however long their translated labels are.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 16 }, half: { flex: 1 } });
