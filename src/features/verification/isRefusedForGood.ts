import type { CurrentUserRecord } from '@/core/session/records';

/** Nobody takes documents from this user any more. */
export const isRefusedForGood = (user?: Partial<CurrentUserRecord> | null) =>
  [user?.doc_status, user?.basic_doc_status].includes('permanently_rejected');
