import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectCurrentUserName } from '@/core/session';
import { isBuilt } from '@/navigation';
import type { PublicProfile } from '../records';
import { PeerCertify } from './PeerCertify';
import { ProfileBlocking } from './ProfileBlocking';

/** What the reader has to say about the trader; a stranger has nothing to say. */
export function Relation({ profile }: { profile: PublicProfile }) {
  const { username, blocked_by_current_user, certified_by_current_user } = profile;
  const me = useSelector(selectCurrentUserName);
  if (!me || me === username) return null;
  return (
    <View style={styles.relation}>
      {/* The yes needs the user's own code, which that page asks for. */}
      {isBuilt('root.actionConfirmationConfirm') && (
        <PeerCertify username={username} isCertified={certified_by_current_user} />
      )}
      <ProfileBlocking username={username} isBlocked={blocked_by_current_user} />
    </View>
  );
}

const styles = StyleSheet.create({
  relation: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
});
