import { StyleSheet, View } from 'react-native';
import { formatNumber } from '@/core/amounts';
import { translate } from '@/i18n';
import type { AnyColor } from '@/ui/base/palette';
import { useMdScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { roughTime } from '../offer-row/usualTime';
import type { PublicProfile } from '../records';
import { classColors, feedbackClass } from './statusClass';

/** How much somebody has traded here, how well, how fast, and with how many. */
export function TradingSummary({ profile }: { profile: PublicProfile }) {
  const { released_trades_count: trades = 0, trade_partners_count: partners = 0, feedback_summary } = profile;
  const { trade_completion_time: usual } = profile;
  const good = feedback_summary?.avg;
  const isInOneRow = useMdScreen();
  const figure = (label: string, value: string, color?: AnyColor) => (
    <View style={isInOneRow ? styles.quarter : styles.half}>
      <VText type="h4" color={color} style={styles.value}>
        {value}
      </VText>
      <VText type="l4" color="text500">
        {label}
      </VText>
    </View>
  );
  return (
    <View style={styles.figures}>
      {figure(translate('tradeCount'), formatNumber(trades), 'green600')}
      {figure(translate('trader_good_reviews'), good ? `${good}%` : '--', classColors[feedbackClass(good) ?? 'base'])}
      {figure(translate('trade_completion_time'), typeof usual === 'number' ? roughTime(usual) : '--')}
      {figure(translate('partnerCount'), formatNumber(partners), 'green600')}
    </View>
  );
}

const styles = StyleSheet.create({
  figures: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16 },
  quarter: { width: '25%' },
  half: { width: '50%' },
  value: { fontVariant: ['tabular-nums'] },
});
