/*
 * Draws the switch from a pressable, a track and a thumb. It keeps no state: a press hands the
 * opposite of `value` to `onChange`, and the thumb moves only once the parent passes the new
 * `value` back.
 */
import { Pressable, StyleSheet, View, type ViewStyle } from 'react-native';
import type { BaseSwitchProps } from './baseSwitchProps';
import { tallTarget } from './touchTarget';

/** A switch for browsers, which have none. */
export const BaseSwitch = ({
  value,
  onChange,
  disabled,
  onColor,
  offColor,
  thumbColor,
  accessibilityLabel,
  testID,
}: BaseSwitchProps) => (
  <Pressable
    testID={testID}
    role="switch"
    aria-checked={value}
    aria-label={accessibilityLabel}
    disabled={disabled}
    onPress={() => onChange?.(!value)}
    style={[tallTarget(24), styles.target, disabled && styles.disabled]}
  >
    <View style={[styles.track, { backgroundColor: value ? onColor : offColor }]}>
      <View style={[styles.thumb, { backgroundColor: thumbColor }, value && styles.on]} />
    </View>
  </Pressable>
);

/**
 * Shared by track and thumb, so that colour and position change together. The cast is there
 * because `ViewStyle` does not know CSS transitions.
 */
const slide = { transitionProperty: 'transform, background-color', transitionDuration: '150ms' } as ViewStyle;

/**
 * The thumb travels 44 - 2 * 2 - 20 = 20 px, which is the `translateX` of `on`; a change of width,
 * padding or thumb size must change it too.
 */
const styles = StyleSheet.create({
  target: { width: 44 },
  disabled: { opacity: 0.4 },
  track: { width: 44, height: 24, borderRadius: 12, padding: 2, ...slide },
  thumb: { width: 20, height: 20, borderRadius: 10, ...slide },
  on: { transform: [{ translateX: 20 }] },
});
