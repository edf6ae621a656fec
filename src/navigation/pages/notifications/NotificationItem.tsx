/*
 * Draws one notification as a row that can be pressed and links it to the page its path stands
 * for. A press also closes the surrounding menu and, for what is not read yet, lowers the stored
 * count where needed and marks it as read. The status steers both the look and these steps.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { timeAgo } from '@/core/dates';
import { usePageLink } from '@/core/location/pageLink';
import { markAsRead } from '@/core/notifications/actions';
import type { UserNotification } from '@/core/notifications/records';
import { saveJstorage } from '@/core/notifications/saveJstorage';
import { jstorage } from '@/core/storage';
import { COLORS } from '@/ui/kit/config/colors';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { matchAddress } from '../../router/address';

/** By what a notification is about. */
const ICONS: Record<string, string> = {
  trade: 'swap',
  offer: 'tag',
  wallet: 'wallet',
  message: 'chat',
  security: 'shield',
  verification: 'shield-check',
  reward: 'gift',
};

interface Props {
  notification: UserNotification;
  /** Closes the menu that the list stands in. */
  onRootClose?: () => void;
}

/** One thing that happened. Pressing it opens the page where one can see more. */
export function NotificationItem({ notification, onRootClose }: Props) {
  // `unixTime` has to be taken out before `unix_time`, whose default reads it. If both are there,
  // `unix_time` wins; if neither is, no time is drawn.
  const { id, status, classification, path, message, unixTime, unix_time: time = unixTime } = notification;
  const dispatch = useDispatch();
  // The path is taken apart into a route, its parameters and its query, so the link is built like
  // others within the app.
  const { type, payload, meta } = matchAddress(path);
  const link = usePageLink({ type, payload, query: meta.query }, () => {
    onRootClose?.();
    // The menu closes for read notifications too; only the counting and marking below are skipped.
    if (status === 'read') return;
    // Only a pending one lowers the count, and never below zero: 3 becomes 2, while 0 or no stored
    // count gives 0. Any other unread status goes straight to being marked.
    if (status === 'pending') saveJstorage(Math.max((jstorage.get<number>('pendingNotificationCount') ?? 0) - 1, 0));
    dispatch(markAsRead(id));
  });
  const isNew = status !== 'read';
  return (
    <Pressable {...link} testID={`notification-item ${status}`} style={[styles.item, isNew && styles.new]}>
      <Icon name={ICONS[classification] ?? 'bell'} size={20} color={isNew ? 'primaryA' : 'text500'} />
      <View style={styles.text}>
        <VText type="l2" bold={isNew} testID="notification-item-message">
          {message}
        </VText>
        {time !== undefined && (
          <VText type="l5" color="text500">
            {timeAgo(time)}
          </VText>
        )}
      </View>
    </Pressable>
  );
}

/**
 * The transparent border is as wide as the coloured one of `new`, so the text does not shift when
 * a notification becomes read.
 */
const styles = StyleSheet.create({
  item: {
    flexDirection: 'row',
    gap: 16,
    minHeight: 56,
    padding: 16,
    borderLeftWidth: 3,
    borderLeftColor: 'transparent',
    backgroundColor: COLORS.white,
  },
  new: { borderLeftColor: COLORS.primaryA },
  text: { flex: 1, gap: 4 },
});
