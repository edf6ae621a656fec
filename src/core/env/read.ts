import { useSelector } from 'react-redux';
import { getState, type RootState } from '@/core/store';
import { SERVER_ENV } from './globals';
import type { KnownSettings, ServerEnv } from './records';

/**
 * One value of the server environment. "a.b" is the key "b" of the map under "a". Without a value it gives the default.
 * Keys that are described in `serverEnv.ts` bring their type; others are given one: `<string>('some_key')`.
 */
interface Read<Context extends unknown[]> {
  <Key extends keyof KnownSettings>(...args: [...Context, key: Key]): KnownSettings[Key] | undefined;
  <Key extends keyof KnownSettings>(...args: [...Context, key: Key, fallback: KnownSettings[Key]]): KnownSettings[Key];
  <Value>(...args: [...Context, key: string]): Value | undefined;
  <Value>(...args: [...Context, key: string, fallback: Value]): Value;
}

const valueAt = (env: ServerEnv, path: string) =>
  path.split('.').reduce<unknown>((value, key) => (value as ServerEnv | null | undefined)?.[key], env);

function select(state: RootState, key: string, fallback?: unknown): unknown {
  const root = state.root as { serverEnv?: ServerEnv } | undefined;
  return valueAt(root?.serverEnv ?? SERVER_ENV, key) ?? fallback;
}

export const selectServerEnv = select as Read<[state: RootState]>;

/** For code outside components and routines. */
export const getServerEnvFromStore = ((key: string, fallback?: unknown) => select(getState(), key, fallback)) as Read<
  []
>;

/** For components, which are drawn again when the value changes. */
export const useServerEnv = ((key: string, fallback?: unknown) =>
  useSelector((state: RootState) => select(state, key, fallback))) as Read<[]>;

/** The token of the country's money; an empty text when it has none. */
export function useCurrentFiatToken(): string {
  const tokens = useServerEnv('currency_to_fiat_token');
  return tokens?.[useServerEnv('current_currency', '').toUpperCase()] ?? '';
}
