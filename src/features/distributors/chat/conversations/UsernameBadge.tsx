/*
 * Shows the friend's name with a coloured dot and a word for their presence. Both come from one
 * result of `getOnlineStatus`, so they agree.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { friendName } from '../friendName';
import type { Conversation } from '../records';
import { getOnlineStatus } from './getOnlineStatus';

/**
 * The keys are the possible results of `getOnlineStatus`, which are also translated as the word.
 */
const DOTS = { online: COLORS.green500, away: COLORS.yellow500, offline: COLORS.gray300 };

/** With whom one writes, and whether they are here. */
export function UsernameBadge({ conversation }: { conversation: Conversation }) {
  const { friend_name, friend_last_online_all, friend_last_online_type, unread } = conversation;
  // Worked out at each render. Somebody seen 400 seconds ago is away on a computer, but still
  // online on a phone.
  const presence = getOnlineStatus(friend_last_online_all, friend_last_online_type);
  return (
    <View style={styles.badge}>
      <View aria-hidden style={[styles.dot, { backgroundColor: DOTS[presence] }]} />
      <VText testID="conversation-item-username" bold={unread} numberOfLines={1} style={styles.name}>
        {friendName(friend_name)}
      </VText>
      <VText type="l5" color="text500">
        {translate(presence)}
      </VText>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  name: { flex: 1 },
});
