import { getAsyncStorageItem, isLegacyVersionChosen, setAsyncStorageItem } from '@/core/storage';
import { monitoring } from '@/platform/monitoring';
import { embedSslPrivateSsl, injectCustomCookie } from '@/platform/networkSecurity';
import { readValueFromFirebaseDb, subscribeToFirebaseDb } from '@/platform/realtimeDatabase';
import {
  fetchFirebaseRemoteConfigs,
  getAvailableDomains,
  getCloudflareKeyAlias,
  getCloudflareKeySecret,
  getNewRelicMaxEventBufferTimeSecs,
  getNewRelicMaxEventPoolSize,
  getNewRelicToken,
  isRealTimeCookieEnable,
  isWebviewAppEnable,
} from '@/platform/remoteConfig';
import { getRemoteFileAddress } from '@/platform/remoteFiles';
import { settings } from '@/platform/settings';
import { isProdEnv, isWeb } from '@/platform/target';

export type Launch = 'legacy' | 'native';

/**
 * Which application this start opens: this one, or the older shell around the website. The network is made ready
 * before the answer, so that already the first request carries what it needs.
 */
export async function chooseLaunch(): Promise<Launch> {
  try {
    await fetchFirebaseRemoteConfigs();
    const isLegacy = await shouldUseLegacyApp();
    if (!isLegacy) {
      await applyCloudflareKey();
      if (isRealTimeCookieEnable() && isProdEnv) await applyCustomCookies();
    }
    integrateNewRelic();
    return isLegacy ? 'legacy' : 'native';
  } catch {
    return isWeb ? 'native' : 'legacy'; // the shell needs nothing of what failed here
  }
}

async function shouldUseLegacyApp(): Promise<boolean> {
  if (isWeb) return false; // the website is what the shell shows
  if (!isProdEnv) return settings.LAUNCH_MODE === 'legacy';
  if (await isLegacyVersionChosen()) return true;
  return (await hasCrashed()) || isWebviewAppEnable();
}

/** After a crash at the start, one start takes the shell; the next one tries again. */
async function hasCrashed() {
  if (String(await getAsyncStorageItem('is_starting_from_crash')) !== 'true') return false;
  await setAsyncStorageItem('is_starting_from_crash', 'false');
  return true;
}

/** Without its certificate the app still runs, wherever the servers do not ask for one. */
async function applyCloudflareKey() {
  try {
    const key = await getRemoteFileAddress('/vantorix-mobile/native_mobile_certificate_cloudflare.key');
    const certificate = await getRemoteFileAddress('/vantorix-mobile/native_mobile_certificate_cloudflare.cert');
    const alias = getCloudflareKeyAlias();
    const secret = getCloudflareKeySecret();
    if (key && certificate && alias && secret) await embedSslPrivateSsl(key, certificate, alias, secret);
  } catch {}
}

/** Some networks let only requests through that carry a cookie of the operator, which changes now and then. */
async function applyCustomCookies() {
  const inject = (cookie: unknown) => injectCustomCookie(String(cookie ?? ''), getAvailableDomains());
  try {
    await inject(await readValueFromFirebaseDb('/custom_cookie'));
    subscribeToFirebaseDb('/custom_cookie', cookie => void inject(cookie).catch(() => {}));
  } catch {}
}

function integrateNewRelic() {
  const token = getNewRelicToken();
  if (!isProdEnv || !token) return;
  monitoring.start(token, {
    appVersion: settings.APP_VERSION,
    maxEventBufferTimeSecs: getNewRelicMaxEventBufferTimeSecs(),
    maxEventPoolSize: getNewRelicMaxEventPoolSize(),
  });
}
