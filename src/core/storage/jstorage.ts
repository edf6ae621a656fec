/**
 * What the page keeps beside the store, by name, some of it only for a while. The shell around the website is sent a
 * copy. It lives as long as the page: among it are the user's token and balances, which no browser should keep.
 */
const entries = new Map<string, { value: unknown; end: number }>();

/** Belongs to the device, whoever is signed in. */
const DEVICE = 'device_uuid';

export const jstorage = {
  get<Value>(key: string): Value | undefined {
    const entry = entries.get(key);
    return entry && entry.end > Date.now() ? (entry.value as Value) : undefined;
  },
  set(key: string, value: unknown, { TTL = Number.POSITIVE_INFINITY }: { TTL?: number } = {}) {
    entries.set(key, { value, end: Date.now() + TTL });
  },
  deleteKey(key: string) {
    entries.delete(key);
  },
  /** At logout. */
  forgetUser() {
    for (const key of entries.keys()) if (key !== DEVICE) entries.delete(key);
  },
};

export const tryGettingDeviceUUID = () => jstorage.get<string>(DEVICE);
