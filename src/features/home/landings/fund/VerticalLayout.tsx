/*
 * Lays out one coin's card from top to bottom: icon with name and pair, seven-day chart, price,
 * one-day change. It takes the same CoinCard record as HorizontalLayout, so a change to that
 * record touches both. Here the chart has a line to itself and is 65 high instead of 32.
 */
import { StyleSheet, View } from 'react-native';
import { getDisplayPairCurrency } from '@/core/amounts';
import { COLORS_PALETTE } from '@/ui/base/palette';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { AreaLineChart } from '@/ui/classic/AreaLineChart';
import { Box } from '@/ui/kit/Box';
import { CoinIcon } from '@/ui/kit/CoinIcon';
import { VText } from '@/ui/kit/VText';
import { PriceChangeDisplayer } from '@/ui/shared/PriceChangeDisplayer';
import type { CoinCard } from './records';

export const VerticalLayout = withComponentMemo(
  ({ coin, displayPrice, displayedCurrencyName, oneDayChange, chartData7Days }: CoinCard) => (
    <Box variant="white" padding="3x" testID={`fund-coin-${coin}`} style={styles.card}>
      <View style={styles.head}>
        <CoinIcon coin={coin} size={32} />
        <View style={styles.name}>
          <VText bold numberOfLines={1}>
            {displayedCurrencyName}
          </VText>
          <VText type="l4" color="text500">
            {getDisplayPairCurrency(coin, 'usdt')}
          </VText>
        </View>
      </View>
      <AreaLineChart data={chartData7Days} height={65} stroke={COLORS_PALETTE.green500} fill={COLORS_PALETTE.green50} />
      <VText bold>{displayPrice}</VText>
      <PriceChangeDisplayer percentageOfChange={oneDayChange} textSize={14} />
    </Box>
  ),
  'VerticalLayout',
);

/**
 * `name` takes the width that the 32-wide icon and the gap of 8 leave over. That bound is what
 * lets the one-line coin name be cut short instead of widening the card.
 */
const styles = StyleSheet.create({
  card: { gap: 8 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
});
