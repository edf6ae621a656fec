import { StyleSheet, View } from 'react-native';
import { useServerEnv } from '@/core/env';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { Icon } from '@/ui/kit/Icon';
import { later } from '@/ui/shared/later';
import { isBuilt } from '../../router/pages';
import { HeaderMenu } from '../HeaderMenu';
import { LoginLink } from '../LoginLink';

const SystemMessages = later(async () => (await import('../SystemMessages')).SystemMessages, null);
const PhoneMenu = later(async () => (await import('./PhoneMenu')).PhoneMenu);

/** What stands beside the logo in a narrow window; everything else is behind the menu button. */
export function MobileBar() {
  const user = useCurrentUser();
  const hasMessages = useServerEnv('notice_msgs', []).length > 0;
  return (
    <View style={styles.end}>
      {hasMessages && <SystemMessages />}
      {!user && isBuilt('root.login') && <LoginLink />}
      <HeaderMenu accessibilityLabel={translate('Menu')} panel={<PhoneMenu />} wide>
        <Icon name="menu" size={24} color="white" />
      </HeaderMenu>
    </View>
  );
}

const styles = StyleSheet.create({
  end: { flexDirection: 'row', alignItems: 'center', gap: 16, marginLeft: 'auto' },
});
