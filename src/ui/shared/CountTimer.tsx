import { useState } from 'react';
import { CountdownTimer } from '@/ui/kit/CountdownTimer';

interface CountTimerProps {
  /** In seconds since the epoch. */
  startTime: number;
  isCountDown?: boolean;
}

/**
 * The seconds since a moment, running on or running out. Whoever counts down from ten seconds says that they began ten
 * seconds ago. Another deadline needs another timer: give it a key.
 */
export function CountTimer({ startTime, isCountDown = false }: CountTimerProps) {
  const [time] = useState(() => Math.max(0, Math.round(Date.now() / 1000 - startTime)));
  return <CountdownTimer autoStart isCountUp={!isCountDown} time={time} />;
}

/** The start time from which a `CountTimer` reaches zero at this moment, in ms since the epoch. */
export const startTimeFor = (deadline: number) => (2 * Date.now() - deadline) / 1000;
