import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useIsLoggedIn } from '@/core/session';
import { stateGo } from '@/navigation';
import { userLogout } from '@/navigation/deep-link/actions';
import { sendJstorage } from '@/navigation/shell-bridge/pageState';
import { Loading } from '@/ui/classic/Loading';

/** Opening this page signs out. It stays until that is done, where nothing else has opened by then. */
export function LogoutPage() {
  const dispatch = useDispatch();
  const isLoggedIn = useIsLoggedIn();
  useEffect(() => {
    dispatch(userLogout());
  }, [dispatch]);
  useEffect(() => {
    if (isLoggedIn) return;
    const timer = setTimeout(() => {
      sendJstorage(); // the older phone app around the website forgets the user too
      dispatch(stateGo({ type: 'root.landing' }));
    }, 200);
    return () => clearTimeout(timer);
  }, [dispatch, isLoggedIn]);
  return <Loading />;
}
