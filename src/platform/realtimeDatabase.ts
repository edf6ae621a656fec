import { settings } from './settings';

const LOOK_EVERY_MS = 60_000;

/** The value at a path of the operator's database, such as "/custom_cookie"; nothing when this build has none. */
export async function readValueFromFirebaseDb(path: string): Promise<unknown> {
  if (!settings.REALTIME_DATABASE_URL) return undefined;
  const answer = await fetch(`${settings.REALTIME_DATABASE_URL}${path}.json`);
  if (!answer.ok) throw new Error(`The realtime database answered ${answer.status}`);
  return (await answer.json()) ?? undefined;
}

/** Tells each new value at the path, until the returned function is called. */
export function subscribeToFirebaseDb(path: string, handler: (value: unknown) => void): () => void {
  if (!settings.REALTIME_DATABASE_URL) return () => {};
  let last: string | undefined;
  const look = async () => {
    try {
      const value = await readValueFromFirebaseDb(path);
      const text = JSON.stringify(value);
      if (last !== undefined && text !== last) handler(value);
      last = text ?? '';
    } catch {
      // away for now: the next look tells what has changed since
    }
  };
  void look();
  const timer = setInterval(() => void look(), LOOK_EVERY_MS);
  return () => clearInterval(timer);
}
