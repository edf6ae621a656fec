/*
 * Shows three figures from the public profile side by side: released trades, the share of good
 * reviews and the usual time for a trade. The last two read "--" when there is nothing to tell, so
 * the row keeps its three columns.
 */
import { StyleSheet, View } from 'react-native';
import { formatNumber } from '@/core/amounts';
import { inPercent, translate } from '@/i18n';
import type { AnyColor } from '@/ui/base/palette';
import { VText } from '@/ui/kit/VText';
import { roughTime } from '../offer-row/usualTime';
import type { PublicProfile } from '../records';
import { reviewCount } from '../reviewCount';
import { classColors, feedbackClass } from './statusClass';

/** How much somebody has traded here, how well and how fast. */
export function TradingSummary({ profile }: { profile: PublicProfile }) {
  // A missing count is shown as 0, not as "--".
  const { released_trades_count: trades = 0, feedback_summary } = profile;
  const { trade_completion_time: usual } = profile;
  // Without reviews the average is 0 too, which nobody has earned.
  const good = feedback_summary && reviewCount(feedback_summary) > 0 ? feedback_summary.avg : undefined;
  const figure = (label: string, value: string, color?: AnyColor) => (
    <View style={styles.third}>
      <VText type="h4" color={color} style={styles.value}>
        {value}
      </VText>
      <VText type="l4" color="text500">
        {label}
      </VText>
    </View>
  );
  // feedbackClass gives undefined without reviews but also for a share such as 98.9, and both fall
  // back to the base colour. The typeof check lets a time of 0 through, where a plain truth test
  // would turn it into "--".
  return (
    <View style={styles.figures}>
      {figure(translate('tradeCount'), formatNumber(trades), 'green600')}
      {figure(
        translate('trader_good_reviews'),
        good === undefined ? '--' : inPercent(good),
        classColors[feedbackClass(good) ?? 'base'],
      )}
      {figure(translate('trade_completion_time'), typeof usual === 'number' ? roughTime(usual) : '--')}
    </View>
  );
}

const styles = StyleSheet.create({
  figures: { flexDirection: 'row', gap: 12 },
  third: { flex: 1 },
  value: { fontVariant: ['tabular-nums'] },
});
