import { clockText } from '../base/clockText';
import { useTimeSince } from '../base/timers';
import { PlainText } from './PlainText';

export interface CountupTimerProps {
  /** Unix time in seconds. */
  startTime: number;
}

const DAY = 86400;

/** The time since something began, as on a clock: after a day it begins again. */
export const CountupTimer = ({ startTime }: CountupTimerProps) => (
  <PlainText>{clockText(Math.round(useTimeSince(startTime * 1000) / 1000) % DAY, true)}</PlainText>
);
