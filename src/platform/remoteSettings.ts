import { keychain } from './keychain';
import type { RemoteSettings } from './records';
import { settings } from './settings';

const SERVICE = 'remote-settings';
/** In ms; nobody waits longer for the operator's project. */
const FIREBASE_SERVICE_TIMEOUT = 10_000;
/** In seconds. */
const REMOTE_CONFIG_FETCH_TIME = 43_200;
const DEV_REMOTE_CONFIG_FETCH_TIME = 60;
const leastAge = (settings.ENV_NAME === 'production' ? REMOTE_CONFIG_FETCH_TIME : DEV_REMOTE_CONFIG_FETCH_TIME) * 1000;

async function load(): Promise<RemoteSettings> {
  const giveUp = new AbortController();
  const timer = setTimeout(() => giveUp.abort(), FIREBASE_SERVICE_TIMEOUT);
  try {
    const answer = await fetch(`${settings.SERVICES_URL}/remote-settings`, { signal: giveUp.signal });
    if (!answer.ok) throw new Error(`The remote settings answered ${answer.status}`);
    return await answer.json();
  } finally {
    clearTimeout(timer);
  }
}

/**
 * The remote settings, asked anew every 12 hours. A phone without a connection goes on with the last ones; they lie in
 * the keychain, because one of them is a secret. Fails when there never were any.
 */
export async function readRemoteSettings(): Promise<RemoteSettings> {
  if (!settings.SERVICES_URL) return {};
  const saved = await keychain.read(SERVICE);
  const known = saved && (JSON.parse(saved.secret) as { at: number; values: RemoteSettings });
  if (known && Date.now() - known.at < leastAge) return known.values;
  try {
    const values = await load();
    await keychain.write('app', JSON.stringify({ at: Date.now(), values }), SERVICE);
    return values;
  } catch (error) {
    if (known) return known.values;
    throw error;
  }
}
