/*
 * Connects the paged notification list to the store. The wrapper asks for a page through the load
 * callback, which dispatches the fetch; the result comes back through the selectors, not through
 * the callback.
 */
import { useDispatch, useSelector } from 'react-redux';
import { fetchNotifications, markAllAsViewed } from '@/core/notifications/actions';
import type { UserNotification } from '@/core/notifications/records';
import {
  selectFetchingNotifications,
  selectNotifications,
  selectNotificationsFailed,
  selectNotificationsMeta,
} from '@/core/notifications/slice';
import { translate } from '@/i18n';
import { type LoadedList, withLoading } from '../../location/withLoading';
import { NotificationRows } from './NotificationRows';

type Props = LoadedList & { notifications: UserNotification[] };

/**
 * An empty list is drawn only when nothing is loading and nothing failed, so its "nothing here"
 * text can't stand in for a missing answer. Rows that are already there stay during a reload or an
 * error.
 */
const Pages = withLoading({ displayWhileLoading: true, maxPageSize: 5 })(({ notifications, loading, error }: Props) =>
  notifications.length > 0 || (!loading && !error) ? <NotificationRows notifications={notifications} /> : null,
);

/** Everything the exchange told the user, newest first. Whoever looks at it has seen it. */
export function NotificationList() {
  const dispatch = useDispatch();
  // The second action doesn't wait for the first to finish.
  const load = (query: object) => {
    dispatch(fetchNotifications(query));
    dispatch(markAllAsViewed());
  };
  return (
    <Pages
      notifications={useSelector(selectNotifications)}
      loading={useSelector(selectFetchingNotifications)}
      error={useSelector(selectNotificationsFailed) ? translate('fetching_data_error') : undefined}
      meta={useSelector(selectNotificationsMeta)}
      onLoad={load}
    />
  );
}
