/*
 * Puts the sound switch and the button that marks everything as read beside the title, above the
 * list. The list does its own loading; the page itself dispatches nothing but the read action, and
 * that only on a press.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { PageModule } from '@/core/location/records';
import { fetchNotifications, markAllAsRead } from '@/core/notifications/actions';
import { translate } from '@/i18n';
import { Container } from '@/ui/base/Container';
import { Button } from '@/ui/kit/Button';
import { PageHead } from '../../location/PageHead';
import { NotificationList } from './NotificationList';
import { SoundSwitch } from './SoundSwitch';

export default function NotificationsPage() {
  const dispatch = useDispatch();
  return (
    <Container>
      <PageHead title={translate('sectionNotifications')}>
        <View style={styles.actions}>
          <SoundSwitch />
          <Button
            type="text"
            size="small"
            title={translate('mark_all_as_read')}
            onPress={() => dispatch(markAllAsRead())}
          />
        </View>
      </PageHead>
      <NotificationList />
    </Container>
  );
}

/**
 * Hands back the fetch action without dispatching it, which is left to the caller. Unlike the
 * list's own load it names no page and marks nothing as viewed.
 */
export const refresh: PageModule['refresh'] = (_, refreshingScreen) => fetchNotifications({ refreshingScreen });

export const words: PageModule['words'] = [];

// The button's text ends about where the list does, and the button within the page.
const styles = StyleSheet.create({
  actions: { flexDirection: 'row', justifyContent: 'flex-end', marginLeft: 'auto', marginRight: -12 },
});
