/*
 * Draws a network's icon as an external link to that network's share address. Title and url are
 * percent-encoded here, so callers pass them raw: text that is encoded already would be encoded
 * twice.
 */
import type { PressHandler, SocialNetwork } from '../base/props';
import { Icon } from '../classic/Icon';
import { ExternalLink } from './ExternalLink';
import { getSocialNetworkShareUrl } from './shareAddress';

export interface ShareSocialProps {
  network: SocialNetwork;
  title?: string;
  url: string;
  /**
   * Without it the icon is drawn at 48, the `xxl` entry of `SIZES`.
   */
  size?: 'sm' | 'md' | 'lg' | 'xl' | 'xxl';
  onClick?: PressHandler;
}

const SIZES = { sm: 16, md: 24, lg: 32, xl: 36, xxl: 48 };

/** Shares a page with a network. */
export const ShareSocial = ({ network, title = '', url, size = 'xxl', onClick }: ShareSocialProps) => (
  <ExternalLink
    variant="none"
    href={getSocialNetworkShareUrl(network, {
      encodedUrl: encodeURIComponent(url),
      encodedTitle: encodeURIComponent(title),
    })}
    onClick={onClick}
  >
    <Icon icon={`${network}-squared`} color={network} size={SIZES[size]} accessibilityLabel={network} />
  </ExternalLink>
);
