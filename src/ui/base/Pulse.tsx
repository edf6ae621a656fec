/*
 * Fades its content to half opacity and back in a loop that starts on mount and stops on unmount.
 * Where `movement` gives no duration, it stays fully opaque.
 */
import { useEffect, useState } from 'react';
import { Animated, type ViewProps } from 'react-native';
import { movement } from '@/platform/movement';

/** Breathes for as long as something is awaited. */
export function Pulse(props: ViewProps) {
  // Made once and kept, so that a new render does not restart the fade.
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const duration = movement(800);
    if (!duration) return;
    const fade = (toValue: number) => Animated.timing(opacity, { toValue, duration, useNativeDriver: true });
    const breath = Animated.loop(Animated.sequence([fade(0.5), fade(1)]));
    breath.start();
    return () => breath.stop();
  }, [opacity]);
  return <Animated.View {...props} style={[props.style, { opacity }]} />;
}
