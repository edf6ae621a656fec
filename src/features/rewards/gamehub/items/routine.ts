/*
 * Answers each request for the games with the server's list or with the message of what went
 * wrong. Only the latest request counts, as takeLatest cancels an earlier one that is still
 * running.
 */
import { call, put, takeLatest } from 'typed-redux-saga';
import { getServerEnvFromStore } from '@/core/env';
import { failureOf, get } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { loadGamehubItems, loadGamehubItemsError, loadGamehubItemsSuccess } from '../actions';
import type { GamehubItem } from '../records';

export function* watchGamehubItems() {
  yield* takeLatest(loadGamehubItems, load);
}

function* load({ payload: { countryCode } }: ActionOf<typeof loadGamehubItems>) {
  // A country named in the action wins over the current one.
  const country_code = countryCode ?? getServerEnvFromStore('current_country');
  try {
    const answer = yield* call(get<{ gamehub_items?: GamehubItem[] }>, '/api/v1/gamehub_items', { country_code });
    yield* put(loadGamehubItemsSuccess(answer));
  } catch (thrown) {
    const error = failureOf(thrown).message;
    yield* put(loadGamehubItemsError({ error }));
  }
}
