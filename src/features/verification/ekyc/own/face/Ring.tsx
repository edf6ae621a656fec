/*
 * Turns whatever style it is given by a native animation in an endless loop, which is stopped when
 * the ring goes away.
 */
import { useEffect, useState } from 'react';
import { Animated, type ViewProps } from 'react-native';
import { movement } from '@/platform/movement';
import { TURN } from './turn';

/** Turns slowly for as long as it is shown. */
export function Ring(props: ViewProps) {
  // Made once and kept, so a new render doesn't set the turn back to 0.
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const duration = movement(TURN);
    // With a duration of 0 no loop is started and the ring stands still.
    if (!duration) return;
    // The easing is linear; the default one would slow down and speed up at each turn.
    const turning = Animated.loop(
      Animated.timing(turn, { toValue: 1, duration, easing: share => share, useNativeDriver: true }),
    );
    turning.start();
    return () => turning.stop();
  }, [turn]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  // Comes last in the style, so it replaces a transform from the caller.
  return <Animated.View {...props} style={[props.style, { transform: [{ rotate }] }]} />;
}
