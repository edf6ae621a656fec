/*
 * Lays out one coin's card in three lines: icon and seven-day chart, name and price, pair and
 * one-day change. It shows the same CoinCard record as VerticalLayout, but with the chart beside
 * the icon, where that one stacks the parts. The prices arrive as finished text, so the only
 * formatting done here is the pair's name against USDT.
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

/**
 * The test id is built from the coin code, so 'btc' gives `fund-coin-btc`, the same id that
 * VerticalLayout gives that coin.
 */
export const HorizontalLayout = withComponentMemo(
  ({ coin, displayPrice, displayedCurrencyName, oneDayChange, chartData7Days }: CoinCard) => (
    <Box variant="white" padding="4x" testID={`fund-coin-${coin}`} style={styles.card}>
      <View style={styles.line}>
        <CoinIcon coin={coin} size={32} />
        <View style={styles.chart}>
          <AreaLineChart
            data={chartData7Days}
            height={32}
            stroke={COLORS_PALETTE.green500}
            fill={COLORS_PALETTE.green50}
          />
        </View>
      </View>
      <View style={styles.line}>
        <VText bold>{displayedCurrencyName}</VText>
        <VText bold>{displayPrice}</VText>
      </View>
      <View style={styles.line}>
        <VText color="text500">{getDisplayPairCurrency(coin, 'usdt')}</VText>
        <PriceChangeDisplayer percentageOfChange={oneDayChange} />
      </View>
    </Box>
  ),
  'HorizontalLayout',
);

/**
 * The chart's box is half of its line; `space-between` then holds it at the right edge, opposite
 * the icon.
 */
const styles = StyleSheet.create({
  card: { gap: 8 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  chart: { width: '50%' },
});
