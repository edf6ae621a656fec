/*
 * Draws the picture at a pose through animated values that outlive each render. When the pose or
 * glide time changes, an effect takes scale, x and y there together, or sets them at once when
 * `glideTime` is 0.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import type { MovingPictureProps } from './movingPictureProps';
import { RESTING } from './zoom';

export function MovingPicture({ image, pose, glideTime }: MovingPictureProps) {
  // Kept in state so that a glide sets out from where the picture is; values made anew would start
  // from rest.
  const [values] = useState(() => ({
    scale: new Animated.Value(RESTING.scale),
    x: new Animated.Value(RESTING.x),
    y: new Animated.Value(RESTING.y),
  }));
  useEffect(() => {
    for (const name of ['scale', 'x', 'y'] as const)
      if (glideTime)
        Animated.timing(values[name], { toValue: pose[name], duration: glideTime, useNativeDriver: true }).start();
      else values[name].setValue(pose[name]);
  }, [pose, glideTime, values]);
  return (
    <Animated.Image
      source={{ uri: image }}
      resizeMode="contain"
      style={[
        StyleSheet.absoluteFill,
        { transform: [{ scale: values.scale }, { translateX: values.x }, { translateY: values.y }] },
      ]}
    />
  );
}
