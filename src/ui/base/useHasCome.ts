import { useMemo, useReducer } from 'react';
import { serverNow } from '@/core/clock';
import { useTimeLeft } from './timers';

/**
 * Whether a moment of the servers' has come, in ms since the epoch. A page that stays open learns it when it comes, and
 * can ask then what has begun or ended.
 */
export function useHasCome(moment = Number.POSITIVE_INFINITY, onCome?: () => void): boolean {
  const [, drawAgain] = useReducer((count: number) => count + 1, 0);
  const left = useMemo(() => moment - serverNow(), [moment]);
  const isAhead = left > 0 && left < Number.POSITIVE_INFINITY;
  useTimeLeft(left, {
    interval: 60_000,
    isRunning: isAhead,
    onComplete: () => {
      drawAgain();
      onCome?.();
    },
  });
  return moment <= serverNow();
}
