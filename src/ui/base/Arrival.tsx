/*
 * Moves its content along one progress value, where 0 is away and 1 is in place; the offset and,
 * except from below, the opacity are both derived from it.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, useWindowDimensions } from 'react-native';
import type { ArrivalProps } from './arrivalProps';

/** Shows where something on the screen came from. */
export function Arrival({ from, leaves = false, time, style, ...props }: ArrivalProps) {
  const { height } = useWindowDimensions();
  // Created once, so later renders keep the same value. Without a time it starts at 1, already in
  // place.
  const [progress] = useState(() => new Animated.Value(time ? 0 : 1));
  useEffect(() => {
    if (!time) return;
    const move = Animated.timing(progress, {
      toValue: leaves ? 0 : 1,
      duration: time,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: true,
    });
    move.start();
    // Ends the running move before the next begins, for example when `leaves` changes, and on
    // unmount.
    return () => move.stop();
  }, [progress, leaves, time]);

  // Halfway, `above` gives -40; `below` starts a whole window height down.
  const distance = { here: 0, above: -80, below: height }[from];
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [distance, 0] });
  return (
    <Animated.View
      {...props}
      style={[style, { opacity: from === 'below' ? 1 : progress, transform: [{ translateY }] }]}
    />
  );
}
