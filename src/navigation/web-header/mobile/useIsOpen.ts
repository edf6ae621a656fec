import { useLocationStateParams, useLocationType } from '../../location/hooks';
import type { Entry } from './areas';

/** Tells which of the frame's entries leads to the page that is open. */
export function useIsOpen() {
  const type = useLocationType();
  const { mode } = useLocationStateParams();
  return ({ to }: Entry) => to.type === type && (type !== 'root.landing' || to.payload?.mode === mode);
}
