/*
 * Shows the pending count both as a badge and in the spoken label, and leads to the notifications
 * when pressed.
 */
import { useStateGo } from '@/core/location';
import { beforeValue, translate } from '@/i18n';
import { SvgIcon } from '@/ui/base/SvgIcon';
import { Badge } from '@/ui/classic/Badge';
import { usePendingNotificationCount, useTestingPublishedFeature } from '../hooks';
import { HeaderButton } from './HeaderButton';
import { useIsOnHomeScreen } from './useIsOnHomeScreen';

/** Opens the notifications, and counts those that nobody has seen yet. */
export function TopNotificationButton({ color }: { color?: string }) {
  const stateGo = useStateGo();
  const count = usePendingNotificationCount();
  const isNewHome = useTestingPublishedFeature('new_home_page_mobile');
  // The hook is called whatever the feature flag says, since hooks may not depend on a condition;
  // the name is used with the new home page alone.
  const onHome = useIsOnHomeScreen() ? 'notification' : 'notification-white';
  // Zero becomes undefined, so the badge gets no value and the label is the bare name; with 3
  // waiting, the label ends in 3.
  const value = count > 0 ? count : undefined;
  const name = translate('sectionNotifications');
  return (
    <HeaderButton
      testID="top-notification-button"
      label={value ? `${beforeValue(name)}${value}` : name}
      onPress={() => stateGo({ type: 'root.notifications' })}
    >
      <Badge testID="notification-counter" size="sm" variant="danger" value={value}>
        <SvgIcon name={isNewHome ? onHome : 'nav-icon-noti'} width={24} height={24} color={color} />
      </Badge>
    </HeaderButton>
  );
}
