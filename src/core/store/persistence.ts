import { appAsyncStorage } from '@/platform/storage';
import type { RootState, Slice } from './slice';

const storageKey = (slice: Slice) => `persist:${slice.key}`;

/** Writes the slices that survive a restart, each at most once per its throttle, always with the latest value. */
export function makePersistence(getState: () => RootState, report: (bug: unknown) => void) {
  const timers = new Map<Slice, ReturnType<typeof setTimeout>>();
  const written = new Map<Slice, unknown>();

  const write = async (slice: Slice) => {
    clearTimeout(timers.get(slice));
    timers.delete(slice);
    const state = slice.select(getState());
    written.set(slice, state);
    try {
      await appAsyncStorage.setItem(storageKey(slice), JSON.stringify(slice.persist?.write?.(state) ?? state));
    } catch (bug) {
      report(bug); // a full disk must not stop the app; the next change tries again
    }
  };

  return {
    /** Notes that the state changed. */
    changed(slices: Iterable<Slice>) {
      for (const slice of slices) {
        if (!slice.persist || timers.has(slice) || written.get(slice) === slice.select(getState())) continue;
        timers.set(
          slice,
          setTimeout(() => void write(slice), slice.persist.throttle),
        );
      }
    },
    async flush() {
      await Promise.all([...timers.keys()].map(write));
    },
    /** What was saved of a slice, laid over its initial state; nothing when there is none that can be read. */
    async read(slice: Slice): Promise<unknown> {
      try {
        const text = await appAsyncStorage.getItem(storageKey(slice));
        if (!text) return undefined;
        const initial = slice.select({}) as object;
        const saved = JSON.parse(text) as object;
        const state = { ...initial, ...(slice.persist?.read?.(saved, initial) ?? saved) };
        written.set(slice, state);
        return state;
      } catch (bug) {
        report(bug);
        return undefined;
      }
    },
  };
}
