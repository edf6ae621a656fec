/*
 * Shows an income record as rows of facts, with the rate on the left and the amount and its points
 * on the right. buildIncomePointRows does the sums, and PointRow only puts them into words. Labels
 * serve as React keys, so they must differ from one another.
 */
import { StyleSheet, View } from 'react-native';
import { formatNumber } from '@/core/amounts';
import { translate } from '@/i18n';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { Facts } from '@/ui/shared/Facts';
import type { IncomeRecord } from '../records';
import { buildIncomePointRows, type IncomePointRow } from './buildIncomePointRows';
import { pointsText } from './pointsText';

/** For what an agent got points, and how many. */
export const IncomePoints = ({ record }: { record: IncomeRecord }) => (
  <Facts>
    {buildIncomePointRows(record).map(row => (
      <PointRow key={row.label} {...row} />
    ))}
  </Facts>
);

function PointRow({ label, amount, unit, rateAmount, ratePoint, point }: IncomePointRow) {
  // The unit is compared with the very translation that buildIncomePointRows puts in, so both must
  // use the same key; otherwise counted trades would be worded like money, with the unit behind
  // the number.
  const isCounted = unit === translate('transactions');
  const points = pointsText(ratePoint);
  return (
    <View style={styles.row}>
      <View style={styles.words}>
        <VText>{label}</VText>
        <VText type="l5" color="text500">
          {isCounted
            ? translate('agency_points_for_one', { points })
            : translate('agency_points_for', { amount: `${formatNumber(rateAmount)} ${unit}`, points })}
        </VText>
      </View>
      <View style={styles.figures}>
        <VText bold align="right">
          {isCounted ? formatNumber(amount) : `${formatNumber(amount)} ${unit}`}
        </VText>
        <VText type="l5" color="text500" align="right">
          {translate('agency_points', { points: pointsText(point) })}
        </VText>
      </View>
    </View>
  );
}

/**
 * Figures do not shrink but end at half of the row, so it is the words that give way when a label
 * is long.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 16,
    paddingVertical: 10,
    borderTopWidth: 1,
    borderTopColor: COLORS.gray100,
  },
  words: { flexShrink: 1 },
  figures: { flexShrink: 0, maxWidth: '50%' },
});
