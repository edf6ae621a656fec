import type { DimensionValue } from 'react-native';
import { useSafeAreaInsets } from './safeArea';

/** Space between the last line of a dialog and the lower edge of the screen, where the phone may have a bar of its own. */
export const useBottomSpace = (least: number) => `max(${least}px, env(safe-area-inset-bottom))` as DimensionValue;

/** The same below a page of the phone app. */
export const usePageBottom = (): number => useSafeAreaInsets().bottom;

/** The window is the app's alone. */
export const useBelowApp = (): number => 0;
