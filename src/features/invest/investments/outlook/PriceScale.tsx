/*
 * Turns the prices of an outlook into percentages of the track's width and places the bar and the
 * marks by them. It keeps no state: another price means another drawing.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/ui/kit/config/colors';
import type { Outlook } from './outlookOf';

/** Without a take-profit there is no upper end: the scale goes on so far beyond the price. */
const ROOM_ABOVE = 1.25;

/** Where the price stands between the two ends of an investment. The figures beside it say the same in words. */
export function PriceScale({ price, boughtAt, low, high }: Outlook) {
  // Without a lower closing point the scale begins at zero, where the coins are worth nothing.
  const lowest = low?.price ?? 0;
  // The larger of the two is taken so that both marks fit: bought at 120 and now at 100, the scale
  // ends at 150.
  const highest = high?.price ?? Math.max(price, boughtAt) * ROOM_ABOVE;
  // A price beyond an end stays at the edge instead of leaving the track.
  const placeOf = (one: number) => Math.min(100, Math.max(0, ((one - lowest) / (highest - lowest)) * 100));
  // From 80 to 130, a price of 90 stands at 20 and a purchase at 100 stands at 40: the bar starts
  // at 20, is 20 wide and is red.
  const [now, start] = [placeOf(price), placeOf(boughtAt)];
  return (
    <View testID="price-scale" aria-hidden style={styles.scale}>
      <View style={styles.track}>
        <View
          style={[
            styles.change,
            { left: `${Math.min(now, start)}%`, width: `${Math.abs(now - start)}%` },
            { backgroundColor: now < start ? COLORS.red500 : COLORS.green500 },
          ]}
        />
      </View>
      {low && <View style={[styles.end, styles.low]} />}
      {high && <View style={[styles.end, styles.high]} />}
      <View style={[styles.start, { left: `${start}%` }]} />
      <View testID="price-now" style={[styles.now, { left: `${now}%` }]} />
    </View>
  );
}

/**
 * Negative margins of half the width centre both marks on their percentage. The scale's own margin
 * of 8 leaves room for the half of the price mark that stands out at 0 or 100.
 */
const styles = StyleSheet.create({
  scale: { height: 24, justifyContent: 'center', marginHorizontal: 8 },
  track: { height: 8, borderRadius: 4, overflow: 'hidden', backgroundColor: COLORS.gray200 },
  change: { position: 'absolute', top: 0, bottom: 0 },
  end: { position: 'absolute', width: 4, height: 20, borderRadius: 2 },
  low: { left: -4, backgroundColor: COLORS.red500 },
  high: { right: -4, backgroundColor: COLORS.green500 },
  start: { position: 'absolute', width: 2, height: 16, marginLeft: -1, backgroundColor: COLORS.text600 },
  now: {
    position: 'absolute',
    width: 16,
    height: 16,
    marginLeft: -8,
    borderRadius: 8,
    borderWidth: 3,
    borderColor: COLORS.white,
    backgroundColor: COLORS.purple,
  },
});
