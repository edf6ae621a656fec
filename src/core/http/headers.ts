import type { NativeAppState } from '@/core/app-state/records';
import { SERVER_ENV } from '@/core/env/globals';
import { getState } from '@/core/store';
import { applicationName, deviceModel, getUniqueId } from '@/platform/device';
import { host } from '@/platform/host';
import { CODE_PUSH_VERSION } from '@/platform/installedUpdate';
import { settings } from '@/platform/settings';
import { isNativeApp, platformName } from '@/platform/target';

/** Read without its slice: the website has no use for the phone's state, and its first screen would wait for the code. */
const pushAddress = () => (getState().nativeAppState as NativeAppState | undefined)?.fcmToken;

/** Tells the servers which app, build and device is asking. Made anew for each request: some values come late. */
export function getMobileInfoApiHeaders(): Record<string, string> {
  // Two windows of a browser may speak two languages, and they share their cookies.
  const reader: Record<string, string> = SERVER_ENV.locale ? { 'X-Locale': SERVER_ENV.locale } : {};
  if (!isNativeApp) return { 'X-App-Type': 'betakiro', ...reader, ...host.phoneHeaders };
  return {
    ...reader,
    'X-Mobile-Platform': platformName,
    // Where pushes reach this device; until that is known, its own name.
    'X-Mobile-Identifier': pushAddress() ?? getUniqueId(),
    'X-Mobile-Notification-Service': settings.NOTIFICATION_SERVICE,
    'X-Mobile-Dist-Type': settings.MOBILE_DIST_TYPE,
    'X-Mobile-App-Version': settings.APP_VERSION,
    ...(CODE_PUSH_VERSION && { 'X-Mobile-App-Codepush': CODE_PUSH_VERSION }),
    'X-App-Type': 'betakiro',
    'X-Device-Uuid': getUniqueId(),
    'Mobile-Model': deviceModel,
    Os: platformName,
    Browser: applicationName,
    'User-Agent': `native.vantorix-${platformName}-app`,
  };
}
