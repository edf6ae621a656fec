/*
 * Shows a video in a large modal; title bar and modal share one `onClose`, and the caller then has
 * to clear `open`.
 */
import { TitleBar } from '../base/modal/TitleBar';
import { Video } from './Video';
import { VModal } from './VModal';

export interface VideoModalProps {
  url: string;
  open?: boolean;
  onClose?: () => void;
}

/** Plays a video over the page. */
export const VideoModal = ({ url, open = false, onClose }: VideoModalProps) => (
  <VModal open={open} onClose={onClose} size="lg" backdropClose>
    <TitleBar title=" " onClose={onClose} />
    <Video url={url} />
  </VModal>
);
