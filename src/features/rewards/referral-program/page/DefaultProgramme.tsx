/*
 * Fills the common layout for the case without a campaign. One question runs through the banner: a
 * user who has a default link sees that link and the promise, anyone else a button to join.
 */
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { useReferralPromise } from '../useReferralPromise';
import { BannerCard } from './BannerCard';
import { JoinButton } from './JoinButton';
import { OwnLink } from './OwnLink';
import { ProgrammeLayout } from './ProgrammeLayout';
import { ReferralOverview } from './ReferralOverview';

/** Where no campaign runs, friends bring a share of their fees. */
export function DefaultProgramme() {
  const user = useCurrentUser();
  const promise = useReferralPromise();
  const link = user?.default_referral_link;
  // Without a promise there is no text, and BannerCard leaves its line out. With one, holders of a
  // link read the promise itself, others the general wording.
  const text = promise && (link ? promise : translate('refer_friends_profit_text'));
  return (
    <ProgrammeLayout
      testID="referral-program"
      banner={
        <BannerCard title={translate('earn_passive')} text={text}>
          {user && link ? <OwnLink user={user} link={link} /> : <JoinButton />}
        </BannerCard>
      }
      results={user && <ReferralOverview />}
    />
  );
}
