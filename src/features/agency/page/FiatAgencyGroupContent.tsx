import { Container } from '@/ui/base/Container';
import { later } from '@/ui/shared/later';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import type { FiatAgencyGroup } from './groups';

interface FiatAgencyGroupContentProps {
  group: FiatAgencyGroup;
  isSignedIn: boolean;
  hasNewLanding: boolean;
}

const waiting = <Skeleton rows={3} rowHeight={120} />;
const FiatAgencyLanding = later(async () => (await import('./general/FiatAgencyLanding')).FiatAgencyLanding, waiting);
const Introduction = later(async () => (await import('./general/Introduction')).Introduction, waiting);

/** An agent reads one of these at a time. */
const ownPages = {
  'my-offers': later(async () => (await import('./user-offers/FiatAgencyUserOffers')).FiatAgencyUserOffers, waiting),
  'today-achievements': later(
    async () => (await import('./today-achievements/FiatAgencyTodayAchievements')).FiatAgencyTodayAchievements,
    waiting,
  ),
  income: later(async () => (await import('./income/FiatAgencyIncome')).FiatAgencyIncome, waiting),
};

export function FiatAgencyGroupContent({ group, isSignedIn, hasNewLanding }: FiatAgencyGroupContentProps) {
  if (group in ownPages) {
    const OwnPage = ownPages[group as keyof typeof ownPages];
    return <Container>{isSignedIn && <OwnPage />}</Container>;
  }
  if (hasNewLanding) return <FiatAgencyLanding />;
  return (
    <Container>
      <Introduction />
    </Container>
  );
}
