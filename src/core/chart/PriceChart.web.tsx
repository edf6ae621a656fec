/*
 * Draws the prices of a pair into a view that React leaves empty, while React itself keeps the
 * toolbar, the chosen bar length and the note for missing prices. A change of pair, scale, colours
 * or bar length ends the old drawing and starts another in the same view.
 */
import { useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { translate } from '@/i18n/translate';
import { VText } from '@/ui/kit/VText';
import type { ChartSettings } from './records';

const HOUR = 60;
/**
 * The minutes are both the state and the mark of the pressed button, so no two entries may share a
 * value: 4h is 240, 1D is 1440.
 */
const lengths = [
  { name: '1m', minutes: 1 },
  { name: '15m', minutes: 15 },
  { name: '1h', minutes: HOUR },
  { name: '4h', minutes: 4 * HOUR },
  { name: '1D', minutes: 24 * HOUR },
];

/** The price chart, drawn in the page itself. */
export function PriceChart({ fromCoin, toCoin, priceScale, showToolbar, isDark }: ChartSettings) {
  const place = useRef<View>(null);
  const [minutes, setMinutes] = useState(HOUR);
  // Starts as true, so that the note stays away while the library is still loading.
  const [isAnswered, setIsAnswered] = useState(true);

  useEffect(() => {
    let close: (() => void) | undefined = () => {};
    // The drawing library is large; only those who look at a chart pay for it.
    import('./drawChart').then(
      ({ drawChart }) => {
        // Undefined once the cleanup has run. A library that arrives after a switch from 1h to 4h,
        // or after the chart has gone, must not draw: nobody would be left to end that drawing.
        if (!close) return;
        const element = place.current as unknown as HTMLElement; // what a view is in a browser
        close = drawChart(element, { fromCoin, toCoin, priceScale, isDark, minutes, onAnswer: setIsAnswered });
      },
      () => setIsAnswered(false),
    );
    return () => {
      close?.();
      close = undefined;
    };
  }, [fromCoin, toCoin, priceScale, isDark, minutes]);

  const color = isDark ? 'gray300' : 'text500';
  return (
    <View style={styles.whole}>
      {showToolbar && (
        <View style={styles.toolbar} role="toolbar">
          <VText bold color={isDark ? 'white' : 'text800'} title={`${fromCoin}/${toCoin}`} />
          {lengths.map(length => (
            <Pressable
              key={length.name}
              role="button"
              aria-pressed={length.minutes === minutes}
              style={styles.button}
              onPress={() => setMinutes(length.minutes)}
            >
              <VText type="l4" color={color} bold={length.minutes === minutes} title={length.name} />
            </Pressable>
          ))}
        </View>
      )}
      <View ref={place} style={styles.whole} role="img" aria-label={`${fromCoin}/${toCoin}`} />
      {!isAnswered && <VText style={styles.note} color={color} title={translate('chart_no_prices')} />}
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  toolbar: { flexDirection: 'row', alignItems: 'center', paddingLeft: 16 },
  button: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  note: { position: 'absolute', top: '45%', alignSelf: 'center', padding: 16 },
});
