/*
 * Does the turning with CSS keyframes, without any state or effect. Here movement just decides
 * whether it turns; the duration is TURN itself.
 */
import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { movement } from '@/platform/movement';
import { TURN } from './turn';

/** Turns slowly for as long as it is shown. */
export const Ring = (props: ViewProps) => (
  <View {...props} style={[props.style, movement(TURN) > 0 && styles.turning]} />
);

/**
 * The cast is needed because ViewStyle has no types for these animation properties.
 */
const styles = StyleSheet.create({
  turning: {
    animationKeyframes: { from: { transform: 'rotate(0deg)' }, to: { transform: 'rotate(360deg)' } },
    animationDuration: `${TURN}ms`,
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  } as unknown as ViewStyle,
});
