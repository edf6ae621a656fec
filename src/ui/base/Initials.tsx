import { StyleSheet, Text, View } from 'react-native';
import { COLORS_PALETTE } from './palette';

/** Stands where a logo is missing. */
export const Initials = ({ of: word, size }: { of: string; size: number }) => (
  <View aria-hidden style={[styles.disc, { width: size, height: size, borderRadius: size / 2 }]}>
    <Text style={[styles.letters, { fontSize: size * 0.36 }]}>{word.slice(0, 3).toUpperCase()}</Text>
  </View>
);

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS_PALETTE.violet100 },
  letters: { fontWeight: '700', color: COLORS_PALETTE.violet800 },
});
