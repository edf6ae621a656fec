import { StyleSheet } from 'react-native';
import { COLORS } from '@/ui/kit/config/colors';

/** Reviews side by side, as many as fit. */
export const cards = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  inRow: { flexGrow: 1, flexBasis: 300 },
  card: {
    gap: 8,
    padding: 16,
    borderWidth: 1,
    borderColor: COLORS.gray200,
    borderRadius: 4,
    backgroundColor: COLORS.white,
  },
});
