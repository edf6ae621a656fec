/*
 * Draws a 24-point icon, inside a touch target, that links to a network's share address. The
 * page's address is encoded here, and no title is sent with it.
 */
import { View } from 'react-native';
import { translate } from '@/i18n';
import type { SocialNetwork } from '../base/props';
import { touchTarget } from '../base/touchTarget';
import { Icon } from '../classic/Icon';
import { ExternalLink } from './ExternalLink';
import { getSocialNetworkShareUrl } from './shareAddress';

export interface SocialShareLinkProps {
  shareUrl: string;
  socialNetwork: SocialNetwork;
}

/**
 * Decides which networks get a link as well as how they are named: one that is absent here renders
 * null. For `reddit` the label is `share_on` with "Reddit" filled in.
 */
const WITH_ICON: Partial<Record<SocialNetwork, string>> = {
  facebook: 'Facebook',
  twitter: 'Twitter',
  reddit: 'Reddit',
};

/** A small link to share a page with a network; none for networks without an icon. */
export const SocialShareLink = ({ shareUrl, socialNetwork }: SocialShareLinkProps) =>
  WITH_ICON[socialNetwork] ? (
    <ExternalLink
      variant="none"
      href={getSocialNetworkShareUrl(socialNetwork, { encodedUrl: encodeURIComponent(shareUrl) })}
    >
      <View style={touchTarget(24)}>
        <Icon
          icon={`${socialNetwork}-squared`}
          size={24}
          accessibilityLabel={translate('share_on', { network: WITH_ICON[socialNetwork] })}
        />
      </View>
    </ExternalLink>
  ) : null;
