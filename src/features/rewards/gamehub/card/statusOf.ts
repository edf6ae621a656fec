import { serverNow } from '@/core/clock';
import { parseMoment } from '@/core/dates';

export const STATUS = { ONGOING: 'ongoing', UPCOMING: 'upcoming', ENDED: 'ended' } as const;

/** How a game stands now. Whoever names no end goes on. */
export function statusOf(startDate: string, endDate: string, now = serverNow()) {
  const [start, end] = [parseMoment(startDate), parseMoment(endDate)];
  if (start && start.valueOf() > now) return STATUS.UPCOMING;
  return end && end.valueOf() <= now ? STATUS.ENDED : STATUS.ONGOING;
}
