import { useState } from 'react';

/** How high rows were when they were last drawn, by the page's address and their own key. */
const pages: Record<string, Map<string, number>> = {};

/** The heights of a list's rows. They outlive the list: who comes back to a page finds it as long as they left it. */
export function useHeights(keys: readonly string[], estimate: number) {
  const [known] = useState(() => {
    const { pathname } = window.location;
    pages[pathname] ??= new Map();
    return pages[pathname];
  });
  const of = (start?: number, end?: number) => keys.slice(start, end).map(key => known.get(key) ?? estimate);
  return {
    of,
    sum: (start?: number, end?: number) => of(start, end).reduce((sum, height) => sum + height, 0),
    note: (row: number, height: number) => known.set(keys[row] as string, height),
  };
}
