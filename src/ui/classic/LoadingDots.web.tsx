/*
 * Runs the pulse as CSS keyframes that are worked out once, when the module loads, so the
 * component needs neither state nor an effect. When `movement` gives 0, no wave is attached.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { movement } from '@/platform/movement';
import { DOT_COLORS, DOT_LAG, DOT_STEP, dotStyles } from '../base/loadingDots';

/** Three dots that come and go while something is awaited. */
export const LoadingDots = () => (
  <View style={dotStyles.row}>
    {DOT_COLORS.map((backgroundColor, index) => (
      <View
        key={`dot-loading-${index}`}
        style={[dotStyles.dot, { backgroundColor }, movement(DOT_STEP) > 0 && waves[index]]}
      />
    ))}
  </View>
);

/** All dots begin anew together, when the last has gone. */
const CYCLE = 3 * (DOT_STEP + (DOT_COLORS.length - 1) * DOT_LAG);

/**
 * The lag counts before each of the three steps, hence `3 * lag` by the time a dot fades. For the
 * last dot the fade ends exactly at `CYCLE`, or 100%; earlier dots stay hidden for the rest, which
 * keeps all of them in step.
 */
const waves = DOT_COLORS.map((_, index) => {
  const lag = index * DOT_LAG;
  const at = (ms: number) => `${(ms / CYCLE) * 100}%`;
  const hidden = { opacity: 0 };
  const shown = { opacity: 1 };
  return StyleSheet.create({
    wave: {
      animationDuration: `${CYCLE}ms`,
      animationIterationCount: 'infinite',
      animationKeyframes: {
        '0%': hidden,
        [at(lag)]: hidden,
        [at(lag + DOT_STEP)]: shown,
        [at(3 * lag + 2 * DOT_STEP)]: shown,
        [at(3 * lag + 3 * DOT_STEP)]: hidden,
        '100%': hidden,
      },
    } as ViewStyle,
  }).wave;
});
