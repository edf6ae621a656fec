/*
 * Draws the body of the price sheet in one of three states, chosen by `priceData`: a skeleton, an
 * empty box, or the price with its change and curve. The time buttons stand below in each state,
 * so another window can be picked while prices load or are missing. Nothing is kept here; data and
 * window come from the caller, and a press goes back through `setTimeWindow`.
 */
import { StyleSheet, View } from 'react-native';
import { displayCurrency, formatCurrency, getCoinRatePrecision } from '@/core/amounts';
import { translate } from '@/i18n';
import { AreaLineChart } from '@/ui/classic/AreaLineChart';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { VText } from '@/ui/kit/VText';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import type { PriceTimeWindow, SwapPriceData } from '../../create/records';
import { PriceChangedInfo } from './PriceChangedInfo';
import { TimeWindowButtons } from './TimeWindowButtons';

interface Props {
  /** Of the drawing, in pixels. */
  height: number;
  /**
   * One unit of this coin is priced in `token1`. Both reach `Course` through the rest props
   * `pair`.
   */
  token0: string;
  token1: string;
  /** Absent while it is on its way, null when there is none. */
  priceData?: SwapPriceData | null;
  timeWindow: PriceTimeWindow;
  setTimeWindow(window: PriceTimeWindow): void;
}

/** What one coin has cost in the other. */
export const PriceChart = ({ height, priceData, timeWindow, setTimeWindow, ...pair }: Props) => (
  <View style={styles.chart}>
    {priceData === undefined && <Skeleton rows={1} rowHeight={height + 90} />}
    {priceData === null && <EmptyBox title={translate('chart_no_prices')} />}
    {priceData && <Course {...pair} {...{ height, priceData }} />}
    <TimeWindowButtons {...{ timeWindow, setTimeWindow }} />
  </View>
);

type CourseProps = Pick<Props, 'height' | 'token0' | 'token1'> & { priceData: SwapPriceData };

function Course({ height, token0, token1, priceData }: CourseProps) {
  // Used for the price and for its change, so both are formatted from one precision.
  const precision = getCoinRatePrecision({ sourceCoin: token0, destinationCoin: token1 });
  const price = `${formatCurrency(priceData.current_price, precision)} ${displayCurrency(token1)}`;
  return (
    <View>
      <VText color="text500">{`1 ${displayCurrency(token0)} =`}</VText>
      <VText type="h3">{price}</VText>
      <PriceChangedInfo
        token1={token1}
        currentPrice={priceData.current_price}
        openPrice={priceData.open_price}
        coinPricePrecision={precision}
      />
      <View style={styles.course}>
        <AreaLineChart height={height} data={priceData.prices.map(({ price }) => Number(price))} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ chart: { gap: 16 }, course: { marginTop: 12 } });
