import { getApiAddress } from '@/core/http/address';
import { cookies } from '@/platform/cookies';
import { isTestEnv } from '@/platform/target';
import { getAsyncStorageItem, removeAsyncStorageItem, saveItem } from './storedItems';

/** Test tooling starts the phone app without its cookies; this brings the session back. Other builds keep none of it. */
const KEY = 'test-cookies';

interface SavedCookies {
  domain: string;
  text: string;
}

export async function storeCookiesForTest(): Promise<void> {
  if (!isTestEnv) return;
  const address = getApiAddress();
  const text = await cookies.get(address).catch(() => '');
  if (text) await saveItem(KEY, { domain: new URL(address).hostname, text } satisfies SavedCookies);
}

export async function retrieveCookiesForTest(): Promise<void> {
  if (!isTestEnv) return;
  const saved = await getAsyncStorageItem<SavedCookies>(KEY);
  if (saved?.domain !== 'localhost') return; // a real server's session is none of a test's business
  for (const cookie of saved.text.split('; ')) await cookies.set('http://localhost', cookie).catch(() => {});
}

export async function clearCookiesForTest(): Promise<void> {
  if (isTestEnv) await removeAsyncStorageItem(KEY);
}
