import type { PressHandler, SocialNetwork } from '../base/props';
import { placeholder } from '../pending';

export interface ShareSocialProps {
  network: SocialNetwork;
  title?: string;
  url: string;
  size?: 'sm' | 'md' | 'lg' | 'xl' | 'xxl';
  onClick?: PressHandler;
}

export const ShareSocial = placeholder<ShareSocialProps>('shared/ShareSocial');
