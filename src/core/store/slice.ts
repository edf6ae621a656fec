import type { Action, ActionCreator } from './action';

/** The whole state. Each slice is read through its own selectors, so nothing needs to know them all. */
export type RootState = Readonly<Record<string, unknown>>;

export const throttleTimeFast = 1000;
export const throttleTimeNormal = 3000;
export const throttleTimeSlow = 10000;

/** How a slice survives a restart. */
export interface Persistence<State> {
  /** The least time between two writes, in ms. */
  throttle: number;
  /** What is written; the whole slice when absent. Here a secret can go its own way. */
  write?: (state: State) => Partial<State> | Promise<Partial<State>>;
  /** What was written, laid over the initial state at the next start. */
  read?: (saved: Partial<State>, initial: State) => Partial<State> | Promise<Partial<State>>;
}

export interface Slice<State = unknown> {
  key: string;
  reducer: (state: State | undefined, action: Action) => State;
  /** The slice in the given state; its initial value while it is absent. */
  select: (state: RootState) => State;
  persist?: Persistence<State>;
  /** Holds what belongs to the signed-in user. */
  resetAtLogout?: boolean;
}

/** Says what a slice does with an action. */
export type On<State> = <Args extends unknown[], Payload, Meta>(
  creator: ActionCreator<Args, Payload, Meta> | ActionCreator<Args, Payload, Meta>[],
  next: (state: State, payload: Payload, action: Action<Payload, Meta>) => State,
) => void;

/** Put at logout: every slice with `resetAtLogout` returns to its initial state. */
export const REINITIALIZE = 'REINITIALIZE';

/**
 * Declares one part of the state, once.
 *
 *     export const noticesSlice = defineSlice({
 *       key: 'notices',
 *       initial: { items: [] } as NoticesState,
 *       on: on => {
 *         on(noticesLoaded, (state, items) => ({ ...state, items }));
 *       },
 *       resetAtLogout: true,
 *     });
 *     export const selectNotices = (state: RootState) => noticesSlice.select(state).items;
 */
export function defineSlice<State>(definition: {
  key: string;
  /** A function when the state depends on what is loaded before the store is made, such as the server environment. */
  initial: State | (() => State);
  on: (on: On<State>) => void;
  resetAtLogout?: boolean;
  persist?: Persistence<State>;
}): Slice<State> {
  type Handler = (state: State, payload: never, action: never) => State;
  const handlers = new Map<string, Handler>();
  definition.on((creators, next) => {
    for (const creator of [creators].flat()) handlers.set(creator.type, next as Handler);
  });

  let first: { state: State } | undefined;
  const initial = () => {
    first ??= {
      state: typeof definition.initial === 'function' ? (definition.initial as () => State)() : definition.initial,
    };
    return first.state;
  };

  /** A store of its own begins with what is loaded by then. */
  const begin = () => {
    first = undefined;
    return initial();
  };

  return {
    key: definition.key,
    persist: definition.persist,
    resetAtLogout: definition.resetAtLogout,
    select: state => (state[definition.key] as State | undefined) ?? initial(),
    reducer: (state = begin(), action) => {
      if (definition.resetAtLogout && action.type === REINITIALIZE) return initial();
      const handler = handlers.get(action.type);
      return handler ? handler(state, action.payload as never, action as never) : state;
    },
  };
}
