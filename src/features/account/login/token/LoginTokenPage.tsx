import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { selectUserId, useIsLoggedIn } from '@/core/session';
import { type RouterProps, withRouter } from '@/navigation';
import { loginToken } from '@/navigation/deep-link/actions';
import { anyIOS, isWeb, isWebviewApp } from '@/platform/target';
import { Loading } from '@/ui/classic/Loading';
import { handOverToApp } from './handOverToApp';
import { OtherUser } from './OtherUser';

/** Opened by the link of a login mail. */
export const LoginTokenPage = withRouter(function LoginTokenPage({ match, redirect }: RouterProps) {
  const dispatch = useDispatch();
  const isLoggedIn = useIsLoggedIn();
  const userId = useSelector(selectUserId);
  const [found] = useState(userId);
  const { login_token, noapp } = match.params;
  const isForApp = login_token && isWeb && anyIOS() && !isWebviewApp && !noapp;

  useEffect(() => (isForApp ? handOverToApp() : undefined), []);
  // Also when the session of somebody whom the browser still knew turns out to be over.
  useEffect(() => {
    if (isForApp || isLoggedIn) return;
    if (login_token) dispatch(loginToken({ login_token }));
    else redirect('root.login', {});
  }, [isLoggedIn]);
  // After the login, the next page is on its way.
  const isChoice = isLoggedIn && userId === found && login_token && !isForApp;
  return isChoice ? <OtherUser token={login_token} /> : <Loading />;
});
