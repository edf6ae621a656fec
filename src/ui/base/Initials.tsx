import { StyleSheet, Text, View } from 'react-native';
import { disc } from './disc';
import { COLORS_PALETTE } from './palette';

/** Stands where a logo is missing. */
export const Initials = ({ of: word, size }: { of: string; size: number }) => (
  <View aria-hidden style={[disc(size), styles.disc]}>
    <Text style={[styles.letters, { fontSize: size * 0.36 }]}>{word.slice(0, 3).toUpperCase()}</Text>
  </View>
);

const styles = StyleSheet.create({
  disc: { backgroundColor: COLORS_PALETTE.violet100 },
  letters: { fontWeight: '700', color: COLORS_PALETTE.violet800 },
});
