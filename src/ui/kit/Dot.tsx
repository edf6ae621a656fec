/*
 * Blends a dot's colour through one animated number, 0 for idle and 1 for active. A change of
 * `isActive` moves that number, and the colour follows without a new React render per frame.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { movement } from '@/platform/movement';
import { DOT, type DotProps } from './dotProps';

/** A dot that springs from one colour to the other. */
export function Dot({ isActive, color, activeColor }: DotProps) {
  // Made once and kept in state, so a rerender doesn't restart the movement.
  const [share] = useState(() => new Animated.Value(Number(isActive)));
  useEffect(() => {
    const toValue = Number(isActive);
    // Colours are blended in JavaScript, hence no native driver. When `movement(1)` gives nothing,
    // the dot jumps to its end colour.
    if (movement(1)) Animated.spring(share, { toValue, useNativeDriver: false }).start();
    else share.setValue(toValue);
  }, [isActive, share]);
  // A spring can overshoot 0 or 1; clamping holds the colour between the two given.
  const backgroundColor = share.interpolate({
    inputRange: [0, 1],
    outputRange: [color, activeColor],
    extrapolate: 'clamp',
  });
  return <Animated.View style={[DOT, { backgroundColor }]} />;
}
