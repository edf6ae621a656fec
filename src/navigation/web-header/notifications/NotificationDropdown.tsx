import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectPendingNotificationCount } from '@/core/notifications/slice';
import { beforeValue, loadWords, translate } from '@/i18n';
import { Badge } from '@/ui/classic/Badge';
import { useLgScreen } from '@/ui/kit/config/screens';
import { Icon } from '@/ui/kit/Icon';
import { later } from '@/ui/shared/later';
import { HeaderMenu } from '../HeaderMenu';

const NotificationMenu = later(async () => {
  const [{ NotificationMenu }] = await Promise.all([import('./NotificationMenu'), loadWords('navigationHeader')]);
  return NotificationMenu;
});

/** Each further one makes the number so much wider, and none may lie below the next control. */
const DIGIT = 6;

/** The bell with the number of what is new. Behind it stand the newest notifications. */
export function NotificationDropdown() {
  const count = useSelector(selectPendingNotificationCount);
  const hasRoom = useLgScreen();
  const name = translate('sectionNotifications');
  return (
    <HeaderMenu
      testID="notification-menu"
      accessibilityLabel={count > 0 ? `${beforeValue(name)}${count}` : name}
      panel={<NotificationMenu />}
      wide={!hasRoom}
    >
      <View style={{ marginRight: DIGIT * (String(count).length - 1) }}>
        <Badge testID="notification-menu-counter" variant="danger" size="sm" value={count || undefined}>
          <Icon name="bell" size={24} color="white" />
        </Badge>
      </View>
    </HeaderMenu>
  );
}
