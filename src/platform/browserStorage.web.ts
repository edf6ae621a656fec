/**
 * What a browser keeps. Some let no page keep anything, and some have no room left: then it lasts as long as the page, and
 * the exchange opens all the same.
 */
function keptIn(find: () => Storage) {
  const memory = new Map<string, string>();
  let storage: Storage | undefined;
  try {
    storage = find();
  } catch {
    // forbidden by the browser's settings
  }
  return {
    getItem: (key: string) => memory.get(key) ?? storage?.getItem(key) ?? null,
    setItem(key: string, text: string) {
      memory.set(key, text);
      if (!storage) return;
      try {
        storage.setItem(key, text);
        memory.delete(key);
      } catch {
        // no room left
      }
    },
    removeItem(key: string) {
      memory.delete(key);
      storage?.removeItem(key);
    },
    keys: () => [...memory.keys(), ...Object.keys(storage ?? {})],
  };
}

export const siteStorage = keptIn(() => window.localStorage);
/** Ends with the tab. */
export const tabStorage = keptIn(() => window.sessionStorage);
