import { placeholder } from '../pending';

export interface ImageViewerProps {
  /** Address of the picture. */
  image: string;
  onClose?: () => void;
}

export const ImageViewer = placeholder<ImageViewerProps>('kit/ImageViewer');
