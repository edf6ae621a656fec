import { useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';

/** A finger that moves so far means more than a press. */
const FAR_ENOUGH = 12;

/** Told once when a finger pulls the view in the direction: 1 is down, -1 up. Presses still reach what lies in it. */
function usePull(direction: 1 | -1, onPull?: () => void) {
  const from = useRef(0);
  if (!onPull) return {};
  return {
    onStartShouldSetResponderCapture({ nativeEvent }: GestureResponderEvent) {
      from.current = nativeEvent.pageY;
      return false;
    },
    onMoveShouldSetResponderCapture: ({ nativeEvent }: GestureResponderEvent) =>
      (nativeEvent.pageY - from.current) * direction > FAR_ENOUGH,
    onResponderGrant: onPull,
  };
}

export const usePullDown = (onPull: () => void) => usePull(1, onPull);
export const usePullUp = (onPull?: () => void) => usePull(-1, onPull);
