import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useUpdate } from '@/core/hooks';
import { updateUrlQuery, useRouteLocation } from '@/navigation';
import { isNativeApp } from '@/platform/target';
import { searchFor } from './search';
import { selectGlobalSearchString } from './slice';

/**
 * Searches what the address says: the older phone app and links bring a text in it. On the website it says what was
 * searched last, so that a reload finds the same.
 */
export function useTextInAddress(query: unknown) {
  const dispatch = useDispatch();
  const location = useRouteLocation();
  const searched = useSelector(selectGlobalSearchString);
  useEffect(() => {
    if (typeof query === 'string' && query !== searched) for (const action of searchFor(query)) dispatch(action);
  }, [dispatch, query]);
  useUpdate(() => {
    if (isNativeApp || searched === (query ?? '')) return;
    // Back leads to the page before the search, and not through every text.
    const here = { ...location, payload: { ...location.payload, redirect: true } };
    updateUrlQuery(here, 'query', searched || undefined);
  }, [searched]);
}
