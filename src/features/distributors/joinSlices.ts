import { combineReducers, type Reducer } from 'redux';
import type { Action, Slice } from '@/core/store';

// biome-ignore lint/suspicious/noExplicitAny: parts of any state stand together
type Parts = Record<string, Slice<any>>;
type StateOf<Joined extends Parts> = { [Name in keyof Joined]: ReturnType<Joined[Name]['reducer']> };

/** Puts several parts of the state under one key. Each is declared by itself, and emptied at logout if it says so. */
export function joinSlices<Joined extends Parts>(key: string, parts: Joined): Slice<StateOf<Joined>> {
  const reducers = Object.fromEntries(Object.entries(parts).map(([name, part]) => [name, part.reducer]));
  const reducer = combineReducers(reducers) as unknown as Reducer<StateOf<Joined>, Action>;
  let initial: StateOf<Joined> | undefined;
  return {
    key,
    reducer,
    select: state => {
      initial ??= reducer(undefined, { type: '', payload: undefined });
      return (state[key] as StateOf<Joined> | undefined) ?? initial;
    },
  };
}
