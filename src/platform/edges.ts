import { useContext } from 'react';
import type { DimensionValue } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

/** Space between the last line of something and the lower edge of the screen, where the phone may have a bar of its own. */
export const useBottomSpace = (least: number): DimensionValue =>
  Math.max(least, useContext(SafeAreaInsetsContext)?.bottom ?? 0);
