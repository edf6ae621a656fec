import { StyleSheet, View } from 'react-native';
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
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { type LoadedList, withLoading } from '../../location/withLoading';
import { NotificationItem } from './NotificationItem';

type Props = LoadedList & { notifications: UserNotification[] };

const Pages = withLoading({ displayWhileLoading: true, maxPageSize: 5 })(({ notifications, loading, error }: Props) => (
  <View testID="notification-list" style={styles.list}>
    {notifications.map(one => (
      <View key={one.id} style={styles.row}>
        <NotificationItem notification={one} />
      </View>
    ))}
    {notifications.length === 0 && !loading && !error && (
      <VText color="text500" align="center" style={styles.empty}>
        {translate('notifications_empty')}
      </VText>
    )}
  </View>
));

/** Everything the exchange told the user, newest first. Whoever looks at it has seen it. */
export function NotificationList() {
  const dispatch = useDispatch();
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

const styles = StyleSheet.create({
  list: { backgroundColor: COLORS.white, borderRadius: 4 },
  row: { borderBottomWidth: 1, borderBottomColor: COLORS.gray200 },
  empty: { padding: 32 },
});
