/*
 * Keeps what is known about permissions, screens and routes, mostly as maps from a name to its
 * latest value. In the maps of screens an entry appears when a reload starts or a reset becomes
 * possible, and is taken out again afterwards. Reducers copy a map instead of changing it, so a
 * changed reference tells readers that something happened.
 */
import { defineSlice } from '@/core/store';
import {
  addNeedResetScreen,
  DevicePermissionActions,
  type RouteLocation,
  RouteLocationActions,
  removeNeedResetScreen,
  ScreenRefreshActions,
  setCanNeedResetScreen,
} from './actions';
import type { DevicePermissionState, RefreshKind } from './records';

export const devicePermissionSlice = defineSlice({
  key: 'devicePermissionState',
  initial: { NOTIFICATION: null, CAMERA: null, PHOTO: null } as DevicePermissionState,
  on: on => {
    on(DevicePermissionActions.setPermissionStatus, (state, { permissionType, status }) => ({
      ...state,
      [permissionType]: status,
    }));
  },
});

/** A map without one of its names. */
const without = <Value>(map: Record<string, Value>, name: string) => {
  // The rest is a copy, so the old map stays untouched. A name that is not in it still gives a
  // new, equal object.
  const { [name]: _, ...rest } = map;
  return rest;
};

/** The screens that are being loaded anew, and why. */
export const screenRefreshSlice = defineSlice({
  key: 'screenRefreshState',
  initial: {} as Record<string, RefreshKind>,
  on: on => {
    // A request that gives no type counts as "reloading". A second request for the same screen
    // replaces the first kind.
    on(ScreenRefreshActions.reload.request, (state, { name, type }) => ({ ...state, [name]: type || 'reloading' }));
    // The payload is the bare name, which fits the second parameter of without. The key itself has
    // to go, because selectIsScreenLoading asks only whether it is there.
    on(ScreenRefreshActions.reload.success, without);
  },
});

/** The screens that may be reset; true when one is due. */
export const needResetScreenSlice = defineSlice({
  key: 'needResetScreenState',
  initial: {} as Record<string, boolean>,
  on: on => {
    // Adding a name again sets it back to false, even when its reset was due.
    on(addNeedResetScreen, (state, { name }) => ({ ...state, [name]: false }));
    on(setCanNeedResetScreen, (state, { name }) => ({ ...state, [name]: true }));
    on(removeNeedResetScreen, (state, { name }) => without(state, name));
  },
});

interface RouteLocationState {
  currentRouteType: string | null;
  /** The last place seen for each route. */
  routeLocationMap: Record<string, RouteLocation>;
}

export const routeLocationSlice = defineSlice({
  key: 'routeLocationState',
  initial: { currentRouteType: null, routeLocationMap: {} } as RouteLocationState,
  on: on => {
    on(RouteLocationActions.setCurrentRouteLocationType, (state, currentRouteType) => ({ ...state, currentRouteType }));
    on(RouteLocationActions.updateRouteLocation, (state, location) => {
      // Without a type there is no key to store it under; the same state object goes back, so
      // nothing counts as changed.
      if (!location?.type) return state;
      // Merged over what was known: { type: 'a', x: 1 } and then { type: 'a', y: 2 } leaves both x
      // and y under "a".
      const known = state.routeLocationMap[location.type];
      return {
        ...state,
        routeLocationMap: { ...state.routeLocationMap, [location.type]: { ...known, ...location } },
      };
    });
  },
});
