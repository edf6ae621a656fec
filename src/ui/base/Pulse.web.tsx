/*
 * Does the fading in CSS, without timers or state; the class of styles is left out where
 * `movement` gives nothing.
 */
import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { movement } from '@/platform/movement';

/** Breathes for as long as something is awaited. */
export const Pulse = (props: ViewProps) => (
  <View {...props} style={[props.style, movement(1) > 0 && styles.breathing]} />
);

/**
 * `alternate` runs every second round backwards, so 800 ms down to 0.5 are followed by 800 ms up
 * again.
 */
const styles = StyleSheet.create({
  breathing: {
    animationKeyframes: { to: { opacity: 0.5 } },
    animationDuration: '800ms',
    animationDirection: 'alternate',
    animationIterationCount: 'infinite',
  } as ViewStyle,
});
