/*
 * Builds `VideoModal` through `placeholder`; only the `url` is required.
 */
import { placeholder } from '../pending';

export interface VideoModalProps {
  url: string;
  open?: boolean;
  onClose?: () => void;
}

export const VideoModal = placeholder<VideoModalProps>('atoms/VideoModal');
