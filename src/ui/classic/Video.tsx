import { translate } from '@/i18n/translate';
import { WebPage } from '@/platform/WebPage';
import { VideoFrame } from '../base/VideoFrame';
import { playerAddress } from '../base/videoAddress';

export interface VideoProps {
  /** Address of the video's page. */
  url: string;
  /** Language of the player. */
  lang?: string;
  /** Changes nothing: on phones the player is a page of the web as well. */
  useIframeOnNative?: boolean;
}

/** Plays a video in the place of a picture. */
export const Video = ({ url, lang }: VideoProps) => (
  <VideoFrame>
    <WebPage address={playerAddress(url, lang)} title={translate('embedded_video')} purpose="film" />
  </VideoFrame>
);
