import { call, select } from 'typed-redux-saga';
import { selectServerEnv } from '@/core/env';
import { get } from '@/core/http';
import type { RootState } from '@/core/store';

/** What the operator shows in the reader's country and language. */
export function* askOperator<Answer>(path: string) {
  const state: RootState = yield* select();
  const query = { country_code: selectServerEnv(state, 'country'), language: selectServerEnv(state, 'locale') };
  return yield* call(get<Answer>, path, query);
}
