/*
 * Builds `ImageSVG` through `placeholder`; callers must give a name and both dimensions, while
 * `alt` is optional.
 */
import type { DimensionValue } from 'react-native';
import { placeholder } from '../pending';

export interface ImageSVGProps {
  /** Name of the picture. */
  icon: string;
  width: DimensionValue;
  height: DimensionValue;
  alt?: string;
}

export const ImageSVG = placeholder<ImageSVGProps>('atoms/ImageSVG');
