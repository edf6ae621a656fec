/*
 * Shows one friend with a button to invite them. The button locks at the press, before any answer,
 * and opens again when the shared friends state reports an error.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { VButton } from '@/ui/classic/VButton';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import type { MinerFriend } from '../records';
import { minerFriendsSlice } from './slice';

export function FriendRow({ friend: { username }, onInvite }: { friend: MinerFriend; onInvite(): void }) {
  const [isInvited, setInvited] = useState(false);
  const { error } = useSelector(minerFriendsSlice.select);
  // The error names no friend, so each row on the page unlocks. A new invitation first sets it
  // back to null, which is why the same message twice in a row still counts as a change and runs
  // this again.
  useEffect(() => {
    if (error) setInvited(false);
  }, [error]);
  const invite = () => {
    setInvited(true);
    onInvite();
  };
  return (
    <View style={styles.row}>
      <VText style={styles.name}>{username}</VText>
      <VButton
        variant="tertiary"
        size="md"
        disabled={isInvited}
        accessibilityLabel={translate('room_invite_this', { username })}
        onClick={invite}
      >
        {translate('room_invite')}
      </VButton>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: COLORS.gray100,
  },
  name: { flex: 1 },
});
