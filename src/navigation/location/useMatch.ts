import { useMemo } from 'react';
import { useRouteLocation } from './hooks';

/** What a page learns from its address; the same object until the address changes. */
export function useMatch() {
  const { type, payload, query, search, pathname, prev } = useRouteLocation();
  return useMemo(
    () => ({
      params: { ...payload, ...query },
      routerState: {
        current: { name: type, path: pathname },
        prev: { name: prev?.type, path: prev?.pathname },
      },
      search,
    }),
    [type, payload, query, search, pathname, prev?.type, prev?.pathname],
  );
}
