/*
 * Draws a buy as one pressable row: the two coins, the amount received in bold, and below it the
 * amount paid with the time. The time is read in the zone that the parent passes in, which is the
 * schedule's and may differ from the device's.
 */
import { StyleSheet, View } from 'react-native';
import { formatUniAmount } from '@/core/amounts';
import { usePageLink } from '@/core/location/pageLink';
import { TwoOverlappedIcons } from '@/ui/classic/TwoOverlappedIcons';
import { COLORS } from '@/ui/kit/config/colors';
import { Icon } from '@/ui/kit/Icon';
import { PressableComponent } from '@/ui/kit/PressableComponent';
import { VText } from '@/ui/kit/VText';
import type { RecurringBuyRecord } from '../records';
import { timeIn } from '../timeZone';

/**
 * Used for both amounts, so they are written in the same format; `as const` keeps 'unit' a literal
 * type instead of a plain string.
 */
const full = { unitFormat: 'unit' } as const;

/** One buy: what came, and what was paid for it. A press opens its order. */
export function RecurringBuyRecordItem({ record, timeZone }: { record: RecurringBuyRecord; timeZone: string }) {
  const { source_coin, source_amount, destination_coin, destination_amount } = record;
  // The order is addressed by `amm_order_ref`; the record's own `ref` is a different value, which
  // the list uses as the row's key.
  const link = usePageLink({ type: 'root.swapAmmDetails', payload: { ref: record.amm_order_ref } });
  return (
    <PressableComponent {...link} hoverEffect style={styles.row} testID={`recurring-buy-record-${record.id}`}>
      <TwoOverlappedIcons leftIcon={source_coin} rightIcon={destination_coin} iconSize={20} />
      <View style={styles.facts}>
        <VText bold>{formatUniAmount(destination_amount, destination_coin, full)}</VText>
        <VText type="l5" color="text500">
          {formatUniAmount(source_amount, source_coin, full)} · {timeIn(timeZone, record.updated_at_timestamp)}
        </VText>
      </View>
      <Icon name="chevron-right" size={16} color="text500" />
    </PressableComponent>
  );
}

/**
 * `facts` takes the width that is left, which pushes the chevron to the right edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 4,
    backgroundColor: COLORS.white,
  },
  facts: { flex: 1 },
});
