/*
 * Draws the row above the chart: the pair, its latest price and a button for each bar length. It
 * keeps no state: the chosen length comes in as minutes, and a press goes back through setMinutes
 * to the owner, which then hands down the new value.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { formatCurrency } from '@/core/amounts/numberText';
import { VText } from '@/ui/kit/VText';
import { decimalsOf } from './records';

/**
 * Lengths are counted in minutes, so "4h" is 240 and "1D" is 1440.
 */
const HOUR = 60;
/** How long a bar can be, as charts everywhere call it. */
const lengths = [
  { name: '1m', minutes: 1 },
  { name: '15m', minutes: 15 },
  { name: '1h', minutes: HOUR },
  { name: '4h', minutes: 4 * HOUR },
  { name: '1D', minutes: 24 * HOUR },
];

interface Props {
  pair: string;
  /**
   * May be absent or null while no price is known; where formatting leaves no text, a space is
   * shown.
   */
  price?: number | null;
  /**
   * A power of ten rather than a count of decimals: 100 stands for two.
   */
  priceScale: number;
  isDark: boolean;
  /**
   * Must equal one of the lengths above for a button to look pressed.
   */
  minutes: number;
  setMinutes: (minutes: number) => void;
}

/** What the chart shows, the price now, and the choice of how far one sees. */
export function ChartToolbar({ pair, price, priceScale, isDark, minutes, setMinutes }: Props) {
  const quiet = isDark ? 'gray300' : 'text500';
  return (
    <View style={styles.toolbar}>
      <View style={styles.price}>
        <VText type="l5" color={quiet} title={pair} />
        <VText
          type="h4"
          color={isDark ? 'white' : 'text900'}
          title={formatCurrency(price, decimalsOf(priceScale)) || ' '}
        />
      </View>
      {lengths.map(length => (
        <Pressable
          key={length.name}
          role="button"
          aria-pressed={length.minutes === minutes}
          style={styles.button}
          onPress={() => setMinutes(length.minutes)}
        >
          <VText type="l4" color={quiet} bold={length.minutes === minutes} title={length.name} />
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  toolbar: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', paddingHorizontal: 16, paddingVertical: 8 },
  price: { marginRight: 16 },
  button: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
