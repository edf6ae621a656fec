/*
 * Shows a trade's status and, if it has a release time, that time as day, month and minute.
 * Without one the status has the row to itself, and a time that cannot be parsed leaves its text
 * empty.
 */
import { StyleSheet, View } from 'react-native';
import { parseMoment } from '@/core/dates';
import { VText } from '@/ui/kit/VText';
import { TradeInfoStatusContainer } from '../../../trade-room/facts';
import type { TradeWithRole } from '../../../trade-room/records';

/** How a trade stands, and when it was done. */
export const StatusSection = ({ tradeWithRole }: { tradeWithRole: TradeWithRole }) => (
  <View style={styles.row}>
    <View style={styles.status}>
      <TradeInfoStatusContainer tradeWithRole={tradeWithRole} flexGrow={0} />
    </View>
    {tradeWithRole.trade.released_at && (
      <VText type="l5" color="text500">
        {parseMoment(tradeWithRole.trade.released_at)?.format('DD/MM HH:mm')}
      </VText>
    )}
  </View>
);

/**
 * The status takes the free width and gives way first, which keeps the time at the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  status: { flexGrow: 1, flexShrink: 1 },
});
