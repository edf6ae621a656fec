import { parseMoment } from '@/core/dates';
import { useHasCome } from '@/ui/base/useHasCome';
import { statusOf } from './statusOf';

/** How a game stands, also when it begins or ends under its reader's eyes. */
export function useStatus(startDate: string, endDate: string) {
  useHasCome(parseMoment(startDate)?.valueOf());
  useHasCome(parseMoment(endDate)?.valueOf());
  return statusOf(startDate, endDate);
}
