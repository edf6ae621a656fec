import { settings } from '@/platform/settings';
import { isNativeApp, platformName } from '@/platform/target';

/** Tells the servers which app, build and device is asking. Made anew for each request: some values come late. */
export function getMobileInfoApiHeaders(): Record<string, string> {
  if (!isNativeApp) return { 'X-App-Type': 'betakiro' };
  return {
    'X-App-Type': 'betakiro',
    'X-Mobile-Platform': platformName,
    'X-Mobile-App-Version': settings.APP_VERSION,
    'X-Mobile-Dist-Type': settings.MOBILE_DIST_TYPE,
    'X-Mobile-Notification-Service': settings.NOTIFICATION_SERVICE,
  };
}
