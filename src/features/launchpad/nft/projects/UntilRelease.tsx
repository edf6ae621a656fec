import { useMemo } from 'react';
import { useDispatch } from 'react-redux';
import { serverNow } from '@/core/clock';
import { formatDate } from '@/core/dates';
import { VText } from '@/ui/kit/VText';
import { CountdownTimer } from '@/ui/shared/CountdownTimer';
import { setProjectToActive } from '../actions';
import type { ArtuvoProjectRecord } from '../records';

const DAY = 24 * 60 * 60_000;

/** The day on which the sale begins; on that day, the time left. Then the project is on sale without being asked after. */
export function UntilRelease({ project: { id, release_date_timestamp } }: { project: ArtuvoProjectRecord }) {
  const dispatch = useDispatch();
  const release = release_date_timestamp ?? 0;
  const left = useMemo(() => release * 1000 - serverNow(), [release]);
  // The day has passed, and the exchange still says "soon": it knows better.
  if (left <= 0) return null;
  if (left > DAY) return <VText>{formatDate(release)}</VText>;
  return <CountdownTimer initialTimeRemaining={left} onComplete={() => dispatch(setProjectToActive(id))} />;
}
