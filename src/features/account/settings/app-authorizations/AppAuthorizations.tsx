import { useContext, useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { translate } from '@/i18n';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { SettingsLayout } from '../SettingsLayout';
import { AppList } from './AppList';
import { fetchAuthorizationApps } from './actions';

/** Who else may use the account. */
export function AppAuthorizations() {
  const dispatch = useDispatch();
  // On the phone another app may have been let in above this page.
  const isInFront = useContext(FocusedContext);
  useEffect(() => {
    if (isInFront) dispatch(fetchAuthorizationApps());
  }, [dispatch, isInFront]);
  return (
    <SettingsLayout testID="app-authorizations-page" title={translate('app_authorization_access')}>
      <AppList />
    </SettingsLayout>
  );
}
