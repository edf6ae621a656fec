import type { CurrentUserRecord } from '@/core/session/records';
import { isRefusedForGood } from './isRefusedForGood';

/** Nobody may trade with this user, whatever they prove: to ask them for documents would be in vain. */
export const isBarred = (user?: Partial<CurrentUserRecord> | null) =>
  user?.is_in_blacklist === true || isRefusedForGood(user);
