import { getServerEnvFromStore } from '@/core/env';
import { segment } from '@/core/http';
import { openURL } from '@/platform/openURL';
import { siteName } from '@/ui/markup/addresses';

/** The page of a video, at the site that holds them. */
export const videoLink = (id: string) =>
  `${getServerEnvFromStore('video_host_url') || `https://video.${siteName()}`}/v/${segment(id)}`;

export const openVideo = (id: string) => void openURL(videoLink(id), '_blank');
