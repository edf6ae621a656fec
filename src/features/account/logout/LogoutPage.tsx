import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { selectLocation, selectPrevLocation } from '@/core/location';
import { useIsLoggedIn } from '@/core/session';
import { translate } from '@/i18n';
import { stateGo } from '@/navigation';
import { asksFirst, userLogout } from '@/navigation/deep-link/actions';
import { sendJstorage } from '@/navigation/shell-bridge/pageState';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { Loading } from '@/ui/classic/Loading';

/**
 * Opening this page by one of our buttons signs out. It stays until that is done, where nothing else has opened by then.
 * Anybody can write a link to it, also in an article of ours: whoever follows an address is asked first.
 */
export function LogoutPage() {
  const dispatch = useDispatch();
  const isLoggedIn = useIsLoggedIn();
  const cameFrom = useSelector(selectPrevLocation)?.type;
  const location = useSelector(selectLocation);
  const [isWanted, setWanted] = useState(() => Boolean(cameFrom) && !asksFirst(location));
  useEffect(() => {
    if (isWanted) dispatch(userLogout());
  }, [dispatch, isWanted]);
  useEffect(() => {
    if (isLoggedIn) return;
    const timer = setTimeout(() => {
      sendJstorage(); // the older phone app around the website forgets the user too
      dispatch(stateGo({ type: 'root.landing' }));
    }, 200);
    return () => clearTimeout(timer);
  }, [dispatch, isLoggedIn]);
  if (isWanted || !isLoggedIn) return <Loading />;
  return (
    <ConfirmDialog
      isOpened
      title={translate('logout_question')}
      body={translate('logout_question_text')}
      confirmText={translate('logout_yes')}
      cancelText={translate('logout_no')}
      onConfirm={() => setWanted(true)}
      onClose={() => dispatch(stateGo({ type: 'root.landing' }))}
    />
  );
}
