/*
 * Draws the panel's title, the sound switch and a link to the notification settings. The link is
 * left out when its page is not built, so the switch then stands last.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { usePageLink } from '@/core/location/pageLink';
import { translate } from '@/i18n';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { SoundSwitch } from '../../pages/notifications/SoundSwitch';
import { isBuilt } from '../../router/pages';

/**
 * The check for a built page looks at the type alone; the payload matters only for the link.
 */
const settings = { type: 'root.settings.notification', payload: { mode: 'home' } };

/** What the panel is, and how it may call. */
export const MenuHead = () => (
  <View style={styles.head}>
    <VText type="h5" heading={2} style={styles.title}>
      {translate('sectionNotifications')}
    </VText>
    <SoundSwitch />
    {isBuilt(settings.type) && <Settings />}
  </View>
);

/**
 * A component of its own, so that usePageLink runs only when the link is drawn and MenuHead calls
 * no hook under a condition.
 */
const Settings = () => (
  <Pressable {...usePageLink(settings)} accessibilityLabel={translate('setting_notifications')} style={styles.target}>
    <Icon name="settings" size={20} color="primaryA" />
  </Pressable>
);

/**
 * The title takes all spare width, which pushes the controls to the far edge. The gear measures
 * 20, but its press area is 44 by 44.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingLeft: 16, paddingRight: 4 },
  title: { flex: 1 },
  target: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
