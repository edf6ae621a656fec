import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { PageModule } from '@/core/location/records';
import { fetchNotifications, markAllAsRead } from '@/core/notifications/actions';
import { translate } from '@/i18n';
import { isWeb } from '@/platform/target';
import { Container } from '@/ui/base/Container';
import { SEOTitle } from '@/ui/classic/SEOTitle';
import { Button } from '@/ui/kit/Button';
import { NotificationList } from './NotificationList';
import { SoundSwitch } from './SoundSwitch';

export default function NotificationsPage() {
  const dispatch = useDispatch();
  return (
    <Container>
      <View style={styles.head}>
        {isWeb && <SEOTitle>{translate('sectionNotifications')}</SEOTitle>}
        <View style={styles.actions}>
          <SoundSwitch />
          <Button
            type="text"
            size="small"
            title={translate('mark_all_as_read')}
            onPress={() => dispatch(markAllAsRead())}
          />
        </View>
      </View>
      <NotificationList />
    </Container>
  );
}

export const refresh: PageModule['refresh'] = (_, refreshingScreen) => fetchNotifications({ refreshingScreen });

export const words: PageModule['words'] = [];

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 16,
  },
  // The button's text ends about where the list does, and the button within the page.
  actions: { flexDirection: 'row', marginLeft: 'auto', marginRight: -12 },
});
