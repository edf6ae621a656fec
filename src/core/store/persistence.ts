import { appAsyncStorage } from '@/platform/storage';
import type { RootState, Slice } from './slice';

/** What belongs to the signed-in user has names of its own, so that a logout finds all of it. */
const OF_USER = 'persist:user:';
const storageKey = (slice: Slice) => (slice.resetAtLogout ? OF_USER : 'persist:') + slice.key;

/** Writes the slices that survive a restart, each at most once per its throttle, always with the latest value. */
export function makePersistence(getState: () => RootState, report: (bug: unknown) => void) {
  const timers = new Map<Slice, ReturnType<typeof setTimeout>>();
  /** What the device holds of each slice. One that was not read yet is not in it and is not written over. */
  const stored = new Map<Slice, unknown>();
  let lastTask = Promise.resolve();

  /** One after the other: an older value that takes longer must not land on a newer one. */
  const inTurn = (task: () => Promise<void>) => {
    lastTask = lastTask.then(task).catch(report); // a full disk must not stop the app; the next change tries again
    return lastTask;
  };

  const write = (slice: Slice) => {
    clearTimeout(timers.get(slice));
    timers.delete(slice);
    return inTurn(async () => {
      const state = slice.select(getState());
      stored.set(slice, state);
      const kept = slice.persist?.write ? await slice.persist.write(state) : state;
      await appAsyncStorage.setItem(storageKey(slice), JSON.stringify(kept));
    });
  };

  return {
    /** Notes that the state changed. */
    changed(slices: Iterable<Slice>) {
      for (const slice of slices) {
        if (!slice.persist || !stored.has(slice) || timers.has(slice)) continue;
        if (stored.get(slice) === slice.select(getState())) continue;
        timers.set(
          slice,
          setTimeout(() => void write(slice), slice.persist.throttle),
        );
      }
    },
    async flush() {
      await Promise.all([...timers.keys()].map(write));
      await lastTask;
    },
    /** Removes what the device keeps of the user, also of pages that were not opened since the start. */
    forgetUser: () =>
      inTurn(async () => {
        const keys = (await appAsyncStorage.getAllKeys()).filter(key => key.startsWith(OF_USER));
        await Promise.all(keys.map(appAsyncStorage.removeItem));
      }),
    /** What was saved of a slice, laid over its initial state; nothing when there is none that can be read. */
    async read(slice: Slice): Promise<unknown> {
      const initial = slice.select({});
      stored.set(slice, initial);
      try {
        const text = await appAsyncStorage.getItem(storageKey(slice));
        if (!text) return undefined;
        const saved = JSON.parse(text) as object;
        const kept = slice.persist?.read ? await slice.persist.read(saved, initial) : saved;
        const state = { ...(initial as object), ...(kept as object) };
        stored.set(slice, state);
        return state;
      } catch (bug) {
        report(bug);
        return undefined;
      }
    },
  };
}
