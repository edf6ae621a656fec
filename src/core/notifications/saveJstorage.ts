import { jstorage } from '@/core/storage';

let tellShell = () => {};

/** The phone app around the website keeps the count too. Its bridge stands above this layer and connects itself here. */
export const connectShellStorage = (sendJstorage: () => void) => {
  tellShell = sendJstorage;
};

/** Notes how many notifications wait. */
export function saveJstorage(pendingCount: number) {
  jstorage.set('pendingNotificationCount', pendingCount);
  tellShell();
}
