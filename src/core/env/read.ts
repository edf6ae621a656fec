import { useSelector } from 'react-redux';
import { getState, type RootState } from '@/core/store';
import { SERVER_ENV } from './globals';
import type { ServerEnv } from './records';

/** The value under the key, or the default when the server sent none. "a.b" is the key "b" of the map under "a". */
export function selectServerEnv<Value>(state: RootState, key: string, fallback: Value): Value;
export function selectServerEnv<Value>(state: RootState, key: string): Value | undefined;
export function selectServerEnv(state: RootState, key: string, fallback?: unknown) {
  const root = state.root as { serverEnv?: ServerEnv } | undefined;
  return valueAt(root?.serverEnv ?? SERVER_ENV, key) ?? fallback;
}

const valueAt = (env: ServerEnv, path: string) =>
  path.split('.').reduce<unknown>((value, key) => (value as ServerEnv | undefined | null)?.[key], env);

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

/** The token of the country's money; an empty text when it has none. */
export function useCurrentFiatToken(): string {
  const tokens = useServerEnv<Record<string, string>>('currency_to_fiat_token');
  return tokens?.[useServerEnv('current_currency', '').toUpperCase()] ?? '';
}
