import { useMemo } from 'react';
import { serverNow } from '@/core/clock';
import { parseMoment } from '@/core/dates';
import { useTimeLeft } from '@/ui/base/timers';
import { STATUS, statusOf } from './statusOf';

/** How a game stands, also when it begins or ends under its reader's eyes. */
export function useStatus(startDate: string, endDate: string) {
  const status = statusOf(startDate, endDate);
  const next = { [STATUS.UPCOMING]: startDate, [STATUS.ONGOING]: endDate, [STATUS.ENDED]: '' }[status];
  const left = useMemo(() => (parseMoment(next)?.valueOf() ?? Number.NaN) - serverNow(), [next]);
  useTimeLeft(left, { interval: 60_000, isRunning: left > 0 });
  return status;
}
