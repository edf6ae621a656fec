/*
 * Shows its children only if the feature is on, and otherwise renders nothing and sends the user
 * to the not-found page.
 */
import { type ReactNode, useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { makeRouteAction, NOT_FOUND, useLocationStateParams } from '@/navigation';
import { isArtuvoProjectsFeatureEnabled } from '../constants';

/** Where projects may not be sold, their pages don't exist. */
export function ArtuvoFeatureToggleGuard({ children }: { children: ReactNode }) {
  const dispatch = useDispatch();
  const currentParams = useLocationStateParams();
  // Moving on is a side effect and has to wait until rendering is done. The flag is a module
  // constant, so one run is enough.
  useEffect(() => {
    if (!isArtuvoProjectsFeatureEnabled) dispatch(makeRouteAction({ type: NOT_FOUND, currentParams }));
  }, []);
  return isArtuvoProjectsFeatureEnabled ? children : null;
}
