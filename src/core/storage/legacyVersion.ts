import { restartApp } from '@/platform/updates';
import { getAsyncStorageItem, saveItem } from './storedItems';

const KEY = 'legacy-version-enable';

/** Whether this phone's user went back to the older app. */
export const isLegacyVersionChosen = async () => String(await getAsyncStorageItem(KEY)) === 'true';

/** Opens the older app, or this one again, now and at every start from here on. */
export async function chooseLegacyVersion(isWanted: boolean) {
  await saveItem(KEY, String(isWanted));
  await restartApp();
}
