import type { ViewStyle } from 'react-native';

/** As large must be whatever is pressed, in pixels. */
export const FINGER = 44;

/** What a drawing of this size lacks on either side to be hit by a finger. */
export const lacking = (size: number) => Math.max(0, (FINGER - size) / 2);

/** Makes a small drawing as large as a finger needs, without taking more room from its neighbours. */
export const touchTarget = (size: number): ViewStyle => ({ padding: lacking(size), margin: -lacking(size) });

/** The same for something that is wide enough. */
export const tallTarget = (height: number): ViewStyle => ({
  paddingVertical: lacking(height),
  marginVertical: -lacking(height),
});
