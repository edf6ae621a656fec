/*
 * Gives components the login's state and a way to send somebody through it. The first hooks each
 * read one flag from the login slice and redraw their component when it changes.
 * `useRedirectAfterLogin` works the other way and dispatches.
 */
import { useCallback } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { setAfterLoginState } from '@/core/session/actions';
import { type RouteAction, stateGo } from '@/navigation';
import {
  selectIsGoogleApiInitiating,
  selectIsLoginAppleSubmitting,
  selectIsLoginFacebookSubmitting,
  selectIsLoginGoogleSubmitting,
  selectIsLoginSubmitting,
  selectIsPolicyAgreementSubmitting,
} from './slice';

export const useIsLoginSubmitting = () => useSelector(selectIsLoginSubmitting);
export const useIsLoginGoogleSubmitting = () => useSelector(selectIsLoginGoogleSubmitting);
export const useIsLoginFacebookSubmitting = () => useSelector(selectIsLoginFacebookSubmitting);
export const useIsLoginAppleSubmitting = () => useSelector(selectIsLoginAppleSubmitting);
export const useIsGoogleApiInitiating = () => useSelector(selectIsGoogleApiInitiating);
export const useIsPolicyAgreementSubmitting = () => useSelector(selectIsPolicyAgreementSubmitting);

/** Sends somebody who is signed out to the login, and back to `route` afterwards. */
export function useRedirectAfterLogin() {
  const dispatch = useDispatch();
  // Stays the same function between renders, so it can stand in the dependencies of an effect.
  return useCallback(
    (route: RouteAction) => {
      // Stored before the move, so that the route is already in place when the login page opens.
      dispatch(setAfterLoginState(route));
      dispatch(stateGo({ type: 'root.login' }));
    },
    [dispatch],
  );
}
