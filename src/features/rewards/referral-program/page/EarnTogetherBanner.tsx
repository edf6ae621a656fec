/*
 * Fills the campaign's banner with the promise, the totals once they are there, and the user's
 * link or a button to join.
 */
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { useReferralPromise } from '../useReferralPromise';
import { BannerCard } from './BannerCard';
import { JoinButton } from './JoinButton';
import { OwnLink } from './OwnLink';
import { TotalSummary } from './TotalSummary';
import { useReferralTotals } from './useReferralTotals';

/** What the campaign gives to both, how many have taken part, and the way in. */
export function EarnTogetherBanner() {
  const user = useCurrentUser();
  const totals = useReferralTotals();
  // Undefined for strangers and possibly empty for users, hence the test for both below: OwnLink
  // accepts neither a missing user nor a missing link.
  const link = user?.default_referral_link;
  return (
    <BannerCard
      title={translate('referral_earn_together')}
      text={useReferralPromise()}
      more={totals && <TotalSummary {...totals} />}
    >
      {user && link ? <OwnLink user={user} link={link} /> : <JoinButton />}
    </BannerCard>
  );
}
