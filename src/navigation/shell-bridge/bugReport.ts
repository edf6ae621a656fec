import { sendEventLog } from '@/core/analytics';
import { getAsyncStorageItem, saveItem } from '@/core/storage';
import { listenUncaughtErrors } from '@/platform/uncaughtErrors';
import { withoutSecrets } from '@/platform/withoutSecrets';
import { shellFacts } from './presence';

interface UncaughtError {
  message: string;
  /** In ms since the epoch. */
  ts: number;
}

const KEY = 'uncaughtErrors';
const MOST = 20;
const DAY = 86_400_000;

async function readErrors() {
  const errors = await getAsyncStorageItem<UncaughtError[]>(KEY);
  return Array.isArray(errors) ? errors : [];
}

/** Keeps the last faults of the page for the user's report about them. */
export const keepUncaughtErrors = () =>
  listenUncaughtErrors(async error => {
    const message = withoutSecrets(String((error as Error | undefined)?.message ?? error));
    await saveItem(KEY, [...(await readErrors()), { message, ts: Date.now() }].slice(-MOST));
  });

/** The user reports a fault in the phone app: the page adds what went wrong in it lately. */
export async function sendBugReport() {
  const errors = (await readErrors()).filter(({ ts }) => ts >= Date.now() - DAY);
  if (errors.length > 0) sendEventLog('Send WebView Errors', { errors, ...shellFacts() });
}
