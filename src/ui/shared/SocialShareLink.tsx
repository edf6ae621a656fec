import type { SocialNetwork } from '../base/props';
import { Icon } from '../components/Icon';
import { ExternalLink } from './ExternalLink';
import { getSocialNetworkShareUrl } from './shareAddress';

export interface SocialShareLinkProps {
  shareUrl: string;
  socialNetwork: SocialNetwork;
}

const WITH_ICON: SocialNetwork[] = ['facebook', 'twitter', 'reddit'];

export const SocialShareLink = ({ shareUrl, socialNetwork }: SocialShareLinkProps) => (
  <ExternalLink
    variant="none"
    href={getSocialNetworkShareUrl(socialNetwork, { encodedUrl: encodeURIComponent(shareUrl) })}
  >
    {WITH_ICON.includes(socialNetwork) && (
      <Icon icon={`${socialNetwork}-squared`} size={24} accessibilityLabel={socialNetwork} />
    )}
  </ExternalLink>
);
