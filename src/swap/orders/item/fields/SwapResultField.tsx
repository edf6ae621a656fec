/*
 * Shows on one line the amount given, an arrow and the amount that comes for it. The given side
 * depends on status and order type, while the other side comes from useExpectedAmount.
 */
import { StyleSheet, View } from 'react-native';
import { displayCurrency, formatUniAmount } from '@/core/amounts';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import type { SwapOrder } from '../../records';
import { useExpectedAmount } from '../../swap-back';

/** What was given, and what comes for it. */
export function SwapResultField({ swap }: { swap: SwapOrder }) {
  const { status, order_type, source_coin, destination_coin } = swap;
  const isLimitOrder = order_type === 'limit';
  // A limit order of 100 with 40 filled shows 40 while it is partly filled; any other order shows
  // its full source amount.
  const source = status === 'partial_filled' && isLimitOrder ? swap.filled_amount : swap.source_amount;
  const destination = useExpectedAmount(swap);
  // Puts '~' before the amount until the order is filled, but not for a limit order.
  const isEstimate = status !== 'filled' && !isLimitOrder;
  // A destination that is missing or zero fails the test for more than 0, and then only the coin's
  // name stands after the arrow.
  return (
    <View style={styles.result}>
      <VText type="l2" color="text900">
        <VText bold>{formatUniAmount(source, source_coin)}</VText>
        {` ${displayCurrency(source_coin)}`}
      </VText>
      <Icon name="arrow-right" size={16} color="text500" />
      <VText type="l2" color="text900">
        {Number(destination) > 0 && (
          <VText bold>{`${isEstimate ? '~ ' : ''}${formatUniAmount(destination, destination_coin)} `}</VText>
        )}
        {displayCurrency(destination_coin)}
      </VText>
    </View>
  );
}

const styles = StyleSheet.create({
  result: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
});
