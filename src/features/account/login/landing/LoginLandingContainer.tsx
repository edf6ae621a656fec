import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { sendEventLog } from '@/core/analytics';
import { useIsLoggedIn } from '@/core/session';
import { useLocationEmail, useRouteLocation } from '@/navigation';
import { Loading } from '@/ui/classic/Loading';
import { requestLogin } from '../actions';
import { useIsLoginSubmitting } from '../hooks';
import { useInvitation } from '../username/useRefereeReceive';
import { LoginLandingView } from './LoginLandingView';

/** The login page. The router sends everybody on who is signed in already. */
export function LoginLandingContainer() {
  const dispatch = useDispatch();
  const isLoggedIn = useIsLoggedIn();
  const email = useLocationEmail();
  const submitting = useIsLoginSubmitting();
  const { payload, prev } = useRouteLocation();
  const invitation = useInvitation();
  const cameFrom = prev?.payload?.mode;
  useEffect(() => {
    if (!isLoggedIn) sendEventLog('view_login', { location: cameFrom });
  }, []);

  if (isLoggedIn) return <Loading />;
  return (
    <LoginLandingView
      reason={payload.reason as string | undefined}
      invitation={invitation}
      email={email}
      submitting={submitting}
      onSubmit={values => void dispatch(requestLogin(values))}
    />
  );
}
