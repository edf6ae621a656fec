import { appAsyncStorage } from '@/platform/storage';

/** Values kept on the device as JSON, some only for a while. Nothing here fails: what cannot be read is not there. */

/** Key → when its value ends, in ms since the epoch. */
const ENDS = '__ttl';
let lastWrite: Promise<unknown> = Promise.resolve();

const readEnds = async () =>
  JSON.parse((await appAsyncStorage.getItem(ENDS)) ?? '{}') as Record<string, number | undefined>;

/** The value ends after `time` ms. */
export function setTTL(key: string, time: number): Promise<void> {
  // All ends stand in one text: two writes at once would lose one of them.
  const write = lastWrite.then(async () => {
    const ends = { ...(await readEnds()), [key]: Date.now() + time };
    await appAsyncStorage.setItem(ENDS, JSON.stringify(ends));
  });
  lastWrite = write.catch(() => {});
  return lastWrite as Promise<void>;
}

/** When the value ends, in ms since the epoch; nothing when it stays. */
export const getTTL = (key: string) =>
  readEnds().then(
    ends => ends[key],
    () => undefined,
  );

export async function getAsyncStorageItem<Value>(key: string): Promise<Value | undefined> {
  try {
    const text = await appAsyncStorage.getItem(key);
    if (text === null) return undefined;
    const end = (await readEnds())[key];
    if (end === undefined || end >= Date.now()) return JSON.parse(text) as Value;
    await appAsyncStorage.removeItem(key);
  } catch {
    // a value that cannot be read counts as absent
  }
  return undefined;
}

export async function setAsyncStorageItem(key: string, value: unknown, { TTL }: { TTL?: number } = {}) {
  try {
    await appAsyncStorage.setItem(key, JSON.stringify(value));
    if (TTL !== undefined) await setTTL(key, TTL);
  } catch {
    // a full disk: the app goes on with what it has in memory
  }
}

export const removeAsyncStorageItem = (key: string) => appAsyncStorage.removeItem(key).catch(() => {});

/** Keeps a value without an end. */
export const saveItem = (key: string, value: unknown) => setAsyncStorageItem(key, value);
