/*
 * Shows the signed-in user as a disc with a picture or a letter, beside the name in capitals.
 * avatarAddress trims the mail address and puts it in lower case before hashing, so differences in
 * case or outer blanks lead to the same picture. It gives an address only when settings.AVATAR_URL
 * is set.
 */
import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { Image, StyleSheet, Text, View } from 'react-native';
import { settings } from '@/platform/settings';
import { TouchableView } from '@/ui/base/TouchableView';
import type { PageUser } from '../../core/records';

/** The picture that somebody has given to their mail address, or a pattern made of it. */
export const avatarAddress = (email = '') =>
  settings.AVATAR_URL &&
  `${settings.AVATAR_URL}/avatar/${bytesToHex(md5(utf8ToBytes(email.trim().toLowerCase())))}?d=identicon`;

interface Props {
  /**
   * May be missing: the row is then drawn with an empty name and can still be pressed.
   */
  user: PageUser | null | undefined;
  backgroundColor: string;
  color: string;
  onPress: () => void;
}

/** Who is signed in; leads to their profile. */
export function Profile({ user, backgroundColor, color, onPress }: Props) {
  // Depends on the setting, not on the user: without a mail address the default of avatarAddress
  // is hashed. Only a missing setting brings up the letter.
  const picture = avatarAddress(user?.email);
  // Serves both the label and the letter in the disc, which is its first character.
  const name = (user?.username ?? '').toUpperCase();
  return (
    <TouchableView role="button" aria-label="profileItem" onPress={onPress} style={[styles.row, { backgroundColor }]}>
      <View style={[styles.disc, { borderColor: color }]}>
        {picture ? (
          <Image source={{ uri: picture }} style={styles.picture} />
        ) : (
          <Text style={[styles.letter, { color }]}>{name.slice(0, 1)}</Text>
        )}
      </View>
      <Text style={[styles.name, { color }]} numberOfLines={1}>
        {name}
      </Text>
    </TouchableView>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 72, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  disc: {
    width: 40,
    height: 40,
    borderRadius: 20,
    borderWidth: 1,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
  picture: { width: 40, height: 40 },
  letter: { fontSize: 18, fontWeight: '600' },
  name: { flexShrink: 1, fontSize: 16, lineHeight: 24, fontWeight: '600' },
});
