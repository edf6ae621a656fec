import { getAsyncStorageItem, setAsyncStorageItem } from '@/core/storage';
import { host } from '@/platform/host';
import { invokeShell } from './invokeShell';
import { ios } from './presence';

const KEPT = 'phone-push-address';
/** Whoever has switched notifications off is told so by the phone app, and not with every page. */
const DAY = 24 * 60 * 60_000;

/** Lets pushes for the user of this page reach the phone app around it. */
export async function learnPushAddress() {
  const known = await getAsyncStorageItem<string>(KEPT);
  const address = known ?? (await invokeShell('REQUEST_DEVICE_IDENTIFIER', '', true));
  if (!known) await setAsyncStorageItem(KEPT, address, { TTL: DAY });
  if (!address || ['null', 'simulator', 'push_denied'].includes(address)) return;
  host.DEVICE_IDENTIFIER = address;
  host.phoneHeaders = {
    'X-Mobile-Identifier': address,
    'X-Mobile-Notification-Service': ios() ? 'apns' : 'fcm',
  };
}
