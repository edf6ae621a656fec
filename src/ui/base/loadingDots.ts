import { StyleSheet } from 'react-native';
import { COLORS } from '../kit/config/colors';

export const DOT_COLORS = [COLORS.primary, COLORS.danger, COLORS.simplex];
/** Each dot appears, stays and goes, a step for each, in ms. */
export const DOT_STEP = 500;
/** How much later than its neighbour a dot takes every step. */
export const DOT_LAG = 100;

export const dotStyles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
  dot: { width: 10, height: 10, borderRadius: 5, marginLeft: 10 },
});
