import type { DimensionValue } from 'react-native';
import type { Alignment } from './palette';

export interface VImageProps {
  /** A full address, or a path that begins with "/". */
  src?: string;
  /** All of the width when absent. */
  width?: DimensionValue;
  /** As the picture has it when absent. */
  height?: DimensionValue;
  resizeMode?: 'cover' | 'contain' | 'center' | 'stretch';
  /** Loads only when it comes near the part of the page that is seen. */
  lazyload?: boolean;
  /** Changes nothing: the server sends the format that the device can read. */
  showWebpVersion?: boolean;
  borderRadius?: number;
  hasBorder?: boolean;
  /** Keeps its height where there is little room. */
  fixedHeight?: boolean;
  align?: Alignment;
  /** What the picture shows, for those who don't see it. */
  alt?: string;
  /** The same as `alt`. */
  label?: string;
  onError?: () => void;
  onLoadEnd?: () => void;
  className?: string;
  testID?: string;
}
