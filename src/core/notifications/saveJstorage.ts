import { jstorage } from '@/core/storage';

/** Notes how many notifications wait, where the phone app around the website reads it. */
export const saveJstorage = (pendingCount: number) => jstorage.set('pendingNotificationCount', pendingCount);
