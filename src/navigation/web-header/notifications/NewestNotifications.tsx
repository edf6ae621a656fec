import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { fetchNotifications } from '@/core/notifications/actions';
import {
  selectFetchingNotifications,
  selectNotifications,
  selectNotificationsFailed,
  selectNotificationsMeta,
} from '@/core/notifications/slice';
import { translate } from '@/i18n';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { useLocationType } from '../../location/hooks';
import { NotificationRows } from '../../pages/notifications/NotificationRows';

/** The first page of the list. */
export function NewestNotifications() {
  const dispatch = useDispatch();
  const notifications = useSelector(selectNotifications);
  const isLoading = useSelector(selectFetchingNotifications);
  const hasFailed = useSelector(selectNotificationsFailed);
  const load = () => void dispatch(fetchNotifications({ page: 1 }));
  // Their own page may have left an older part of the list behind. While it is open, it keeps what it shows.
  const isOlderPart = (useSelector(selectNotificationsMeta)?.current_page ?? 1) > 1;
  const isOnOwnPage = useLocationType() === 'root.notifications';
  useEffect(() => {
    if (isOlderPart && !isOnOwnPage) load();
  }, []);

  if (notifications.length > 0 || !(isLoading || hasFailed)) return <NotificationRows notifications={notifications} />;
  return hasFailed ? <LoadFailed message={translate('fetching_data_error')} onReload={load} /> : <Skeleton rows={3} />;
}
