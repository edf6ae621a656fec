import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { restPresses } from '@/platform/pressRest';
import { takeLostFocus } from '@/platform/takeLostFocus';

/**
 * For the part of a page that a step leads to: the button that was pressed for it is gone with the step. Not when the
 * page opens.
 */
export function useNextFocus(step: unknown) {
  const place = useRef<View>(null);
  const before = useRef(step);
  useEffect(() => {
    if (before.current === step) return;
    before.current = step;
    restPresses();
    takeLostFocus(place.current);
  }, [step]);
  return { ref: place, tabIndex: -1 } as const;
}
