import { useMemo, useSyncExternalStore } from 'react';

/** A value outside the redux store that tells its readers when it changed. */
export interface ExternalStore<State> {
  getState(): State;
  setState(update: (state: State) => State): void;
  /** Returns the function that ends the subscription. */
  subscribe(listener: () => void): () => void;
}

export function createExternalStore<State>(initial: State): ExternalStore<State> {
  const listeners = new Set<() => void>();
  let state = initial;
  return {
    getState: () => state,
    setState(update) {
      state = update(state);
      for (const listener of listeners) listener();
    },
    subscribe(listener) {
      const own = () => listener(); // the same function may subscribe twice
      listeners.add(own);
      return () => void listeners.delete(own);
    },
  };
}

/** What the selector takes from the store, drawn again when that changes. */
export function useExternalStore<State, Selected>(store: ExternalStore<State>, select: (state: State) => Selected) {
  const read = useMemo(() => {
    let last: { state: State; selected: Selected } | undefined;
    return () => {
      const state = store.getState();
      // React compares by identity, and a selector may make a new object each time.
      if (last?.state !== state) last = { state, selected: select(state) };
      return last.selected;
    };
  }, [store, select]);
  return useSyncExternalStore(store.subscribe, read);
}
