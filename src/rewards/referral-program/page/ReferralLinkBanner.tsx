/*
 * Draws the programme's heading and promise above the user's own link. It holds no state and makes
 * no choice between users; the caller does that.
 */
import { StyleSheet } from 'react-native';
import type { CurrentUserRecord } from '@/core/session/records';
import { translate } from '@/i18n';
import { PAGE_HEADING } from '@/ui/base/pageHeading';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { useReferralPromise } from '../useReferralPromise';
import { OwnLink } from './OwnLink';

interface Props {
  user: CurrentUserRecord;
  /**
   * `NonNullable` makes the caller check for a link first, as `DefaultProgramme` does before it
   * draws this banner.
   */
  link: NonNullable<CurrentUserRecord['default_referral_link']>;
}

/** What an invitation brings, and the user's link with all ways to share it. */
export const ReferralLinkBanner = ({ user, link }: Props) => (
  <Card size="xl" style={styles.card}>
    <VText type="h3" heading={PAGE_HEADING}>
      {translate('earn_passive')}
    </VText>
    <VText type="l2" color="text600">
      {useReferralPromise()}
    </VText>
    <OwnLink user={user} link={link} />
  </Card>
);

const styles = StyleSheet.create({ card: { gap: 12 } });
