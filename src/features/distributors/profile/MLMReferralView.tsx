/*
 * Shows an invitation with the means to share the user's default referral link, which is read from
 * the current user and not asked for here.
 */
import { StyleSheet } from 'react-native';
import { useCurrentUser } from '@/core/session';
import { ReferralProgramSharing } from '@/features/rewards/referral-program/sharing';
import { referralLink } from '@/features/wallet/dashboard/links';
import { translate } from '@/i18n';
import { Box } from '@/ui/kit/Box';
import { VText } from '@/ui/kit/VText';

/** Brings people into the distributor's network: by their link, its code to scan, or a mail. */
export function MLMReferralView() {
  const user = useCurrentUser();
  const link = user?.default_referral_link;
  // Without a user or a default link nothing is drawn, not even the coloured frame. Past this line
  // both exist, as `referralLink` and `link.id` need.
  if (!user || !link) return null;
  return (
    <Box padding="3x" backgroundColor="darkPurple700">
      <Box padding="4x" backgroundColor="white" style={styles.box}>
        <VText type="h5" heading={2}>
          {translate('distributor_invite')}
        </VText>
        <VText color="text600">{translate('distributor_invite_explained')}</VText>
        <ReferralProgramSharing
          layout="link"
          fullWidth
          referralUrl={referralLink(user, link)}
          referralLinkId={link.id}
        />
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({ box: { gap: 12 } });
