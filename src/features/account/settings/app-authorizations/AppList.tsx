/*
 * Lists the apps that may use the account, or says why there are none to show: still loading,
 * failed, or really empty.
 */
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { AppRow } from './AppRow';
import { fetchAuthorizationApps } from './actions';
import { settingsAppAuthorizations } from './slice';

export function AppList() {
  const dispatch = useDispatch();
  const { apps, loading, error } = useSelector(settingsAppAuthorizations.select);
  // Known apps come first, so they stay on screen during a reload or after a failure. The checks
  // below matter only for an empty list.
  if (apps.length > 0)
    return (
      <View testID="authorized-apps">
        {apps.map(app => (
          <AppRow key={app.id} app={app} />
        ))}
      </View>
    );
  if (loading) return <Skeleton rows={2} />;
  // Nobody may believe that no app has access only because the list did not come.
  if (error)
    return (
      <LoadFailed message={translate('fetching_data_error')} onReload={() => dispatch(fetchAuthorizationApps())} />
    );
  return <EmptyBox title={translate('app_authorization_none')} />;
}
