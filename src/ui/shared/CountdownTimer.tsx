import type { TextProps } from 'react-native';
import { clockText } from '../base/clockText';
import { useTimeLeft } from '../base/timers';
import { PlainText } from '../classic/PlainText';

export interface CountdownTimerProps {
  /** In ms. Another value starts anew. */
  initialTimeRemaining: number;
  /** In ms, between two updates. */
  interval?: number;
  /** Called once, when the time is up. */
  onComplete?: () => void;
  /** Told the ms that are left. */
  onTick?(timeRemaining: number): void;
  /** "sm", or in pixels; that of the text around it when absent. */
  size?: 'sm' | number;
  withHour?: boolean;
  withMillisecond?: boolean;
  /** A dot instead of a colon before the milliseconds. */
  splitMillisecondWithDot?: boolean;
}

/** The time left until a deadline. */
export function CountdownTimer({
  initialTimeRemaining,
  size,
  withHour,
  withMillisecond,
  splitMillisecondWithDot,
  ...timing
}: CountdownTimerProps) {
  const left = useTimeLeft(initialTimeRemaining, timing);
  const text = withMillisecond
    ? clockText(Math.floor(left / 1000), withHour) + (splitMillisecondWithDot ? '.' : ':') + thousandths(left)
    : clockText(Math.ceil(left / 1000), withHour);
  return (
    <PlainText {...timer} size={size === 'sm' ? 12 : size}>
      {text}
    </PlainText>
  );
}

const thousandths = (ms: number) => String(Math.floor(ms) % 1000).padStart(3, '0');
const timer = { role: 'timer' } as TextProps;
