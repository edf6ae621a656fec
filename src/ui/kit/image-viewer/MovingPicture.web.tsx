/*
 * Puts the pose straight into the style and leaves the glide to a CSS transition, so no state is
 * kept; 0 ms makes it jump.
 */
import { Image, type ImageStyle, StyleSheet } from 'react-native';
import type { MovingPictureProps } from './movingPictureProps';

export const MovingPicture = ({ image, pose: { scale, x, y }, glideTime }: MovingPictureProps) => (
  <Image
    source={{ uri: image }}
    resizeMode="contain"
    style={[
      StyleSheet.absoluteFill,
      { transform: [{ scale }, { translateX: x }, { translateY: y }] },
      { transition: `transform ${glideTime}ms ease-out` } as unknown as ImageStyle,
    ]}
  />
);
