/*
 * Wraps a step's content and scrolls it into view when the step changes, through the ref that
 * useNextFocus supplies with the View's other props.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUpdate } from '@/core/hooks';
import { scrollIntoView } from '@/ui/base/scrollIntoView';
import { useNextFocus } from '@/ui/base/useNextFocus';

/** Where one step follows another: each is read from its beginning. */
export function StepPlace({ step, children }: { step?: string; children: ReactNode }) {
  const focus = useNextFocus(step);
  // Depends on step alone: new children within a step don't move the reader.
  useUpdate(() => scrollIntoView(focus.ref.current), [step]);
  return (
    <View {...focus} style={styles.place}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ place: { flex: 1 } });
