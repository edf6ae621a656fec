import type { ViewStyle } from 'react-native';

/** A circle with something in its middle. */
export const disc = (size: number): ViewStyle => ({
  width: size,
  height: size,
  borderRadius: size / 2,
  alignItems: 'center',
  justifyContent: 'center',
});
