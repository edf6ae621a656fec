import type { ViewStyle } from 'react-native';

const FINGER = 44;

/** Makes a small drawing as large as a finger needs, without taking more room from its neighbours. */
export function touchTarget(size: number): ViewStyle {
  const around = Math.max(0, (FINGER - size) / 2);
  return { padding: around, margin: -around };
}
