/*
 * Shows one of two blocks, depending on the current user: a welcome with the buttons to log in or
 * register, or a card with avatar, name and, if known, email. The card leads to the user's profile
 * page where that page exists.
 */
import { StyleSheet, View } from 'react-native';
import { useStateGo } from '@/core/location';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { LoginRegisterButtonContainer } from '@/navigation/menus';
import { Surface } from '@/ui/base/Surface';
import { Icon } from '@/ui/classic/Icon';
import { Avatar } from '@/ui/kit/Avatar';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { isBuilt } from '../../router/pages';

/** Who is signed in, with the way to the profile that others see; else the way in. */
export function ProfileBlock() {
  const user = useCurrentUser();
  const stateGo = useStateGo();
  // Both hooks stand above this return, so signing in or out while the menu is open does not
  // change their order. Below it `user` is known to be set.
  if (!user)
    return (
      <View style={styles.stranger}>
        <VText type="l3" align="center">
          {translate('menu_welcome')}
        </VText>
        <LoginRegisterButtonContainer />
      </View>
    );
  // One object serves both the check and the press, so the page that was asked about is the page
  // that opens.
  const profile = { type: 'root.profile', payload: { username: user.username } };
  // Without the page the card stays, but takes no press and shows no chevron.
  const hasProfile = isBuilt(profile.type, profile.payload);
  return (
    <Surface onPress={hasProfile ? () => stateGo(profile) : undefined} style={styles.user} testID="menu-profile">
      <Avatar name={user.username} mine />
      <View style={styles.name}>
        <VText type="h6" numberOfLines={1}>
          {user.username}
        </VText>
        {user.email && (
          <VText type="l5" color="text500" numberOfLines={1}>
            {user.email}
          </VText>
        )}
      </View>
      {hasProfile && <Icon icon="chevron-right" size={16} />}
    </Surface>
  );
}

const styles = StyleSheet.create({
  stranger: { paddingTop: 16, borderRadius: 4, backgroundColor: COLORS.white },
  user: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: 4,
    backgroundColor: COLORS.white,
  },
  name: { flex: 1 },
});
