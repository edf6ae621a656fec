import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { selectUserId, useIsLoggedIn } from '@/core/session';
import { type RouterProps, withRouter } from '@/navigation';
import { loginToken } from '@/navigation/deep-link/actions';
import { Loading } from '@/ui/classic/Loading';
import { selectLoginLink } from '../slice';
import { WhoseLink } from './WhoseLink';

/** Opened by the link of a login mail. */
export const LoginTokenPage = withRouter(function LoginTokenPage({ match, redirect }: RouterProps) {
  const dispatch = useDispatch();
  const isLoggedIn = useIsLoggedIn();
  const userId = useSelector(selectUserId);
  const [found] = useState(userId);
  const link = useSelector(selectLoginLink);
  const { login_token } = match.params;
  const isKnown = link?.login_token === login_token;
  /** The next page is on its way. */
  const isIn = isLoggedIn && userId !== found;

  // Also when the session of somebody whom the browser still knew turns out to be over.
  useEffect(() => {
    if (!login_token) redirect('root.login', {});
    else if (!isIn && !isKnown) dispatch(loginToken({ login_token }));
  }, [isLoggedIn]);
  return link && isKnown && !isIn ? <WhoseLink {...link} /> : <Loading />;
});
