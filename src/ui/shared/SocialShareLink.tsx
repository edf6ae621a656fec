import type { SocialNetwork } from '../base/props';
import { placeholder } from '../pending';

export interface SocialShareLinkProps {
  shareUrl: string;
  socialNetwork: SocialNetwork;
}

export const SocialShareLink = placeholder<SocialShareLinkProps>('shared/SocialShareLink');
