/*
 * A context hands the store down, and the hooks take it from there. `useSelector` lets React
 * subscribe to the store and ask for a snapshot, and keeps its last reading in a ref. React draws
 * again when a snapshot is another value by `Object.is`, so the reading has to give back the same
 * reference as long as nothing relevant changed.
 */
import { createContext, createElement, type ReactNode, useContext, useRef, useSyncExternalStore } from 'react';
import type { Store } from 'redux';

/**
 * The hooks through which every screen reads the store. The package that they come from also carries the way before hooks,
 * `connect`, which is most of it.
 */
const StoreContext = createContext({} as Store);

export const Provider = ({ store, children }: { store: Store; children: ReactNode }) =>
  createElement(StoreContext.Provider, { value: store }, children);

export const useStore = () => useContext(StoreContext);
export const useDispatch = () => useStore().dispatch;

interface Reading {
  state?: unknown;
  select?: (state: unknown) => unknown;
  value?: unknown;
}

export function useSelector<Value>(
  select: (state: unknown) => Value,
  isSame: (a: Value, b: Value) => boolean = Object.is,
) {
  const { getState, subscribe } = useStore();
  const last = useRef<Reading>({});
  return useSyncExternalStore(subscribe, () => {
    const { current } = last;
    const state = getState();
    // React asks more than once per draw. A selector that builds a new array would otherwise give
    // a different snapshot each time, and drawing would not come to rest.
    if (current.select === select && current.state === state) return current.value as Value;
    const value = select(state);
    // An equal value gives way to the older one: a newly filtered [1, 2] returns the earlier
    // array. At the first reading there is no `select`, so `isSame` is not asked about a value
    // that nobody selected.
    const isKnown = current.select && isSame(current.value as Value, value);
    last.current = { state, select, value: isKnown ? current.value : value };
    return last.current.value as Value;
  });
}

export function shallowEqual(a: unknown, b: unknown) {
  if (Object.is(a, b)) return true;
  if (!isObject(a) || !isObject(b)) return false;
  const names = Object.keys(a);
  // With equal counts, {a: undefined} and {b: undefined} differ only through `hasOwn`.
  return (
    names.length === Object.keys(b).length && names.every(name => Object.hasOwn(b, name) && Object.is(a[name], b[name]))
  );
}

const isObject = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;
