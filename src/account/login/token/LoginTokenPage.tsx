/*
 * Decides once, at mount, where a login link leads: over to the app, on to the remembered page,
 * into a token login, or to the login page when there is no token. A loading sign is drawn
 * meanwhile.
 */
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useIsLoggedIn } from '@/core/session';
import { goToAfterLoginState } from '@/core/session/actions';
import { type RouterProps, withRouter } from '@/navigation';
import { loginToken } from '@/navigation/deep-link/actions';
import { anyIOS, isWeb, isWebviewApp } from '@/platform/target';
import { Loading } from '@/ui/components/Loading';
import { handOverToApp } from './handOverToApp';

/** Opened by the link of a login mail. */
export const LoginTokenPage = withRouter(function LoginTokenPage({ match, redirect }: RouterProps) {
  const dispatch = useDispatch();
  const isLoggedIn = useIsLoggedIn();
  const { login_token, noapp } = match.params;

  useEffect(() => {
    // Comes first and ends the effect, so the browser does not use up the token that the app
    // needs. A `noapp` in the route skips this.
    if (login_token && isWeb && anyIOS() && !isWebviewApp && !noapp) return handOverToApp();
    if (isLoggedIn) dispatch(goToAfterLoginState());
    else if (login_token) dispatch(loginToken({ login_token }));
    else redirect('root.login', {});
  }, []);
  return <Loading />;
});
