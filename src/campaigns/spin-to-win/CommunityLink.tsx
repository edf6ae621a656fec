/*
 * Links to the operator's Twitter page from the banner of this campaign. The address comes from
 * the build's social addresses and gets the campaign's values added as a query, so the visit
 * carries them along.
 */
import { StyleSheet, View } from 'react-native';
import { withQuery } from '@/core/http/address';
import { socialAddresses } from '@/home/sections/community';
import { COLORS } from '@/ui/kit/config/colors';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { ExternalLink } from '@/ui/shared/ExternalLink';
import { campaign } from './campaign';

/** Leads to where the operator speaks on Twitter, when this build knows the place. */
export function CommunityLink() {
  const { twitter } = socialAddresses();
  // Checked before withQuery, which therefore only gets a real address; the banner simply shows no
  // button.
  if (!twitter) return null;
  return (
    <ExternalLink href={withQuery(twitter, campaign)} variant="none">
      <View style={styles.button}>
        <Icon name="twitter-black" size={20} color="white" />
        <VText bold color="white">
          Join Our Community
        </VText>
      </View>
    </ExternalLink>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 24,
    borderRadius: 4,
    backgroundColor: COLORS.primaryA,
  },
});
