/*
 * Wraps `stateGo` in a callback that stays the same between renders, so hooks may list it as a
 * dependency.
 */
import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { stateGo } from './actions';
import type { RouteAction } from './records';

/** Goes to another page. */
export function useStateGo() {
  const dispatch = useDispatch();
  return useCallback((route: RouteAction) => void dispatch(stateGo(route)), [dispatch]);
}
