/*
 * Chooses what the standard referral page shows: users with a link get it to share, everybody else
 * gets the way to join. Results need only a user, so somebody without a link sees them beside
 * `JoinBanner`.
 */
import { useCurrentUser } from '@/core/session';
import { HowToJoin } from './HowToJoin';
import { JoinBanner } from './JoinBanner';
import { ProgrammeLayout } from './ProgrammeLayout';
import { ReferralLinkBanner } from './ReferralLinkBanner';
import { ReferralOverview } from './ReferralOverview';

/** Where no campaign runs, friends bring a share of their fees. */
export function DefaultProgramme() {
  const user = useCurrentUser();
  const link = user?.default_referral_link;
  return (
    <ProgrammeLayout
      testID="referral-program"
      banner={user && link ? <ReferralLinkBanner user={user} link={link} /> : <JoinBanner />}
      results={user && <ReferralOverview />}
    >
      <HowToJoin />
    </ProgrammeLayout>
  );
}
