import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { PageModule } from '@/core/location/records';
import { fetchNotifications, markAllAsRead, toggleMute } from '@/core/notifications/actions';
import { selectCurrentSoundState } from '@/core/notifications/slice';
import { translate } from '@/i18n';
import { isWeb } from '@/platform/target';
import { SEOTitle } from '@/ui/atoms/SEOTitle';
import { Container } from '@/ui/base/Container';
import { Button } from '@/ui/kit/Button';
import { Icon } from '@/ui/kit/Icon';
import { NotificationList } from './NotificationList';

export default function NotificationsPage() {
  const dispatch = useDispatch();
  const muted = useSelector(selectCurrentSoundState);
  return (
    <Container>
      <View style={styles.head}>
        {isWeb && <SEOTitle>{translate('sectionNotifications')}</SEOTitle>}
        <View style={styles.actions}>
          <Button
            type="text"
            size="small"
            left={<Icon name={muted ? 'volume-off' : 'volume'} size={20} color="primaryA" />}
            accessibilityLabel={translate(muted ? 'notifications_sound_off' : 'notifications_sound_on')}
            onPress={() => dispatch(toggleMute())}
          />
          <Button
            type="text"
            size="small"
            title={translate('notifications_read_all')}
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
