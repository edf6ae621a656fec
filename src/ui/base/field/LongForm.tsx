import { type ReactNode, useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import { useScrollTo } from '../useScrollTo';
import { type Fault, FaultsContext } from './faults';

interface LongFormProps {
  /** How often somebody has tried to go on with something wrong. It never falls while the form is open. */
  failures: number;
  children: ReactNode;
}

/** Around the fields of a long form: whoever wants to go on with something wrong is taken to the first such field. */
export function LongForm({ failures, children }: LongFormProps) {
  const [faults] = useState(() => new Set<Fault>());
  const scrollTo = useScrollTo();
  const shown = useRef(failures);
  useEffect(() => {
    if (failures <= shown.current) return;
    shown.current = failures;
    void firstOf([...faults]).then(fault => {
      if (!fault) return;
      scrollTo(fault.place.current);
      (fault.focusTarget?.current ?? fault.place.current)?.focus();
    });
  }, [failures]);
  return <FaultsContext value={faults}>{children}</FaultsContext>;
}

async function firstOf(faults: Fault[]) {
  if (faults.length < 2) return faults[0];
  const tops = await Promise.all(faults.map(({ place }) => topOf(place.current)));
  return faults[tops.indexOf(Math.min(...tops))];
}

const topOf = (place: View | null) =>
  new Promise<number>(resolve => {
    if (place) place.measureInWindow((_, top) => resolve(top));
    else resolve(Number.POSITIVE_INFINITY);
  });
