import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { askUntilThere } from '@/core/load/untilThere';
import { translate } from '@/i18n/translate';
import { VText } from '@/ui/kit/VText';
import { ChartToolbar } from './ChartToolbar';
import type { ChartSettings } from './records';

/** The price chart, drawn in the page itself. */
export function PriceChart({ fromCoin, toCoin, priceScale, showToolbar, isDark }: ChartSettings) {
  const place = useRef<View>(null);
  const [minutes, setMinutes] = useState(60);
  /** The latest price: absent before the first answer, null when the exchange has none to tell. */
  const [price, setPrice] = useState<number | null>();

  useEffect(() => {
    let close: (() => void) | undefined;
    // The drawing library is large; only those who look at a chart pay for it.
    const stopAsking = askUntilThere(
      () => import('./drawChart'),
      ({ drawChart }) => {
        const element = place.current as unknown as HTMLElement; // what a view is in a browser
        close = drawChart(element, { fromCoin, toCoin, priceScale, isDark, minutes, onPrice: setPrice });
      },
      () => setPrice(null),
    );
    return () => {
      stopAsking();
      close?.();
    };
  }, [fromCoin, toCoin, priceScale, isDark, minutes]);

  const pair = `${fromCoin}/${toCoin}`;
  return (
    <View style={styles.whole}>
      {showToolbar && <ChartToolbar {...{ pair, price, priceScale, isDark, minutes, setMinutes }} />}
      <View ref={place} style={styles.whole} role="img" aria-label={pair} />
      {price === null && (
        <VText style={styles.note} color={isDark ? 'gray300' : 'text500'} title={translate('chart_no_prices')} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  note: { position: 'absolute', top: '45%', alignSelf: 'center', padding: 16 },
});
