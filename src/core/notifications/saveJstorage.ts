import { sendJstorage } from '@/core/shell-bridge/pageState';
import { jstorage } from '@/core/storage';

/** Notes how many notifications wait, for the phone app around the website too. */
export function saveJstorage(pendingCount: number) {
  jstorage.set('pendingNotificationCount', pendingCount);
  sendJstorage();
}
