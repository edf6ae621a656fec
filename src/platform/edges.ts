import { useContext } from 'react';
import type { DimensionValue } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useIsTyping } from './keyboard';
import { isAndroid } from './target';

const useEdge = () => useContext(SafeAreaInsetsContext)?.bottom ?? 0;

/** What the phone itself needs at the lower edge of the screen. A keyboard lies over it. */
function useOwnBar() {
  const edge = useEdge();
  return useIsTyping() ? 0 : edge;
}

/** Space between the last line of a dialog and the lower edge of the screen, where the phone may have a bar of its own. */
export const useBottomSpace = (least: number): DimensionValue => Math.max(least, useOwnBar());

/** The same below a page. Android's own buttons stand beneath the whole app, so that there no page has to mind them. */
export function usePageBottom(): number {
  const bar = useOwnBar();
  return isAndroid ? 0 : bar;
}

/** How far above the edge of the screen the app ends: a layer over the screen begins below it. */
export function useBelowApp(): number {
  const edge = useEdge();
  return isAndroid ? edge : 0;
}
