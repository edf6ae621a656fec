import { useMemo } from 'react';
import { useTimeLeft } from './timers';

const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** The time left until a moment, in ms since the epoch, told every second; zeros once it has passed. */
export function useCountdown(target: Date | number): [days: number, hours: number, minutes: number, seconds: number] {
  const end = Number(target);
  const left = Math.ceil(useTimeLeft(useMemo(() => Math.max(0, end - Date.now()), [end])) / 1000);
  return [left / DAY, (left % DAY) / HOUR, (left % HOUR) / MINUTE, left % MINUTE].map(Math.floor) as never;
}
