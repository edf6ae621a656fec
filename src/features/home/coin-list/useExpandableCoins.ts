import { useCallback, useMemo, useState } from 'react';

/** The first rows of a list, or all of them once somebody asked for more. */
export function useExpandableCoins<Row>(coins: Row[] | undefined, limit: number) {
  const [isExpanded, setExpanded] = useState(false);
  const shown = useMemo(() => (isExpanded ? coins : coins?.slice(0, limit)), [coins, isExpanded, limit]);
  const showAll = useCallback(() => setExpanded(true), []);
  return [isExpanded, setExpanded, shown, showAll] as const;
}
