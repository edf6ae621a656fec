/*
 * Shows seconds as clock text, counting down to the end of a span or up from a starting figure.
 * Each direction is its own component because each needs different hooks; changing `isCountUp`
 * therefore mounts a new one and starts over.
 */
import { useState } from 'react';
import { clockText } from '../base/clockText';
import { useTimeLeft, useTimeSince } from '../base/timers';
import { VText } from './VText';

export interface CountdownTimerProps {
  /** In seconds: what it counts down from, or up from. */
  time: number;
  isCountUp?: boolean;
  /** Stands still when false. */
  autoStart?: boolean;
  testID?: string;
}

/** A running count of seconds. */
export const CountdownTimer = ({ isCountUp, ...props }: CountdownTimerProps) =>
  isCountUp ? <CountUp {...props} /> : <CountDown {...props} />;

type CountProps = Omit<CountdownTimerProps, 'isCountUp'>;

function CountDown({ time, autoStart, testID }: CountProps) {
  // The hook works in milliseconds. Rounding up keeps a begun second on show: 4200 ms left reads
  // as 5 seconds.
  const left = useTimeLeft(time * 1000, { isRunning: autoStart });
  return <VText testID={testID}>{clockText(Math.ceil(left / 1000))}</VText>;
}

function CountUp({ time, autoStart, testID }: CountProps) {
  // `Date.now` is passed uncalled, so React runs it once on mount and the start stays fixed over
  // later renders.
  const [start] = useState(Date.now);
  // Only full seconds are added: from 10, after 2900 ms, it shows 12.
  const passed = useTimeSince(start, autoStart);
  return <VText testID={testID}>{clockText(time + Math.floor(passed / 1000))}</VText>;
}
