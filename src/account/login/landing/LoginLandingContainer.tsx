/*
 * Gathers the typed email, the previous location, the server's setting for Apple and the state of
 * the running requests, and hands them to the view. The view answers through callbacks, which are
 * turned into dispatched actions here.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { sendEventLog } from '@/core/analytics';
import { useServerEnv } from '@/core/env';
import { useIsLoggedIn } from '@/core/session';
import { useLocationEmail, useRouteLocation } from '@/navigation';
import { Loading } from '@/ui/components/Loading';
import { requestLogin, requestLoginApple, requestLoginFacebook, requestLoginGoogle } from '../actions';
import { loginSlice } from '../slice';
import { LoginLandingView } from './LoginLandingView';

/** The login page. The router sends everybody on who is signed in already. */
export function LoginLandingContainer() {
  const dispatch = useDispatch();
  const isLoggedIn = useIsLoggedIn();
  const prevLocation = useRouteLocation().prev;
  const email = useLocationEmail();
  const isAppleLoginEnabled = useServerEnv('isAppleLoginEnabled');
  const requests = useSelector(loginSlice.select);

  const cameFrom = prevLocation?.payload?.mode;
  useEffect(() => {
    // Logged once per mount, because the dependency list is empty: a later login or a changed
    // route adds no second event.
    if (!isLoggedIn) sendEventLog('view_login', { location: cameFrom });
  }, []);

  // Stands below the hooks, as React needs the same hooks in each render, and `isLoggedIn` can
  // change while the page is open.
  if (isLoggedIn) return <Loading />;
  return (
    <LoginLandingView
      email={email}
      prevLocation={prevLocation}
      isAppleLoginEnabled={isAppleLoginEnabled}
      requests={requests}
      requestLogin={values => dispatch(requestLogin(values))}
      requestLoginGoogle={details => dispatch(requestLoginGoogle(details))}
      requestLoginFacebook={details => dispatch(requestLoginFacebook(details))}
      requestLoginApple={details => dispatch(requestLoginApple(details))}
    />
  );
}
