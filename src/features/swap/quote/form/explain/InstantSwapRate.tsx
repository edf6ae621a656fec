/*
 * Shows the current rate of a market swap, under a label that tells whether it holds for the typed
 * amount or is the general market price. The rate passes from the store through a deferred value
 * into a memoized component, so typing is not held up by drawing it. In the native app an icon
 * also opens the price chart.
 */
import { memo, useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '@/core/store';
import { translate, withColon } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { Icon } from '@/ui/classic/Icon';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { ReversibleSwapRate } from '../../ReversibleSwapRate';
import { useShowChart } from '../chart/useShowChart';
import {
  selectSwapFormDestinationCoin,
  selectSwapFormInstantSwapRate,
  selectSwapFormOrderType,
  selectSwapFormSourceCoin,
  selectSwapQuoteStatus,
} from '../state/selectors';

/** The price that the amount has now. The amount itself is painted first. */
export const InstantSwapRate = () => <Rate rate={useDeferredValue(useSelector(selectSwapFormInstantSwapRate))} />;

/**
 * The memo is what makes deferring work: in the urgent render the rate is still the old one, so
 * this part is skipped and drawn later.
 */
const Rate = memo(({ rate }: { rate?: number }) => {
  const showChart = useShowChart();
  // Selecting a boolean redraws this only when the answer flips, not at each change of status.
  const isForAmount = useSelector((state: RootState) => selectSwapQuoteStatus(state) !== 'empty');
  const orderType = useSelector(selectSwapFormOrderType);
  const sourceCoin = useSelector(selectSwapFormSourceCoin);
  const destinationCoin = useSelector(selectSwapFormDestinationCoin);
  // Stands after all hooks, whose order must not change. `!rate` catches undefined, 0 and NaN; the
  // finite check adds infinity.
  if (orderType !== 'market' || !rate || !Number.isFinite(rate) || !sourceCoin || !destinationCoin) return null;
  return (
    <View testID="instant-swap-rate" style={styles.line}>
      <View style={styles.label}>
        {isNativeApp && (
          <Icon
            icon="chart"
            size={16}
            color="primaryA"
            testID="open-chart"
            accessibilityLabel={translate('swap_price_chart')}
            onClick={showChart}
          />
        )}
        <VText color="text500">
          {withColon(translate(isForAmount ? 'swap_price_for_amount' : 'swap_market_price_label'))}
        </VText>
      </View>
      <ReversibleSwapRate {...{ sourceCoin, destinationCoin }} swapRate={rate} />
    </View>
  );
});

/**
 * Wrapping lets the rate drop below its label on a narrow screen.
 */
const styles = StyleSheet.create({
  label: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'space-between',
    columnGap: 8,
    minHeight: 44,
    marginTop: 8,
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: COLORS.gray50,
  },
});
