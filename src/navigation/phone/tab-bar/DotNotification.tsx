import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { movement } from '@/platform/movement';
import { withComponentMemo } from '@/ui/base/withComponentMemo';

const BEAT_MS = 1200;

/** A value that runs from 0 to 1 with every beat, once it was started. */
function useBeat() {
  const [beat] = useState(() => new Animated.Value(0));
  const [startAnimation] = useState(() => () => {
    const duration = movement(BEAT_MS);
    if (!duration) return () => {};
    const loop = Animated.loop(Animated.timing(beat, { toValue: 1, duration, useNativeDriver: true }));
    loop.start();
    return () => loop.stop();
  });
  return { beat, startAnimation };
}

/** Grows to `scale` while it fades from `opacity` to nothing, again and again. */
function useScaleOpacityAnimation(scale: number, opacity: number) {
  const { beat, startAnimation } = useBeat();
  return {
    scale: beat.interpolate({ inputRange: [0, 1], outputRange: [1, scale] }),
    opacity: beat.interpolate({ inputRange: [0, 1], outputRange: [opacity, 0] }),
    startAnimation,
  };
}

/** Swells to `scale` and back, again and again. */
function useScaleAnimation(scale: number) {
  const { beat, startAnimation } = useBeat();
  return {
    scale: beat.interpolate({ inputRange: [0, 0.5, 1], outputRange: [1, scale, 1] }),
    startAnimation,
  };
}

/** Marks a place where something waits for the user. */
export const DotNotification = withComponentMemo(() => {
  const ring = useScaleOpacityAnimation(3, 0.3);
  const dot = useScaleAnimation(1.2);
  useEffect(() => {
    const stopRing = ring.startAnimation();
    const stopDot = dot.startAnimation();
    return () => {
      stopRing();
      stopDot();
    };
  }, [ring.startAnimation, dot.startAnimation]);
  return (
    <View aria-hidden testID="dot-notification" style={styles.corner}>
      <Animated.View style={{ opacity: ring.opacity, transform: [{ scale: ring.scale }] }}>
        <View style={[styles.badge, styles.ring]} />
      </Animated.View>
      <View>
        <Animated.View style={[styles.inner, { transform: [{ scale: dot.scale }] }]}>
          <View style={[styles.badge, styles.dot]} />
        </Animated.View>
      </View>
    </View>
  );
}, 'DotNotification');

const styles = StyleSheet.create({
  corner: { position: 'absolute', top: 0, right: 0 },
  badge: { width: 7, height: 7, borderRadius: 4, borderWidth: 1 },
  ring: { backgroundColor: 'rgb(255,79,40)', borderColor: 'rgb(255,79,40)' },
  // On the ring, which stands above it.
  inner: { position: 'absolute', top: -7, right: 0 },
  dot: { backgroundColor: '#E65656', borderColor: '#E65656' },
});
