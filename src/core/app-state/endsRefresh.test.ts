/*
 * Runs a wrapped load routine in a real store and reads back which screens had their refresh
 * ended. A middleware records each action on its way through, so what the routine puts can be seen
 * beside what the test dispatches. The loads share one takeLatest, so a later one cancels an
 * earlier one that still waits.
 */
import { delay, takeLatest } from 'typed-redux-saga';
import { type Action, type ActionOf, action, createAppStore } from '@/core/store';
import { reloadScreenSuccess } from './actions';
import { endsRefresh } from './endsRefresh';

type Work = () => Generator;
const load = action<{ work: Work; refreshingScreen?: string }>('LOAD');

function start() {
  const put: Action[] = [];
  const note = () => (next: (action: Action) => unknown) => (action: unknown) => {
    put.push(action as Action);
    return next(action as Action);
  };
  const run = endsRefresh(function* ({ payload }: ActionOf<typeof load>) {
    yield* payload.work();
  });
  const routines = { load: () => takeLatest(load, run) };
  const { appStore } = createAppStore({ features: [{ routines }], report: () => {}, middlewares: [note as never] });
  return {
    load: (work: Work, refreshingScreen?: string) => appStore.dispatch(load({ work, refreshingScreen })),
    ended: () => put.filter(({ type }) => type === reloadScreenSuccess.type).map(({ payload }) => payload),
  };
}

const atOnce = function* () {};
/**
 * About twelve days in ms, yet below the 2 ** 31 - 1 that a timer can hold; a longer delay would
 * fire at once.
 */
const forever = () => delay(2 ** 30);
const wrong = () => {
  throw new Error('The answer makes no sense');
};

test('the spinner of a screen ends with its load, whatever became of it', () => {
  const app = start();
  app.load(atOnce, 'DONE');
  app.load(wrong, 'FAILED');
  app.load(forever, 'OVERTAKEN');
  expect(app.ended()).toEqual(['DONE', 'FAILED']);
  app.load(atOnce); // nobody pulled anything down
  // The last load names no screen and adds nothing itself, but it cancels the waiting one, whose
  // finally block still runs.
  expect(app.ended()).toEqual(['DONE', 'FAILED', 'OVERTAKEN']);
});
