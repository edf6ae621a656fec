import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DOUBLE_PRESS } from '@/platform/doublePress';

/**
 * Lies over what has just come, and lets no press through for a moment: the second one of a double press is not meant for
 * it. The page in the web view would take it for a press of its own.
 */
export function Rest({ onEnd }: { onEnd?: () => void }) {
  const [isOver, setOver] = useState(false);
  const end = useRef(onEnd);
  end.current = onEnd;
  useEffect(() => {
    const timer = setTimeout(() => {
      setOver(true);
      end.current?.();
    }, DOUBLE_PRESS);
    return () => clearTimeout(timer);
  }, []);
  return isOver ? null : <View style={StyleSheet.absoluteFill} />;
}
