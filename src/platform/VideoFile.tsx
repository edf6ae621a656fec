import type { VideoFileProps } from './videoFileRecord';
import { WebPage } from './WebPage';

/** Plays a video that is a file, as large as its place. */
export const VideoFile = (props: VideoFileProps) => <WebPage {...props} purpose="film" />;
