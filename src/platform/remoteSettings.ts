import { keychain } from './keychain';
import type { RemoteSettings } from './records';
import { settings } from './settings';

const SERVICE = 'remote-settings';
const LIMIT_MS = 10_000;
const LEAST_AGE_MS = settings.ENV_NAME === 'production' ? 43_200_000 : 60_000;

async function load(): Promise<RemoteSettings> {
  const giveUp = new AbortController();
  const timer = setTimeout(() => giveUp.abort(), LIMIT_MS);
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
  if (known && Date.now() - known.at < LEAST_AGE_MS) return known.values;
  try {
    const values = await load();
    await keychain.write('app', JSON.stringify({ at: Date.now(), values }), SERVICE);
    return values;
  } catch (error) {
    if (known) return known.values;
    throw error;
  }
}
