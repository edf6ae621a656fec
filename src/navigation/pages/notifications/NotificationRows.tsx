/*
 * Draws one underlined row per notification in the order given, or a centred text in the same box
 * when there are none. It can't tell an empty list from one that is still loading or has failed,
 * so the caller decides whether to draw it at all.
 */
import { StyleSheet, View } from 'react-native';
import type { UserNotification } from '@/core/notifications/records';
import { translate } from '@/i18n';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { NotificationItem } from './NotificationItem';

/** What has been loaded of the list, newest first. */
export const NotificationRows = ({ notifications }: { notifications: UserNotification[] }) => (
  <View testID="notification-list" style={styles.list}>
    {notifications.map(one => (
      <View key={one.id} style={styles.row}>
        <NotificationItem notification={one} />
      </View>
    ))}
    {notifications.length === 0 && (
      <VText color="text500" align="center" style={styles.empty}>
        {translate('notifications_empty')}
      </VText>
    )}
  </View>
);

/**
 * The line belongs to the row, so the last one has it too.
 */
const styles = StyleSheet.create({
  list: { backgroundColor: COLORS.white, borderRadius: 4 },
  row: { borderBottomWidth: 1, borderBottomColor: COLORS.gray200 },
  empty: { padding: 32 },
});
