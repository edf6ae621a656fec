import { useMemo, useState } from 'react';

/** How high rows were when they were last drawn, by the page's address and their own key. */
const pages: Record<string, Map<string, number>> = {};

/** The heights of a list's rows. They outlive the list: who comes back to a page finds it as long as they left it. */
export function useHeights(keys: readonly string[], estimate: number) {
  const [known] = useState(() => {
    const { pathname } = window.location;
    pages[pathname] ??= new Map();
    return pages[pathname];
  });
  // Asked for at each row that is drawn, in lists of thousands: nothing is looked up twice.
  const all = useMemo(() => keys.map(key => known.get(key) ?? estimate), [keys, known, estimate]);
  return {
    all: all as readonly number[],
    sum(start: number, end: number) {
      let sum = 0;
      for (let row = start; row < end; row += 1) sum += all[row] as number;
      return sum;
    },
    note(row: number, height: number) {
      all[row] = height;
      known.set(keys[row] as string, height);
    },
  };
}
