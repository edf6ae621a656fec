import { useSelector } from 'react-redux';
import { getState, type RootState } from '@/core/store';
import { SERVER_ENV } from './globals';
import type { ServerEnv } from './records';

/** The value under the key, or the default when the server sent none. */
export function selectServerEnv<Value>(state: RootState, key: string, fallback: Value): Value;
export function selectServerEnv<Value>(state: RootState, key: string): Value | undefined;
export function selectServerEnv(state: RootState, key: string, fallback?: unknown) {
  const root = state.root as { serverEnv?: ServerEnv } | undefined;
  return (root?.serverEnv ?? SERVER_ENV)[key] ?? fallback;
}

/** The same for code outside components and routines. */
export function getServerEnvFromStore<Value>(key: string, fallback: Value): Value;
export function getServerEnvFromStore<Value>(key: string): Value | undefined;
export function getServerEnvFromStore(key: string, fallback?: unknown) {
  return selectServerEnv(getState(), key, fallback);
}

/** The same inside components, which are drawn again when the value changes. */
export function useServerEnv<Value>(key: string, fallback: Value): Value;
export function useServerEnv<Value>(key: string): Value | undefined;
export function useServerEnv(key: string, fallback?: unknown) {
  return useSelector((state: RootState) => selectServerEnv(state, key, fallback));
}
