import { StyleSheet, Text, View } from 'react-native';
import { CURRENCY_FORMATS } from '@/core/env/globals';
import { COLORS } from '../kit/config/colors';
import { disc } from './disc';

/** Stands where a logo is missing: the sign of a country's money, or the first letters of a coin. */
export function Initials({ of: word, size }: { of: string; size: number }) {
  const sign = CURRENCY_FORMATS[word.toLowerCase()]?.symbol;
  return (
    <View aria-hidden style={[disc(size), styles.disc]}>
      <Text style={[styles.letters, { fontSize: size * (sign ? 0.5 : 0.36) }]}>
        {sign ?? word.slice(0, 3).toUpperCase()}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { backgroundColor: COLORS.violet100 },
  letters: { fontWeight: '700', color: COLORS.violet800 },
});
