import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { usePageLink } from '@/core/location/pageLink';
import type { RouteAction } from '@/core/location/records';
import { isNativeApp } from '@/platform/target';
import { setSearchResultScreen } from '../actions';
import type { ResultScreenName } from '../records';

/** A link to what was found. On the phone the screen that it opens leads back to the search. */
export function useResultLink(screen: ResultScreenName, to: RouteAction) {
  const dispatch = useDispatch();
  const noteScreen = useCallback(() => {
    if (isNativeApp) dispatch(setSearchResultScreen(screen));
  }, [dispatch, screen]);
  return usePageLink(to, noteScreen);
}
