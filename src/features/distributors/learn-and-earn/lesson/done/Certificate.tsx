/*
 * Draws a framed note with the user's name and the text that they are certified. It checks nothing
 * itself: LessonDone decides when it appears.
 */
import { StyleSheet, View } from 'react-native';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { COLORS } from '@/ui/kit/config/colors';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';

/** Says that the user has learned what a distributor must know. */
export function Certificate() {
  // There may be no user, hence the optional access below. An empty name also falls back to the
  // username, which ?? would not do.
  const user = useCurrentUser();
  return (
    <View style={styles.paper}>
      <Icon name="graduation" size={32} color="primaryA" />
      <View style={styles.words}>
        <VText type="h5">{user?.name || user?.username}</VText>
        <VText color="text600">{translate('distributor_certified')}</VText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  paper: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderWidth: 1,
    borderColor: COLORS.violet200,
    borderRadius: 4,
    backgroundColor: COLORS.violet40,
  },
  words: { flexShrink: 1 },
});
