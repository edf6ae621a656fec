import type { ViewStyle } from 'react-native';
import { isWeb } from '@/platform/target';

/** As large must be whatever is pressed, in pixels. */
export const FINGER = 44;

/** What a drawing of this size lacks on either side to be hit by a finger. */
export const lacking = (size: number) => Math.max(0, (FINGER - size) / 2);

/** The keyboard's ring stays at the drawing: around all that a finger hits, it would lie across the neighbours. */
const ring = (size: number): ViewStyle => (isWeb ? { outlineOffset: 2 - lacking(size), boxShadow: 'none' } : {});

/** Makes a small drawing as large as a finger needs, without taking more room from its neighbours. */
export const touchTarget = (size: number): ViewStyle => ({
  padding: lacking(size),
  margin: -lacking(size),
  ...ring(size),
});

/** The same for something that is wide enough. */
export const tallTarget = (height: number): ViewStyle => ({
  paddingVertical: lacking(height),
  marginVertical: -lacking(height),
});
