/*
 * Offers the sharing controls for the user's default link, and below them a way to the page with
 * all their links. The address is built from user and link together, while the link's id is passed
 * on separately.
 */
import type { CurrentUserRecord } from '@/core/session/records';
import { referralLink } from '@/features/wallet/dashboard/links';
import { translate } from '@/i18n';
import { RootLink } from '@/ui/shared/RootLink';
import { ReferralProgramSharing } from '../sharing';

interface Props {
  user: CurrentUserRecord;
  /**
   * Excludes null and undefined, so the caller has to check for a link first, as both banners do.
   */
  link: NonNullable<CurrentUserRecord['default_referral_link']>;
}

/** The link that the user shares at present, and the way to their others. */
export const OwnLink = ({ user, link }: Props) => (
  <>
    <ReferralProgramSharing layout="link" fullWidth referralUrl={referralLink(user, link)} referralLinkId={link.id} />
    <RootLink isTarget to={{ type: 'root.referral_program.referral_links_list' }}>
      {translate('referrer_link_referral_links_list')}
    </RootLink>
  </>
);
