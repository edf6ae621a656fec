import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { toLowerCase } from '@/core/amounts';
import { sendEventLog } from '@/core/analytics';
import type { RouteMatch } from '@/core/location/records';
import { Spin } from '@/ui/kit/Spin';
import { PriceChart } from './PriceChart';
import { calcCoinPricePrecision, generatePairFromQuery, isCoin } from './pair';

const EVENT_VIEW_CHART = 'View Chart';
/** Lets the screen slide in before the chart takes the processor. */
const FIRST_MOMENT = 200;

export interface ChartWebViewContainerProps {
  /** "dark"; anything else is light. */
  colorScheme?: string | null;
  /** The pair of the page's address counts before the one given here. */
  match?: Partial<RouteMatch>;
  fromCoin?: string;
  toCoin?: string;
  showToolbar?: boolean;
}

/** The pair may come from a link that anybody wrote. */
const knownCoin = (code: unknown) => (typeof code === 'string' && isCoin(toLowerCase(code)) ? code : undefined);

/** The price chart of a pair of coins, as large as its place. */
export function ChartWebViewContainer({
  colorScheme,
  match,
  showToolbar = false,
  ...given
}: ChartWebViewContainerProps) {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    sendEventLog(EVENT_VIEW_CHART);
    const timer = setTimeout(() => setIsReady(true), FIRST_MOMENT);
    return () => clearTimeout(timer);
  }, []);

  const from = knownCoin(match?.params?.fromCoin ?? given.fromCoin);
  const to = knownCoin(match?.params?.toCoin ?? given.toCoin);
  const settings = useMemo(() => {
    const pair = generatePairFromQuery(from, to);
    const precision = calcCoinPricePrecision(toLowerCase(pair.fromCoin), toLowerCase(pair.toCoin));
    return { ...pair, priceScale: 10 ** precision };
  }, [from, to]);

  if (!isReady) return <Spin style={styles.wait} />;
  return (
    <View style={styles.whole}>
      <PriceChart {...settings} showToolbar={showToolbar} isDark={colorScheme === 'dark'} />
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  wait: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
