import { placeholder } from '../pending';

export interface VideoProps {
  /** Address of the video's page. */
  url: string;
  /** Language of the player. */
  lang?: string;
  useIframeOnNative?: boolean;
}

export const Video = placeholder<VideoProps>('components/Video');
