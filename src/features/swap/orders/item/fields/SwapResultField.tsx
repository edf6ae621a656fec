/*
 * Draws an order as the amount given, an arrow and the amount that comes for it. It first decides
 * whether the order is told by its exchanged part or as a whole, and then takes both amounts by
 * that one choice, so that a part never stands beside a whole.
 */
import { StyleSheet, View } from 'react-native';
import { displayCurrency, formatUniAmount } from '@/core/amounts';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { arrived } from '../../arrived';
import type { SwapOrder } from '../../records';
import { isFilledOrPartiallyFilled, isOpenOrder } from '../../standing';
import { useExpectedAmount } from '../../swap-back';

/** What was given, and what comes for it. */
export function SwapResultField({ swap }: { swap: SwapOrder }) {
  const { status, order_type, source_coin, destination_coin } = swap;
  const isLimitOrder = order_type === 'limit';
  const isFilled = status === 'filled';
  const expected = useExpectedAmount(swap);
  // Both figures are of the same part: what was exchanged, or all of it.
  const isPart = !isFilled && isFilledOrPartiallyFilled(swap) && (isLimitOrder || !isOpenOrder(swap));
  // A cancelled order with 0.25 BTC exchanged shows 0.25 beside what arrived for it. A market
  // order that is still partial_filled is open, so it is told as a whole: source_amount beside the
  // expected amount.
  const [source, destination] = isPart
    ? [swap.filled_amount, arrived(swap, swap.destination_amount ?? 0)]
    : [swap.source_amount, expected];
  // The "~" is left for market orders that are not settled. An amount that is null or zero is not
  // drawn at all, and the coin then stands alone.
  const isEstimate = !isFilled && !isPart && !isLimitOrder;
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
