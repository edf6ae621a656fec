/*
 * Draws the head of a trader's page: the name with its badges, a line of facts about the trader,
 * and at the right what the reader can do about them. The name is known at once, while the rest
 * waits for the profile and fills in when it comes. The controls for certifying and blocking
 * appear for a logged-in reader who is somebody else.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { formatDate, parseMoment } from '@/core/dates';
import { useServerEnv } from '@/core/env';
import { selectCurrentUserName, useIsLoggedIn } from '@/core/session';
import { translate } from '@/i18n';
import { isBuilt } from '@/navigation';
import { Icon } from '@/ui/components/Icon';
import { VText } from '@/ui/kit/VText';
import { SpeedBadge, TrustBadge } from '../badges';
import { isVerified } from '../offer-row';
import type { PublicProfile } from '../records';
import { PeerCertify } from './PeerCertify';
import { ProfileBlocking } from './ProfileBlocking';

interface TraderHeadProps {
  username: string;
  /** Absent while it is on its way. */
  profile?: PublicProfile;
}

/** Whom one would trade with. */
export const TraderHead = ({ username, profile }: TraderHeadProps) => (
  <View style={styles.head}>
    <View style={styles.who}>
      <View style={styles.name}>
        <View role="heading" aria-level={1}>
          <VText type="h3">{username}</VText>
        </View>
        {profile && isVerified(profile) && <Icon icon="verified_level2" size={20} color="primaryA" />}
        {profile?.trust_score !== undefined && <TrustBadge trustScore={profile.trust_score} />}
        <SpeedBadge speedScore={profile?.speed_score} />
      </View>
      <Home profile={profile} />
    </View>
    {profile && <Relation profile={profile} />}
  </View>
);

/** Where they are, whether they are here now, and since when. */
function Home({
  profile: { country_code = '', online_or_auto, created_at } = {},
}: {
  /**
   * Partial, because the destructuring above falls back to an empty object while the profile is on
   * its way.
   */
  profile?: Partial<PublicProfile>;
}) {
  // Maps a country code to its name. A code without an entry is shown itself in capitals, so 'xx'
  // becomes XX.
  const countries = useServerEnv('country_names', {});
  // An absent date leaves this undefined, and the filter below then drops the part about since
  // when.
  const since = parseMoment(created_at)?.unix();
  // Without a country code the whole line stays empty, even if the other facts are known. A
  // profile that has a code but no online_or_auto counts as offline.
  const facts = country_code && [
    countries[country_code] ?? country_code.toUpperCase(),
    translate(online_or_auto ? 'online' : 'offline'),
    since && translate('trader_since', { date: formatDate(since) }),
  ];
  // The single space keeps a line of text in place, so the head does not jump when the facts
  // arrive. Otherwise the parts that exist are joined, as in "XX · online" when the date is
  // missing.
  return <VText color="text600">{facts ? facts.filter(Boolean).join(' · ') : ' '}</VText>;
}

/** What the reader has to say about the trader; a stranger has nothing to say, and nobody judges themselves. */
function Relation({ profile }: { profile: PublicProfile }) {
  const { username, blocked_by_current_user, certified_by_current_user } = profile;
  const isMyself = useSelector(selectCurrentUserName) === username;
  // The hook stands first in the condition so that it runs on each render; behind isMyself it
  // would be skipped for some readers and break React's order of hooks.
  if (!useIsLoggedIn() || isMyself) return null;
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
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  who: { flexShrink: 1, gap: 4 },
  name: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  relation: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
});
