/** A question that failed is not asked again at once by everybody who waits. */
const PAUSE = 1000;

/**
 * Keeps what was loaded for some milliseconds, and lets all who ask meanwhile wait for the same. Only for what is the same
 * for everybody. Holds so many at `most`; the oldest go first.
 */
export function keeper<Value>(milliseconds: number, most: number) {
  const kept = new Map<string, { value: Promise<Value>; end: number }>();
  return (key: string, load: () => Promise<Value>): Promise<Value> => {
    const known = kept.get(key);
    if (known && Date.now() < known.end) return known.value;

    const fresh = { value: load(), end: Number.POSITIVE_INFINITY };
    fresh.value.then(
      () => (fresh.end = Date.now() + milliseconds),
      () => (fresh.end = Date.now() + Math.min(milliseconds, PAUSE)),
    );
    kept.delete(key);
    kept.set(key, fresh);
    const [oldest] = kept.keys();
    if (kept.size > most && oldest !== undefined) kept.delete(oldest);
    return fresh.value;
  };
}
