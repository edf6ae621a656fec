/*
 * Shows a drawing, the message if there is one and, where the caller can try again, a button. A
 * press goes through `retry`, which locks the button, tells `onRetry` whether it is a repeat and
 * unlocks it once that promise has settled. Whether the start worked is for the caller to show: a
 * rejection is swallowed here.
 */
import { useRef, useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { Drawing } from '@/platform/Drawing';
import type { Shape } from '@/platform/drawingRecord';
import { COLORS } from '@/ui/kit/config/colors';
import { startingWords } from '@/words/starting';

interface Props {
  /**
   * Empty counts as absent: `!!` keeps a bare empty string out of the `View`, where React Native
   * allows text only inside `Text`.
   */
  message?: string;
  /** Told true from the second try on. */
  onRetry?: (isRepeated: boolean) => Promise<unknown>;
}

/** The app could not start. It stands on its own: at this moment there may be no texts, no store and no network. */
export function ErrorScreen({ message, onRetry }: Props) {
  // 30 is left free on each side, up to the drawing's own 346: a window of 375 gives 315 and, in
  // the same proportion, a height of about 198.
  const width = Math.min(useWindowDimensions().width - 60, 346);
  const tries = useRef(0);
  const [isBusy, setBusy] = useState(false);

  const retry = async () => {
    if (isBusy) return;
    setBusy(true);
    // Counted before the call, so the first press passes false (1 > 1) and the second true (2 >
    // 1).
    tries.current += 1;
    // A try that fails comes back here with a new message.
    await onRetry?.(tries.current > 1).catch(() => {});
    setBusy(false);
  };

  return (
    <View testID="error-screen" style={styles.screen}>
      <Drawing
        shapes={unplugged}
        field={{ width: 346, height: 217 }}
        width={width}
        height={(width * 217) / 346}
        color={COLORS.primaryA}
        lineWidth={4}
      />
      {!!message && <Text style={styles.message}>{message}</Text>}
      {onRetry && (
        <Pressable role="button" aria-busy={isBusy} onPress={retry} style={styles.button}>
          {isBusy ? (
            <ActivityIndicator color={COLORS.white} />
          ) : (
            <Text style={styles.label}>{startingWords().retry}</Text>
          )}
        </Pressable>
      )}
    </View>
  );
}

/**
 * Spread into a shape, it fills it and takes the outline away. The phone's rect appears twice for
 * this: a faint surface at 0.12, then its outline.
 */
const surface = { fill: 'currentColor', stroke: 'none' };

/** A phone and a server with a gap between them. */
const unplugged: Shape[] = [
  ['ellipse', { cx: 173, cy: 196, rx: 150, ry: 12, opacity: 0.1, ...surface }],
  ['rect', { x: 48, y: 30, width: 86, height: 158, rx: 14, opacity: 0.12, ...surface }],
  ['rect', { x: 48, y: 30, width: 86, height: 158, rx: 14 }],
  ['path', { d: 'M82 46h18M86 172h10' }],
  ['path', { d: 'M74 104a24 24 0 0 1 34 0M82 114a12 12 0 0 1 18 0' }],
  ['circle', { cx: 91, cy: 124, r: 4, ...surface }],
  ['rect', { x: 222, y: 62, width: 88, height: 40, rx: 8 }],
  ['rect', { x: 222, y: 110, width: 88, height: 40, rx: 8 }],
  ['path', { d: 'M266 150v38M244 188h44M262 82h30M262 130h30' }],
  ['circle', { cx: 240, cy: 82, r: 5, ...surface }],
  ['circle', { cx: 240, cy: 130, r: 5, ...surface }],
  ['path', { d: 'M146 108h16M194 108h16M170 98l16 20M186 98l-16 20' }],
];

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 24 },
  message: { fontSize: 16, lineHeight: 24, color: COLORS.text500, textAlign: 'center' },
  button: {
    minWidth: 160,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: COLORS.primaryA,
  },
  label: { fontSize: 16, lineHeight: 24, fontWeight: '600', color: COLORS.white },
});
