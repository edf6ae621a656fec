import { useIsFocused, useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect, useLayoutEffect, useRef } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { selectPageTitle } from '@/core/env';
import { selectLocation } from '@/core/location';
import { locationChanged } from '@/core/location/actions';
import type { Location } from '@/core/location/records';
import { accessOf, selectIsLoggedIn } from '@/core/session';
import type { RootState } from '@/core/store';
import { restPresses } from '@/platform/pressRest';
import { FocusedContext } from '../../location/FocusedContext';
import { PageLocation } from '../../location/PageLocation';
import { withoutHistory } from '../../router/address';
import { routeOf } from '../../routes';
import { onPressBack } from '../onPressBack';

/**
 * Tells the page inside where it stands and whether its screen is in front. A screen that comes to the front again, by a
 * step back, is where the app is from then on.
 */
export function PagePlace({ location, children }: { location?: Location; children: ReactNode }) {
  const isFocused = useIsFocused();
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  // Before the page's own effects: what it asks for when it is in front again is asked from its own address.
  useLayoutEffect(() => {
    const state = store.getState();
    const current = selectLocation(state);
    if (!isFocused || !location || current.pathname === location.pathname) return;
    // Somebody left the login without logging in: the private page below it is no place to stay.
    const isPrivate = accessOf(routeOf(location.type), location.payload) === 'user';
    if (isPrivate && !selectIsLoggedIn(state)) return onPressBack();
    dispatch(locationChanged({ ...location, prev: withoutHistory(current) }));
  }, [isFocused, location, dispatch, store]);
  useLayoutEffect(restPresses, [isFocused]);
  useOwnTitle(isFocused);
  return (
    <FocusedContext value={isFocused}>
      <PageLocation value={location}>{children}</PageLocation>
    </FocusedContext>
  );
}

/** A page that names itself is named so in its header. */
function useOwnTitle(isFocused: boolean) {
  const title = useSelector(selectPageTitle);
  const navigation = useNavigation();
  const isInFront = useRef(isFocused);
  isInFront.current = isFocused;
  // Only a new title counts: a page that comes to the front again still finds that of the page above it.
  useEffect(() => {
    if (isInFront.current && title) navigation.setOptions({ title });
  }, [title, navigation]);
}
