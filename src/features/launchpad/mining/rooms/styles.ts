import { StyleSheet } from 'react-native';

/** What the pieces of this section have in common. */
export const styles = StyleSheet.create({
  block: { gap: 12 },
  wide: { gap: 20 },
  /** In a box: the words of its cells stand under those of the box. */
  table: { marginHorizontal: -12 },
  /** Side by side, as far as there is room. */
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 16, rowGap: 8 },
  ends: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
});
