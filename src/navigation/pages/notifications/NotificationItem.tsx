import { Pressable, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { formatDateTime } from '@/core/dates';
import { markAsRead } from '@/core/notifications/actions';
import type { UserNotification } from '@/core/notifications/records';
import { COLORS } from '@/ui/kit/config/colors';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { usePageLink } from '../../pageLink';
import { matchAddress } from '../../router/address';

/** One thing that happened. Pressing it opens the page where one can see more. */
export function NotificationItem({ notification }: { notification: UserNotification }) {
  const { id, status, path, message, unixTime, unix_time: time = unixTime } = notification;
  const dispatch = useDispatch();
  const { type, payload, meta } = matchAddress(path);
  const link = usePageLink({ type, payload, query: meta.query }, () => dispatch(markAsRead(id)));
  const isNew = status !== 'read';
  return (
    <Pressable {...link} testID="notification-item" style={styles.item}>
      <View style={[styles.dot, isNew && styles.new]} />
      <View style={styles.text}>
        <VText bold={isNew}>{message}</VText>
        {time !== undefined && (
          <VText type="l5" color="text500">
            {formatDateTime(time)}
          </VText>
        )}
      </View>
      <Icon name="chevron-right" size={16} color="text500" />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  item: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, padding: 16 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  new: { backgroundColor: COLORS.primaryA },
  text: { flex: 1, gap: 2 },
});
