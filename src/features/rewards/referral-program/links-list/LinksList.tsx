/*
 * Renders one LinkEntry per link, inside a wrapper that deals with loading and errors and is given
 * a three-row skeleton.
 */
import { StyleSheet, View } from 'react-native';
import { useCurrentUser } from '@/core/session';
import { Skeleton, withSimpleLoading } from '@/ui/shared';
import { LinkEntry } from './LinkEntry';
import type { UserReferralLink } from './records';

export const LinksList = withSimpleLoading(
  function LinksList({ links }: { links: UserReferralLink[] }) {
    const user = useCurrentUser();
    // The shareable address is built from the user's record as well as the code, so without a user
    // there is nothing to show.
    if (!user) return null;
    return (
      <View testID="referral-links" style={styles.list}>
        {links.map(link => (
          <LinkEntry key={link.id} link={link} user={user} />
        ))}
      </View>
    );
  },
  { skeleton: <Skeleton rows={3} /> },
);

const styles = StyleSheet.create({ list: { gap: 12 } });
