import type { DimensionValue } from 'react-native';
import type { Alignment } from '../base/palette';
import { placeholder } from '../pending';

export interface VImageProps {
  /** A full address, or a path that begins with "/". */
  src?: string;
  width?: DimensionValue;
  height?: DimensionValue;
  resizeMode?: 'cover' | 'contain' | 'center' | 'stretch';
  /** Loads only when it comes into view. */
  lazyload?: boolean;
  showWebpVersion?: boolean;
  borderRadius?: number;
  hasBorder?: boolean;
  fixedHeight?: boolean;
  align?: Alignment;
  alt?: string;
  label?: string;
  onError?: () => void;
  onLoadEnd?: () => void;
  className?: string;
  testID?: string;
}

export const VImage = placeholder<VImageProps>('components/VImage');
