import { getAsyncStorageItem, isLegacyVersionChosen, setAsyncStorageItem } from '@/core/storage';
import { monitoring } from '@/platform/monitoring';
import { openNetwork } from '@/platform/openNetwork';
import {
  fetchFirebaseRemoteConfigs,
  getNewRelicMaxEventBufferTimeSecs,
  getNewRelicMaxEventPoolSize,
  getNewRelicToken,
  isWebviewAppEnable,
} from '@/platform/remoteConfig';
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
    if (!isLegacy) await openNetwork();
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

function integrateNewRelic() {
  const token = getNewRelicToken();
  if (!isProdEnv || !token) return;
  monitoring.start(token, {
    appVersion: settings.APP_VERSION,
    maxEventBufferTimeSecs: getNewRelicMaxEventBufferTimeSecs(),
    maxEventPoolSize: getNewRelicMaxEventPoolSize(),
  });
}
