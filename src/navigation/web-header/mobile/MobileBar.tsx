/*
 * Fills the end of the narrow header. Messages, own controls, locale dialogs and the menu are
 * split off through dynamic imports, while the login link and the menu button come with the bar
 * itself. The user decides between own controls and login, so the two never stand together.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useServerEnv } from '@/core/env';
import { selectIsLocaleSelecting } from '@/core/notifications/slice';
import { useCurrentUser } from '@/core/session';
import { loadWords, translate } from '@/i18n';
import { Icon } from '@/ui/kit/Icon';
import { later } from '@/ui/shared/later';
import { isBuilt } from '../../router/pages';
import { HeaderMenu } from '../HeaderMenu';
import { LoginLink } from '../LoginLink';

const SystemMessages = later(async () => (await import('../SystemMessages')).SystemMessages, null);
const OwnControls = later(async () => (await import('./OwnControls')).OwnControls, null);
/**
 * Drawn by the bar and not inside the menu, because LocaleEntries closes the menu before it asks
 * for a dialog.
 */
const LocaleDialogs = later(async () => (await import('../dialogs')).LocaleDialogs, null);
/**
 * Code and words are fetched side by side, and the menu counts as loaded only when both are there,
 * since it translates as it renders. If either fails, the whole load fails.
 */
const MobileMenu = later(async () => {
  const [{ MobileMenu }] = await Promise.all([import('./MobileMenu'), loadWords('navigationHeader', 'navigationMenu')]);
  return MobileMenu;
});

/** What stands beside the logo in a narrow window; everything else is behind the menu button. */
export function MobileBar() {
  const user = useCurrentUser();
  const hasMessages = useServerEnv('notice_msgs', []).length > 0;
  // The selector in the last condition stands first in it, so this hook runs on every render;
  // behind another check it could be skipped and break the order of hooks.
  return (
    <View style={styles.end}>
      {hasMessages && <SystemMessages />}
      {user && <OwnControls />}
      {!user && isBuilt('root.login') && <LoginLink />}
      <HeaderMenu accessibilityLabel={translate('Menu')} panel={<MobileMenu />} wide>
        <Icon name="menu" size={24} color="white" />
      </HeaderMenu>
      {useSelector(selectIsLocaleSelecting) && <LocaleDialogs />}
    </View>
  );
}

const styles = StyleSheet.create({
  end: { flexDirection: 'row', alignItems: 'center', gap: 8, marginLeft: 'auto' },
});
