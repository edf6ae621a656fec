import { View } from 'react-native';
import { WebPage } from '@/platform/WebPage';
import { playerAddress } from '../base/videoAddress';

export interface VideoProps {
  /** Address of the video's page. */
  url: string;
  /** Language of the player. */
  lang?: string;
  useIframeOnNative?: boolean;
}

/** Plays a video in the place of a picture. */
export const Video = ({ url, lang }: VideoProps) => (
  <View style={{ width: '100%', aspectRatio: 16 / 9, borderRadius: 4, overflow: 'hidden' }}>
    <WebPage address={playerAddress(url, lang)} title="Video" />
  </View>
);
