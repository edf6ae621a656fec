/*
 * Finds a drawing by its name and renders it at the given width and height.
 */
import { useMemo } from 'react';
import { type DimensionValue, View } from 'react-native';
import { loadSVG } from './loadSVG';

export interface ImageSVGProps {
  /** Name of the picture. */
  icon: string;
  width: DimensionValue;
  height: DimensionValue;
  alt?: string;
}

/** A drawn picture by its name. */
export function ImageSVG({ icon, width, height }: ImageSVGProps) {
  // Kept per name, because a different component type on a later render would make React unmount
  // the drawing and mount it anew.
  const Illustration = useMemo(() => loadSVG(icon), [icon]);
  return (
    <View testID={`svg-image-${icon}`}>
      <Illustration width={width} height={height} />
    </View>
  );
}
