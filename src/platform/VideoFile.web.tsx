import { allowedAddress } from './allowedAddress';
import type { VideoFileProps } from './videoFileRecord';

/** Plays a video that is a file, as large as its place. */
export const VideoFile = ({ address, title }: VideoFileProps) => (
  // biome-ignore lint/a11y/useMediaCaption: people's own videos come without captions
  <video
    controls
    playsInline
    preload="metadata"
    aria-label={title}
    src={allowedAddress(address)}
    style={{ width: '100%', height: '100%', background: '#000000' }}
  />
);
