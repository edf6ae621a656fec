import { currentAppState } from './appState';
import { keychain } from './keychain';
import { settings } from './settings';
import { isInSight } from './sight';
import { word } from './words';

/**
 * The support messenger is a page of the exchange, shown over the app. Whoever knows a conversation's id can read it, so
 * the id lies in the keychain and is forgotten at logout.
 */
const SERVICE = 'support-messenger';
const LOOK_EVERY_MS = 30_000;

const unreadListeners = new Set<(count: number) => void>();
const bubbleListeners = new Set<(shown: boolean) => void>();
let areBubblesShown = true;
let timer: ReturnType<typeof setInterval> | undefined;

async function ask<Answer>(path: string, method: 'GET' | 'POST'): Promise<Answer> {
  const answer = await fetch(`${settings.SERVICES_URL}/support${path}`, { method, credentials: 'include' });
  if (!answer.ok) throw new Error(`The support messenger answered ${answer.status}`);
  return answer.json();
}

async function lookForAnswers() {
  if (unreadListeners.size === 0 || currentAppState() !== 'active' || !isInSight()) return;
  try {
    const id = (await keychain.read(SERVICE))?.secret ?? '';
    const { count } = await ask<{ count: number }>(`/unread?conversation=${encodeURIComponent(id)}`, 'GET');
    for (const listener of unreadListeners) listener(count);
  } catch {
    // the last count stays; the next look may tell more
  }
}

/** Starts the messenger: from now on its answers are counted. */
export function initIntercom() {
  if (!settings.SERVICES_URL || timer) return;
  timer = setInterval(() => void lookForAnswers(), LOOK_EVERY_MS);
  void lookForAnswers();
}

/** An answer has come, or may have come while the app was away. */
export const handleIntercomPushMessage = (): Promise<void> => lookForAnswers();

/** Opens the conversation over the app, with a message begun for the user; ends when the user has closed it. */
export async function displayIntercomMessenger(draft = ''): Promise<void> {
  const known = (await keychain.read(SERVICE))?.secret;
  const id = known ?? (await ask<{ id: string }>('/conversations', 'POST')).id;
  if (!known) await keychain.write('conversation', id, SERVICE);
  const { openPageOverApp } = await import('./pageOverApp');
  const page = `${settings.SERVICES_URL}/support/conversations/${encodeURIComponent(id)}`;
  await openPageOverApp(draft ? `${page}?draft=${encodeURIComponent(draft)}` : page, word('support'));
  await lookForAnswers();
}

/** Tells how many answers wait to be read, at each change, until the returned function is called. */
export function handleCountUnreadMessage(listener: (count: number) => void): () => void {
  unreadListeners.add(listener);
  void lookForAnswers();
  return () => void unreadListeners.delete(listener);
}

/** Forgets the user's conversation on this device. */
export async function logoutIntercom(): Promise<void> {
  await keychain.remove(SERVICE);
  for (const listener of unreadListeners) listener(0);
}

const setBubbles = (shown: boolean) => {
  areBubblesShown = shown;
  for (const listener of bubbleListeners) listener(shown);
};
/** The floating buttons that lead to the messenger. */
export const hideBubbles = () => setBubbles(false);
export const showBubbles = () => setBubbles(true);
export function listenBubbles(listener: (shown: boolean) => void): () => void {
  bubbleListeners.add(listener);
  listener(areBubblesShown);
  return () => void bubbleListeners.delete(listener);
}
