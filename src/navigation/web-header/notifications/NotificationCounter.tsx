/*
 * Shows the number of new notifications as a badge that links to their page. Unlike the counter of
 * active trades it stays at zero, in a quieter colour, as it is also the way to the older ones.
 */
import { Pressable } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { usePageLink } from '@/core/location/pageLink';
import { markAllAsViewed } from '@/core/notifications/actions';
import { selectPendingNotificationCount } from '@/core/notifications/slice';
import { beforeValue, translate } from '@/i18n';
import { touchTarget } from '@/ui/base/touchTarget';
import { CounterBadge } from './CounterBadge';

const notifications = { type: 'root.notifications' };

/** How much is new, and the way to read it. */
export function NotificationCounter({ onBtnClick }: { onBtnClick?: () => void }) {
  const dispatch = useDispatch();
  const count = useSelector(selectPendingNotificationCount);
  // On a press the notifications are marked as viewed first, and then the caller's optional
  // handler runs. Viewed is not read: that is a separate action, markAllAsRead.
  const link = usePageLink(notifications, () => {
    dispatch(markAllAsViewed());
    onBtnClick?.();
  });
  return (
    <Pressable
      {...link}
      testID="notification-counter"
      accessibilityLabel={`${beforeValue(translate('sectionNotifications'))}${count}`}
      style={touchTarget(20)}
    >
      <CounterBadge variant={count > 0 ? 'warning' : 'secondary'} icon="bell" count={count} />
    </Pressable>
  );
}
