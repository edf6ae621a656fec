/*
 * Draws the campaign's banner with its promise, one way to go on and, once there are totals, how
 * many have taken part. The way on depends on the session: a user with a link can share it, a user
 * without one goes to the list of links, and a stranger logs in first.
 */
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { stateGo } from '@/navigation';
import { PAGE_HEADING } from '@/ui/base/pageHeading';
import { Button } from '@/ui/kit/Button';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { useReferralPromise } from '../useReferralPromise';
import { loginToReferralPage } from './loginToReferralPage';
import { OwnLink } from './OwnLink';
import { TotalSummary } from './TotalSummary';
import { useReferralTotals } from './useReferralTotals';

/** What the campaign gives to both, how many have taken part, and the way in. */
export function EarnTogetherBanner() {
  const dispatch = useDispatch();
  const user = useCurrentUser();
  const totals = useReferralTotals();
  const chooseLink = () => void dispatch(stateGo({ type: 'root.referral_program.referral_links_list' }));
  // Missing for strangers and for users who have not chosen a link; the button tells these two
  // apart by `user` alone.
  const link = user?.default_referral_link;
  return (
    <Card size="xl" style={styles.card}>
      <VText type="h3" heading={PAGE_HEADING}>
        {translate('referral_earn_together')}
      </VText>
      <VText type="l2" color="text600">
        {useReferralPromise()}
      </VText>
      {user && link ? (
        <OwnLink user={user} link={link} />
      ) : (
        <Button align="left" title={translate('referral_join_now')} onPress={user ? chooseLink : loginToReferralPage} />
      )}
      {totals && <TotalSummary {...totals} />}
    </Card>
  );
}

const styles = StyleSheet.create({ card: { gap: 12 } });
