/*
 * Builds a Redux store that starts without slices and grows as features are added. Adding one
 * registers its slices, rebuilds the reducer and then starts its routines, in that order, so that
 * a routine finds its state in place. The slice map and the name set are shared by all additions
 * and let repeats pass without effect. Saved state comes back through an action that is merged in
 * before the reducers run; changes go the other way, through a subscription, to the persistence.
 */
import { applyMiddleware, combineReducers, legacy_createStore, type Middleware, type Reducer } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { type Action, action } from './action';
import { apart } from './apart';
import type { AppStore } from './current';
import type { Feature } from './feature';
import { keepRunning } from './keepRunning';
import { makePersistence } from './persistence';
import { REINITIALIZE, type RootState, type Slice } from './slice';

const rehydrated = action<Record<string, unknown>>('vantorix/Core/Store/REHYDRATED');

/** The action that returns every slice with user data to its initial state. */
export const reinitializeReducers = action(REINITIALIZE);

interface Options {
  features: Feature[];
  /** Told of every error that escapes a routine or the persistence. */
  report: (bug: unknown) => void;
  middlewares?: Middleware[];
}

/** One store per application, with everything that the given features bring. */
export function createAppStore({ features, report, middlewares = [] }: Options) {
  const slices = new Map<string, Slice>();
  const running = new Set<string>();
  const saga = createSagaMiddleware({ onError: report, effectMiddlewares: [apart(report)] });

  const combined = (): Reducer<RootState, Action> => {
    const reducers = Object.fromEntries([...slices].map(([key, slice]) => [key, slice.reducer]));
    const next = combineReducers(reducers) as unknown as Reducer<RootState, Action>;
    // Saved slices take the place of their current state before the reducers run, so no reducer
    // has to know this action; other slices keep what they hold.
    return (state, action) =>
      next(action.type === rehydrated.type ? { ...state, ...(action.payload as RootState) } : state, action);
  };

  const forgetsUser: Middleware = () => next => action => {
    const result = next(action);
    // Comes after the reducers, and may name `persistence` ahead of its declaration because no
    // action passes here until the store is built.
    if ((action as Action).type === REINITIALIZE) void persistence.forgetUser();
    return result;
  };

  const noSlices: Reducer<RootState, Action> = (state = {}) => state;
  const store = legacy_createStore(
    noSlices,
    undefined,
    applyMiddleware(saga, forgetsUser, ...middlewares),
  ) as unknown as AppStore;
  const { subscribe } = store;
  // The market's messages pass through here several times a second and change nothing that is drawn from the store.
  store.subscribe = listener => {
    let seen = store.getState();
    return subscribe(() => {
      if (store.getState() === seen) return;
      // Set before the call, so that a dispatch from inside the listener is compared with the
      // newest state.
      seen = store.getState();
      listener();
    });
  };
  const persistence = makePersistence(store.getState, report);
  store.subscribe(() => persistence.changed(slices.values()));
  store.flush = persistence.flush;

  const rehydrate = async (some: Slice[]) => {
    const persisted = some.filter(slice => slice.persist);
    const saved = await Promise.all(persisted.map(async slice => [slice.key, await persistence.read(slice)] as const));
    const found = Object.fromEntries(saved.filter(([, state]) => state !== undefined));
    if (Object.keys(found).length > 0) store.dispatch(rehydrated(found));
  };

  let started = false;
  store.addFeature = async feature => {
    const added = (feature.slices ?? []).filter(slice => !slices.has(slice.key));
    for (const slice of added) slices.set(slice.key, slice);
    if (added.length > 0) store.replaceReducer(combined());

    for (const [name, routine] of Object.entries(feature.routines ?? {})) {
      // Names stay in the set: a routine that has returned is not started again either.
      if (running.has(name)) continue;
      running.add(name);
      saga.run(keepRunning, routine, report);
    }
    // Before `rehydrateStore` slices are just registered, to be read there together; one added
    // later is read here.
    if (started) await rehydrate(added);
  };
  store.injectReducer = (key, reducer) =>
    void store.addFeature({
      slices: [{ key, reducer, select: state => state[key] ?? reducer(undefined, { type: '', payload: 0 }) }],
    });
  store.injectSaga = (name, routine) => void store.addFeature({ routines: { [name]: routine } });
  // With `started` still false nothing in these calls waits, so all slices and routines are in
  // place when the function returns.
  for (const feature of features) void store.addFeature(feature);

  return {
    appStore: store,
    /** Reads every persisted slice back; until then they hold their initial values. */
    rehydrateStore: () => {
      started = true;
      return rehydrate([...slices.values()]);
    },
  };
}
