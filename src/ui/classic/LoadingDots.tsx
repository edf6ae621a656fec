/*
 * Pulses a row of dots by driving one opacity value per dot in a single loop, which starts on
 * mount and stops on unmount.
 */
import { useEffect, useState } from 'react';
import { Animated, View } from 'react-native';
import { movement } from '@/platform/movement';
import { DOT_COLORS, DOT_LAG, DOT_STEP, dotStyles } from '../base/loadingDots';

/** Three dots that come and go while something is awaited. */
export function LoadingDots() {
  // Created once, so the loop and the drawn dots keep sharing the same values across renders.
  const [dots] = useState(() => DOT_COLORS.map(() => new Animated.Value(0)));
  useEffect(() => {
    const duration = movement(DOT_STEP);
    // Without a duration there is nothing to animate, and the dots simply stand fully visible.
    if (!duration) {
      for (const dot of dots) dot.setValue(1);
      return;
    }
    // Each dot rises, holds and falls, waiting for its lag before each of the three steps;
    // `parallel` lets the slowest dot finish before the loop repeats.
    const cycle = Animated.loop(
      Animated.parallel(
        dots.map((dot, index) =>
          Animated.sequence(
            [1, 1, 0].map(toValue =>
              Animated.timing(dot, { toValue, duration, delay: index * DOT_LAG, useNativeDriver: true }),
            ),
          ),
        ),
      ),
    );
    cycle.start();
    return () => cycle.stop();
  }, [dots]);
  return (
    <View style={dotStyles.row}>
      {dots.map((opacity, index) => (
        <Animated.View
          key={`dot-loading-${index}`}
          style={[dotStyles.dot, { backgroundColor: DOT_COLORS[index], opacity }]}
        />
      ))}
    </View>
  );
}
