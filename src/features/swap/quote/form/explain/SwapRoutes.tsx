/*
 * Shows how a swap's amount is split over the pools' routes. The container fetches the routes for
 * the pair and amount and has them turned into sorted percentages; the view lists them beside the
 * source coin, one row per route. Each row gives the share and then the coins passed on the way to
 * the destination.
 */
import { StyleSheet, View } from 'react-native';
import { type Amount, displayCurrency, formatFixedNumber, formatUniAmount } from '@/core/amounts';
import { inPercent, translate } from '@/i18n';
import { Icon } from '@/ui/classic/Icon';
import { COLORS } from '@/ui/kit/config/colors';
import { useMdScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import type { SwapPair } from '../../engines';
import { useCalculatedSwapRoutes } from '../../hooks';
import { normalizedSwapRoutePairs, type SwapRoutePair } from './swapRoutePairs';

interface ContainerProps extends SwapPair {
  sourceAmount: Amount;
}

/** The ways that the amount is spread over. */
export function SwapRoutesContainer({ sourceCoin, destinationCoin, sourceAmount }: ContainerProps) {
  const pair = { sourceCoin, destinationCoin };
  // The same amount is used to fetch the routes and to measure their shares; with two different
  // amounts the percentages would not add up.
  const swapRoutePairs = normalizedSwapRoutePairs(sourceAmount, useCalculatedSwapRoutes({ ...pair, sourceAmount }));
  // Empty if there are no routes yet or the amount is not above zero; then the heading goes as
  // well.
  if (swapRoutePairs.length === 0) return null;
  const amount = formatUniAmount(sourceAmount, pair.sourceCoin, { unitFormat: 'unit', stripInsignificantZeros: true });
  return (
    <View style={styles.block}>
      <VText bold>{translate('swap_best_way', { amount })}</VText>
      <SwapRoutesView {...pair} swapRoutePairs={swapRoutePairs} />
    </View>
  );
}

interface ViewProps {
  sourceCoin: string;
  destinationCoin: string;
  /**
   * Drawn in the given order. BridgeCoin serves as the React key, so no two entries should share
   * one.
   */
  swapRoutePairs: SwapRoutePair[];
}

export function SwapRoutesView({ sourceCoin, destinationCoin, swapRoutePairs }: ViewProps) {
  // Scales the arrows: 20 points wide on medium screens, 20 × 0.75 = 15 otherwise.
  const iconSizeRatio = useMdScreen() ? 1 : 0.75;
  return (
    <View testID="swap-routes-view" style={styles.routes}>
      <VText bold style={styles.source}>
        {displayCurrency(sourceCoin)}
      </VText>
      <View style={styles.ways}>
        {swapRoutePairs.map(({ BridgeCoin, IsDirect, sourceAmountPercentage }) => (
          <SwapRoutePairs
            key={BridgeCoin}
            bridgeCoin={BridgeCoin}
            isDirect={IsDirect}
            amountPercentage={sourceAmountPercentage}
            {...{ destinationCoin, iconSizeRatio }}
          />
        ))}
      </View>
    </View>
  );
}

interface PairProps {
  destinationCoin: string;
  bridgeCoin: string;
  /**
   * In per cent, not a fraction: 40 is shown as "40.00%".
   */
  amountPercentage: number;
  iconSizeRatio: number;
  isDirect: boolean;
}

/** "40.00% › USDT › ETH" */
export function SwapRoutePairs({ destinationCoin, bridgeCoin, amountPercentage, iconSizeRatio, isDirect }: PairProps) {
  // A direct route ignores its bridge coin: to ETH it lists just ETH, while one through USDT lists
  // USDT and then ETH.
  const coins = isDirect ? [destinationCoin] : [bridgeCoin, destinationCoin];
  return (
    <View style={styles.way}>
      <VText type="l5" bold color="primaryA" style={styles.share}>
        {inPercent(formatFixedNumber(amountPercentage))}
      </VText>
      {coins.map(coin => (
        <View key={coin} style={styles.way}>
          <Icon icon="right-open-big" size={20 * iconSizeRatio} color="primaryA" />
          <VText bold>{displayCurrency(coin)}</VText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: 8, paddingTop: 12, gap: 4, borderTopWidth: 1, borderTopColor: COLORS.gray100 },
  routes: { flexDirection: 'row', gap: 8 },
  source: { lineHeight: 28 },
  ways: { flex: 1 },
  way: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 28 },
  share: { paddingHorizontal: 10, paddingVertical: 2, borderRadius: 12, backgroundColor: COLORS.violet50 },
});
