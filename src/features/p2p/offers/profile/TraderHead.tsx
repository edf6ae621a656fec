/*
 * Shows who a trader is: name, badges and a line about country, presence and how long they have
 * been here. The name is there at once and the rest follows with the profile. Until then Home
 * draws a single space, so its line of text is not left out.
 */
import { StyleSheet, View } from 'react-native';
import { formatDate, parseMoment } from '@/core/dates';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { Icon } from '@/ui/classic/Icon';
import { VText } from '@/ui/kit/VText';
import { SpeedBadge, TrustBadge } from '../badges';
import { isVerified } from '../offer-row';
import type { PublicProfile } from '../records';

interface TraderHeadProps {
  username: string;
  /** Absent while it is on its way. */
  profile?: PublicProfile;
}

/** Whom one would trade with. */
export const TraderHead = ({ username, profile }: TraderHeadProps) => (
  <View style={styles.who}>
    <View style={styles.name}>
      <VText heading={2} type="h3">
        {username}
      </VText>
      {profile && isVerified(profile) && <Icon icon="verified_level2" size={20} color="primaryA" />}
      <View>{profile?.trust_score !== undefined && <TrustBadge trustScore={profile.trust_score} />}</View>
      <View>
        <SpeedBadge speedScore={profile?.speed_score} />
      </View>
    </View>
    {profile?.name && <VText>{profile.name}</VText>}
    <Home profile={profile} />
  </View>
);

/** Where they are, whether they are here now, and since when. */
function Home({
  profile: { country_code = '', online_or_auto, created_at } = {},
}: {
  /**
   * Partial because of the empty object it defaults to: without a profile each field is undefined
   * and country_code becomes ''.
   */
  profile?: Partial<PublicProfile>;
}) {
  const countries = useServerEnv('country_names', {});
  // Stays undefined if parseMoment finds no date, and filter(Boolean) below then drops that part.
  const since = parseMoment(created_at)?.unix();
  // Without a country code the whole line is blank, presence and date included. For "vn" without
  // an entry in country_names it begins with "VN".
  const facts = country_code && [
    countries[country_code] ?? country_code.toUpperCase(),
    translate(online_or_auto ? 'online' : 'offline'),
    since && translate('trader_since', { date: formatDate(since) }),
  ];
  return <VText color="text600">{facts ? facts.filter(Boolean).join(' · ') : ' '}</VText>;
}

const styles = StyleSheet.create({
  who: { gap: 4 },
  name: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
});
