/*
 * Draws a card that promises something for inviting a friend, with the means to share the user's
 * default link below. The text depends on the country: where a campaign page is configured it
 * describes that campaign and links to the page, elsewhere it is what `useReferralPromise` gives.
 */
import { useServerEnv } from '@/core/env';
import type { CurrentUserRecord } from '@/core/session/records';
import { referralLink } from '@/features/wallet/dashboard/links';
import { translate } from '@/i18n';
import { Col } from '@/ui/classic/Col';
import { Icon } from '@/ui/classic/Icon';
import { Row } from '@/ui/classic/Row';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { ExternalLink } from '@/ui/shared/ExternalLink';
import { ReferralProgramSharing } from './sharing';
import { useReferralPromise } from './useReferralPromise';

/** Whoever has just got what they wanted is asked to bring a friend. Drawn for users who have a link of their own. */
export function ReferralRewardBanner({ user }: { user?: CurrentUserRecord | null }) {
  const country = useServerEnv('current_country', '');
  const pages = useServerEnv('campaign_more_friend_more_fun_url_by_country', {});
  // A country without an entry takes `default`; if that is absent too, `page` is undefined and the
  // link is left out.
  const page = pages[country] ?? pages.default;
  const promise = useReferralPromise();
  const link = user?.default_referral_link;
  // Stands after the hooks, because React needs the same hooks at each drawing.
  if (!user || !link?.code) return null;
  // It is joined to `page` with a `?`, so the configured address must come without a query. For
  // the country "za" the campaign ends in "more-fun-za".
  const source = `app=1&utm_source=product-page-banner&utm_medium=link&utm_campaign=more-friends-more-fun-${country}`;
  return (
    <Card testID="referral-reward" style={{ gap: 12 }}>
      <Row alignItems="center">
        <Col xs={8} md={9}>
          {/* What the campaign of that page promises holds only where it runs. */}
          <VText color="base">
            {page ? translate('referral_reward_description') : promise}{' '}
            {page && <ExternalLink href={`${page}?${source}`}>{translate('detailed')}</ExternalLink>}
          </VText>
        </Col>
        <Col xs={4} md={3}>
          <Icon icon="gift" size={56} bgShape="circle" color="violet700" bgColor="violettwo100" />
        </Col>
      </Row>
      <ReferralProgramSharing
        size="sm"
        shareButtonContent={translate('invite_friend')}
        referralUrl={referralLink(user, link)}
        referralLinkId={link.id}
      />
    </Card>
  );
}
