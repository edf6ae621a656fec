/*
 * Draws a bar with a label and, if asked, a running time beside it. The time comes from
 * `CountTimer`, which reads its start once when it mounts, so a bar for another moment needs
 * another key. The size and weight of the digits reach it through the text context.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AnyColor } from '@/ui/base/palette';
import { VTextContext } from '@/ui/base/VTextContext';
import { Box } from '@/ui/kit/Box';
import { VText } from '@/ui/kit/VText';
import { CountTimer } from './CountTimer';

interface ProcessingCounterProps {
  /** What the time is for. */
  label?: ReactNode;
  /** In seconds since the epoch, as for `CountTimer`. */
  timer: number;
  showTimer?: boolean;
  /**
   * The count then starts from the seconds passed since `timer`: for 30 seconds to go, `timer`
   * lies 30 seconds back, as `startTimeFor` works out.
   */
  isCountDown?: boolean;
  backgroundColor?: AnyColor;
}

/** A bar that says what is waited for and how long. */
export const ProcessingCounter = ({
  label,
  timer,
  showTimer,
  isCountDown,
  backgroundColor = 'yellow100',
}: ProcessingCounterProps) => (
  <Box
    testID="processing-counter"
    backgroundColor={backgroundColor}
    squareBottomLeftCorner
    squareBottomRightCorner
    style={styles.bar}
  >
    <View style={styles.label}>{typeof label === 'string' ? <VText>{label}</VText> : label}</View>
    {showTimer && (
      <View role="timer">
        <VTextContext value={running}>
          <CountTimer startTime={timer} isCountDown={isCountDown} />
        </VTextContext>
      </View>
    )}
  </Box>
);

/**
 * Kept outside the component so that the context value stays the same object from render to
 * render.
 */
const running = { size: 18, bold: true };
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 44,
    paddingVertical: 10,
    paddingHorizontal: 16,
  },
  label: { flex: 1 },
});
