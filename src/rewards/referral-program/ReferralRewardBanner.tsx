/*
 * Draws a card that explains the reward for inviting a friend, with a button that shares the
 * user's own link. The server's settings choose the campaign page behind the "detailed" link by
 * country. Without a user or a link code nothing is drawn.
 */
import { StyleSheet, View } from 'react-native';
import { useServerEnv } from '@/core/env';
import type { CurrentUserRecord } from '@/core/session/records';
import { translate } from '@/i18n';
import { share } from '@/platform/share';
import { Icon } from '@/ui/components/Icon';
import { Button } from '@/ui/kit/Button';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { ExternalLink } from '@/ui/shared/ExternalLink';
import { referralLink } from '@/wallet/dashboard/links';

/** Whoever has just got what they wanted is asked to bring a friend. Drawn for users who have a link of their own. */
export function ReferralRewardBanner({ user }: { user?: CurrentUserRecord | null }) {
  // The settings are read before the early return below, since hooks must run in the same order at
  // each drawing.
  const country = useServerEnv('current_country', '');
  const pages = useServerEnv('campaign_more_friend_more_fun_url_by_country', {});
  // A country without a page of its own takes `default`; with neither, only the "detailed" link is
  // left out and sharing still works.
  const page = pages[country] ?? pages.default;
  const link = user?.default_referral_link;
  if (!user || !link?.code) return null;
  // Joined to `page` with a `?`, so the configured address must not bring a query of its own.
  const source = `app=1&utm_source=product-page-banner&utm_medium=link&utm_campaign=more-friends-more-fun-${country}`;
  return (
    <Card testID="referral-reward" style={styles.card}>
      <View style={styles.row}>
        <VText color="base" style={styles.words}>
          {translate('referral_reward_description')}{' '}
          {page && <ExternalLink href={`${page}?${source}`}>{translate('detailed')}</ExternalLink>}
        </VText>
        <Icon icon="gift" size={56} bgShape="circle" color="violet700" bgColor="violettwo100" />
      </View>
      <Button
        type="light"
        size="small"
        title={translate('invite_friend')}
        onPress={() => void share({ title: translate('invite_friend'), message: referralLink(user, link) })}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
});
