/*
 * Shows the stored notifications and asks for them anew each time it is mounted. A press marks one
 * as read, which turns its text from weight 600 to 400.
 */
import { useEffect } from 'react';
import { ActivityIndicator, Pressable, Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { fetchNotifications, markAsRead } from './actions';
import { selectFetchingNotifications, selectNotifications } from './slice';

/** Everything the exchange told the user, newest first. */
export function NotificationList() {
  const dispatch = useDispatch();
  const notifications = useSelector(selectNotifications);
  const loading = useSelector(selectFetchingNotifications);
  useEffect(() => {
    dispatch(fetchNotifications());
  }, [dispatch]);

  // The indicator stands only while there is nothing to show; a reload keeps the entries on screen
  // until the new list replaces them.
  if (loading && notifications.length === 0) return <ActivityIndicator accessibilityLabel="Loading" />;
  return (
    <View>
      {notifications.map(one => (
        <Pressable key={one.id} role="button" onPress={() => dispatch(markAsRead(one.id))}>
          <Text style={{ fontWeight: one.status === 'read' ? '400' : '600' }}>{one.message}</Text>
        </Pressable>
      ))}
    </View>
  );
}
