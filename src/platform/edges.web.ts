import type { DimensionValue } from 'react-native';

/** Space between the last line of something and the lower edge of the screen, where the phone may have a bar of its own. */
export const useBottomSpace = (least: number) => `max(${least}px, env(safe-area-inset-bottom))` as DimensionValue;
