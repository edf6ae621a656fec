import { selectFcmToken } from '@/core/app-state/selectors';
import { getState } from '@/core/store';
import { applicationName, deviceModel, getUniqueId } from '@/platform/device';
import { CODE_PUSH_VERSION } from '@/platform/installedUpdate';
import { settings } from '@/platform/settings';
import { isNativeApp, platformName } from '@/platform/target';

/** Tells the servers which app, build and device is asking. Made anew for each request: some values come late. */
export function getMobileInfoApiHeaders(): Record<string, string> {
  if (!isNativeApp) return { 'X-App-Type': 'betakiro' };
  return {
    'X-Mobile-Platform': platformName,
    // Where pushes reach this device; until that is known, its own name.
    'X-Mobile-Identifier': selectFcmToken(getState()) ?? getUniqueId(),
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
