/** Codes to scan, and pages and videos that open over the screen. */
export { IframeDialog } from './IframeDialog';
export { type VideoPopupHandle, VideoPopupView } from './VideoPopupView';
export { youtubeId } from './youtubeId';
export { ZorvQR } from './ZorvQR';
