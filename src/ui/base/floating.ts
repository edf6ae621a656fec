import type { ViewStyle } from 'react-native';
import { COLORS } from '../kit/config/colors';

/** The one soft shadow, of everything that lies over the page. */
export const floating: ViewStyle = {
  shadowColor: COLORS.shadowColorPrimary,
  shadowOffset: { width: 0, height: 8 },
  shadowRadius: 24,
  shadowOpacity: 0.16,
  elevation: 8,
};
