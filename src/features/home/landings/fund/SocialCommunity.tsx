/*
 * Shows the sister product's three social accounts as a row of icons under a heading.
 * SocialCommunity reads the addresses from the server's settings and passes them as plain props to
 * FundCommunityView, which only draws. Each address goes on to Account, which wraps one icon in an
 * external link.
 */
import { StyleSheet, View } from 'react-native';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { Icon, type IconProps } from '@/ui/classic/Icon';
import { Box } from '@/ui/kit/Box';
import { VText } from '@/ui/kit/VText';
import { ExternalLink } from '@/ui/shared/ExternalLink';

/** Where people who save with the sister product meet. */
export const SocialCommunity = () => (
  <FundCommunityView
    twitter={useServerEnv('mirvalo_twitter_url')}
    telegram={useServerEnv('mirvalo_telegram_url')}
    facebook={useServerEnv('mirvalo_facebook_url')}
  />
);

/**
 * Every address is optional, as a setting may be absent; the account is still drawn, and its
 * undefined `href` goes on to ExternalLink.
 */
type SocialLinks = Partial<Record<'twitter' | 'telegram' | 'facebook', string>>;

const FundCommunityView = withComponentMemo(
  ({ twitter, telegram, facebook }: SocialLinks) => (
    <View style={styles.block}>
      <VText type="h4" heading={2} bold align="center">
        {translate('fund_join_mirvalo_community')}
      </VText>
      <Box variant="white" size="lg" hasShadow style={styles.links}>
        <Account name="Twitter" href={twitter} icon="twitter" color="twitter" />
        <Account name="Telegram" href={telegram} icon="telegram-circle-blue" color="#229ED9" />
        <Account name="Facebook" href={facebook} icon="facebook-circle" color="facebook" />
      </Box>
    </View>
  ),
  'FundCommunityView',
);

/**
 * Icon and colour borrow their types from the Icon component, so the names given above are checked
 * against what it accepts.
 */
interface AccountProps extends Pick<IconProps, 'icon' | 'color'> {
  name: string;
  href?: string;
}

/**
 * `...icon` holds just `icon` and `color`, since `name` and `href` are taken out first. The icon
 * has no text of its own, so the wrapping View carries the name for screen readers as one labelled
 * image.
 */
const Account = ({ name, href, ...icon }: AccountProps) => (
  <ExternalLink href={href} variant="none">
    <View accessible aria-label={name} role="img">
      <Icon {...icon} size={48} />
    </View>
  </ExternalLink>
);

const styles = StyleSheet.create({
  block: { gap: 16 },
  links: { flexDirection: 'row', justifyContent: 'center', gap: 32 },
});
