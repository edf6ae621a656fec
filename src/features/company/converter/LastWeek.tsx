/*
 * Turns hourly dollar prices into one line a day, with the price in local money and the change
 * from the day before. The week helpers reduce and compare the prices, and the conversion happens
 * only when a price is drawn.
 */
import { StyleSheet, View } from 'react-native';
import { formatCurrency, multiply } from '@/core/amounts';
import { CURRENCY_PRECISION } from '@/core/env/globals';
import type { Amount } from '@/core/market/records';
import { translate } from '@/i18n';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { PriceChangeDisplayer } from '@/ui/shared/PriceChangeDisplayer';
import { calculateDiffInPercentage, convertDataPriceHourlyToDaily, daysAgoToFormattedDate } from './week';

interface Props {
  /** Of each hour, in US dollars. */
  prices?: Amount[];
  /**
   * Also picks the number of decimals from CURRENCY_PRECISION; a currency without an entry gets 2.
   */
  fiatCurrency: string;
  /** So much money is one US dollar. */
  moneyPerDollar: Amount;
}

/** What a Bitcoin cost on each of the last days, the latest first. */
export function LastWeek({ prices, fiatCurrency, moneyPerDollar }: Props) {
  // After the reversal, index 0 is the latest day, so the index doubles as the number of days ago
  // and is passed on as such.
  const days = convertDataPriceHourlyToDaily(prices).reverse();
  // One day alone has nothing to be compared with, so the whole block is left out, as it is when
  // there are no days.
  if (days.length < 2) return null;
  return (
    <View style={styles.list}>
      <VText heading={2} type="h4">
        {translate('converter_week', { currency: fiatCurrency })}
      </VText>
      {days.map((price, daysAgo) => {
        // The next index is the previous day. With 7 days, index 6 reads index 7, gets undefined
        // and shows no change. The percentage uses dollar prices, because multiplying both days by
        // the same rate wouldn't alter it.
        const before = days[daysAgo + 1];
        return (
          <View key={daysAgo} testID="converter-day" style={styles.day}>
            <VText style={styles.date}>{daysAgoToFormattedDate(daysAgo)}</VText>
            <VText bold>{formatCurrency(multiply(price, moneyPerDollar), CURRENCY_PRECISION[fiatCurrency] ?? 2)}</VText>
            <View style={styles.change}>
              {before !== undefined && (
                <PriceChangeDisplayer percentageOfChange={calculateDiffInPercentage(before, price)} textSize={14} />
              )}
            </View>
          </View>
        );
      })}
    </View>
  );
}

/**
 * The change keeps its width of 96 even when empty, so the oldest day's price stays in line with
 * the others.
 */
const styles = StyleSheet.create({
  list: { gap: 4, padding: 16, borderRadius: 4, backgroundColor: COLORS.white },
  day: { flexDirection: 'row', alignItems: 'center', minHeight: 40, borderTopWidth: 1, borderTopColor: COLORS.gray100 },
  date: { flex: 1 },
  change: { width: 96, alignItems: 'flex-end' },
});
