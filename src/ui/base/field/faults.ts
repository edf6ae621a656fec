import { createContext, type RefObject, useContext, useEffect, useRef } from 'react';
import type { View } from 'react-native';

/** A field with something wrong in it. */
export interface Fault {
  place: RefObject<View | null>;
  focusTarget?: RefObject<{ focus(): void } | null>;
}

/** Those of a long form. It can be sent from far below them. */
export const FaultsContext = createContext<Set<Fault> | undefined>(undefined);

/** A field tells the form around it while something is wrong. The place is for its frame. */
export function useFaultPlace(isInvalid: boolean, focusTarget?: Fault['focusTarget']) {
  const place = useRef<View>(null);
  const faults = useContext(FaultsContext);
  useEffect(() => {
    if (!isInvalid || !faults) return;
    const fault = { place, focusTarget };
    faults.add(fault);
    return () => void faults.delete(fault);
  }, [isInvalid, faults, focusTarget]);
  return place;
}
