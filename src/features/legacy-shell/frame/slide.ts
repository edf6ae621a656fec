import { Animated, Platform } from 'react-native';
import { movement } from '@/platform/movement';

/** Moves a layer there; at once for people who want no motion. */
export function slide(offset: Animated.Value, toValue: number, onEnd: () => void = () => {}) {
  if (movement(1)) return Animated.spring(offset, { toValue, friction: 18, useNativeDriver }).start(onEnd);
  offset.setValue(toValue);
  onEnd();
}

/** Browsers have none, and say so. */
const useNativeDriver = Platform.OS !== 'web';
