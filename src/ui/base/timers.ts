import { useEffect, useRef, useState } from 'react';

/**
 * Calls back at every full interval before and after a moment, until the returned function is called. Timers sleep while
 * an app is in the background: what is shown is worked out from the clock, never from the number of ticks.
 */
function tickAround(moment: number, interval: number, onTick: () => void) {
  let timer: ReturnType<typeof setTimeout>;
  const wait = () => {
    const beyond = (Date.now() - moment) % interval;
    timer = setTimeout(tick, beyond < 0 ? -beyond : interval - beyond);
  };
  const tick = () => {
    wait();
    onTick();
  };
  wait();
  return () => clearTimeout(timer);
}

interface TimeLeftOptions {
  /** In ms, between two looks at the clock. */
  interval?: number;
  isRunning?: boolean;
  onTick?(left: number): void;
  /** Called once, when nothing is left. */
  onComplete?: () => void;
}

/** What is left of a duration, in ms. Another duration starts anew. */
export function useTimeLeft(duration: number, { interval = 1000, isRunning = true, ...told }: TimeLeftOptions = {}) {
  const [left, setLeft] = useState(duration);
  const latest = useRef(told);
  latest.current = told;
  useEffect(() => {
    setLeft(duration);
    if (!isRunning) return;
    const end = Date.now() + duration;
    const stop = tickAround(end, interval, () => {
      const now = Math.max(0, end - Date.now());
      setLeft(now);
      latest.current.onTick?.(now);
      if (now > 0) return;
      stop();
      latest.current.onComplete?.();
    });
    return stop;
  }, [duration, interval, isRunning]);
  return Math.max(0, left);
}

/** How long ago a moment was, in ms, told every second. */
export function useTimeSince(moment: number, isRunning = true) {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    if (isRunning) return tickAround(moment, 1000, () => setNow(Date.now()));
  }, [moment, isRunning]);
  return Math.max(0, now - moment);
}
