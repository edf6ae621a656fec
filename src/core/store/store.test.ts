/*
 * Runs whole stores over the app's storage to pin down what outlives a restart, what a logout
 * clears, and how routines go on after one of them throws. Two slices answer the same action and
 * differ only in their key and in `resetAtLogout`. Each `start` plays one start of the app, so a
 * second call with the same slice is a restart; the name gets from one to the other through
 * storage, which is why a flush comes in between.
 */
import { delay, put, take, takeEvery } from 'typed-redux-saga';
import { appAsyncStorage } from '@/platform/storage';
import { action, createAppStore, defineSlice, reinitializeReducers, throttleTimeSlow } from '.';

const rename = action<string>('test/RENAME');
const named = (key: string, resetAtLogout: boolean) =>
  defineSlice({
    key,
    initial: { name: '' },
    on: on => on(rename, (state, name) => ({ ...state, name })),
    resetAtLogout,
    persist: { throttle: throttleTimeSlow },
  });
const mine = named('mine', true);
const device = named('device', false);

/**
 * Rehydration is awaited here, so a name that is read afterwards already includes what an earlier
 * start has saved.
 */
const start = async (...slices: (typeof mine)[]) => {
  const report = jest.fn();
  const { appStore, rehydrateStore } = createAppStore({ features: [{ slices }], report });
  await rehydrateStore();
  return { store: appStore, name: (slice: typeof mine) => slice.select(appStore.getState()).name, report };
};

test('what was changed just before the app went away is there at the next start', async () => {
  const { store } = await start(device);
  store.dispatch(rename('Linh'));
  await store.flush();
  expect((await start(device)).name(device)).toBe('Linh');
});

test('a logout clears what belongs to the user, also of pages that were not opened since the start', async () => {
  const before = await start(mine, device);
  before.store.dispatch(rename('Linh'));
  await before.store.flush();

  // This store has no `mine`, so no reducer can reset it: the logout itself has to reach what the
  // first start saved.
  const without = await start(device);
  without.store.dispatch(reinitializeReducers());
  await without.store.flush();

  const after = await start(mine, device);
  expect([after.name(mine), after.name(device)]).toEqual(['', 'Linh']);
  // An empty name alone could also mean that the old value was saved but not read, so the storage
  // itself is searched too.
  expect(JSON.stringify(await appAsyncStorage.multiGet(await appAsyncStorage.getAllKeys()))).not.toMatch(/mine.*Linh/);
});

test('a routine that throws is reported and goes on at once', async () => {
  // With the clock held still, a routine that waited for a timer before it went on would miss the
  // second dispatch.
  jest.useFakeTimers();
  const { store, report } = await start(device);
  void store.addFeature({
    routines: {
      *fragile() {
        const { payload } = (yield* take(rename)) as ReturnType<typeof rename>;
        if (payload === 'broken') throw new Error('broken');
        yield* put(rename(`${payload}!`));
      },
    },
  });
  store.dispatch(rename('broken'));
  expect(report).toHaveBeenCalledWith(new Error('broken'));
  store.dispatch(rename('whole'));
  expect(device.select(store.getState()).name).toBe('whole!');
  jest.useRealTimers();
});

test('a fault in one piece of work leaves the others alone', async () => {
  const { store, name, report } = await start(device);
  void store.addFeature({
    routines: {
      *watch() {
        yield* takeEvery(rename, function* ({ payload }) {
          if (payload === 'broken') throw new Error('broken');
          if (payload === 'slow') {
            yield* delay(10);
            yield* put(rename('done'));
          }
        });
      },
    },
  });
  store.dispatch(rename('slow'));
  store.dispatch(rename('broken'));
  // The slow work is still in its 10 ms delay when 'broken' throws; 20 ms give it time to put
  // 'done'.
  await new Promise(resolve => setTimeout(resolve, 20));
  expect(report).toHaveBeenCalledTimes(1);
  expect(name(device)).toBe('done');
  await store.flush();
});
