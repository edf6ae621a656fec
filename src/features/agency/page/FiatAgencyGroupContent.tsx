/*
 * Chooses what stands below the tabs of the agency page. Groups listed in ownPages are shown to
 * someone signed in, and replaced by a login prompt otherwise; the remaining group gets the
 * landing page or the introduction. Page modules are named only inside import calls, and all of
 * them share one skeleton as their placeholder.
 */
import { translate } from '@/i18n';
import { useLoginHere } from '@/navigation/location/useLoginHere';
import { Container } from '@/ui/base/Container';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { later } from '@/ui/shared/later';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import type { FiatAgencyGroup } from './groups';

interface FiatAgencyGroupContentProps {
  group: FiatAgencyGroup;
  isSignedIn: boolean;
  hasNewLanding: boolean;
}

const waiting = <Skeleton rows={3} rowHeight={120} />;
/**
 * These stay at module level so that each render meets the same component; one made during
 * rendering would be mounted anew each time.
 */
const FiatAgencyLanding = later(async () => (await import('./general/FiatAgencyLanding')).FiatAgencyLanding, waiting);
const Introduction = later(async () => (await import('./general/Introduction')).Introduction, waiting);

/** An agent reads one of these at a time. */
const ownPages = {
  'my-offers': later(async () => (await import('./user-offers/FiatAgencyUserOffers')).FiatAgencyUserOffers, waiting),
  'today-achievements': later(
    async () => (await import('./today-achievements/FiatAgencyTodayAchievements')).FiatAgencyTodayAchievements,
    waiting,
  ),
  'auto-banking': later(
    async () => (await import('@/features/wallet/bank-accounts/linked-accounts/page')).P2pBankingContainer,
    waiting,
  ),
  income: later(async () => (await import('./income/FiatAgencyIncome')).FiatAgencyIncome, waiting),
};

/** Whose link leads here without a session reads why there is nothing. */
const LogInFirst = () => (
  <EmptyBox title={translate('other_login_first')} btnTitle={translate('log_in')} onPress={useLoginHere()} />
);

export function FiatAgencyGroupContent({ group, isSignedIn, hasNewLanding }: FiatAgencyGroupContentProps) {
  if (group in ownPages) {
    // The check with "in" does not narrow the type of group, hence the cast.
    const OwnPage = ownPages[group as keyof typeof ownPages];
    return <Container>{isSignedIn ? <OwnPage /> : <LogInFirst />}</Container>;
  }
  // The landing page brings a Container of its own, so it is not wrapped here.
  if (hasNewLanding) return <FiatAgencyLanding />;
  return (
    <Container>
      <Introduction />
    </Container>
  );
}
