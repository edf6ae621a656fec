/*
 * Carries out the API key actions at the server until logout and reports the results to the slice.
 * A new key takes two steps: generate asks for it and sends the user to confirm it, and receive
 * later picks up the key with its secret. A change that fails becomes a flash message, while a
 * failed fetch is stored for the list to show.
 */
import { call, put, takeEvery, takeLatest, takeLeading } from 'typed-redux-saga';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { addFlashMessage } from '@/core/flash/actions';
import { failureOf, get, post, postOnce } from '@/core/http';
import { stateGo } from '@/core/location/actions';
import { type ActionOf, untilLogout } from '@/core/store';
import { submitActionSuccess } from '../../action-confirmation/actions';
import {
  fetchApiKeys,
  fetchApiKeysError,
  fetchApiKeysSuccess,
  nameKey,
  nameKeyError,
  nameKeySuccess,
  revokeKey,
  revokeKeyError,
  revokeKeySuccess,
  setJustGeneratedKey,
  submitGeneratingKey,
  submitGeneratingKeyError,
  submitGeneratingKeySuccess,
} from './actions';
import type { ApiKey, NewApiKey } from './records';

const PATH = '/api/v1/api_keys';

export const watchApiKeys = untilLogout(function* () {
  // A newer fetch cancels the one still running, so an old answer cannot overwrite a newer list.
  yield* takeLatest(fetchApiKeys, endsRefresh(load));
  // While one revoke is running, further ones are dropped rather than queued; renaming and
  // creating work the same way.
  yield* takeLeading(revokeKey, revoke);
  yield* takeLeading(nameKey, rename);
  yield* takeLeading(submitGeneratingKey, generate);
  yield* takeEvery(submitActionSuccess, receive);
});

function* load() {
  try {
    yield* put(fetchApiKeysSuccess({ apiKeys: yield* call(get<ApiKey[]>, PATH) }));
  } catch (error) {
    yield* put(fetchApiKeysError({ error: failureOf(error).message }));
  }
}

function* revoke({ payload: { keyId } }: ActionOf<typeof revokeKey>) {
  try {
    yield* put(revokeKeySuccess({ apiKey: yield* postOnce<ApiKey>(`${PATH}/revoke`, { keyId }) }));
  } catch (error) {
    yield* put(addFlashMessage({ message: failureOf(error).message, type: 'danger' }));
    yield* put(revokeKeyError());
  }
}

function* rename({ payload: { keyId, name } }: ActionOf<typeof nameKey>) {
  try {
    yield* put(nameKeySuccess({ apiKey: yield* call(post<ApiKey>, `${PATH}/rename`, { keyId, name }) }));
  } catch (error) {
    yield* put(addFlashMessage({ message: failureOf(error).message, type: 'danger' }));
    yield* put(nameKeyError());
  }
}

/** The key waits at the server until its user has confirmed it. */
function* generate() {
  try {
    const { id } = yield* postOnce<{ id: number }>(`${PATH}/`, {});
    // The waiting flag is cleared before the user is sent away, because on return the page fetches
    // the list only if generating is false.
    yield* put(submitGeneratingKeySuccess());
    yield* put(stateGo({ type: 'root.actionConfirmationConfirm', payload: { id, redirect: true } }));
  } catch (error) {
    yield* put(addFlashMessage({ message: failureOf(error).message, type: 'danger' }));
    yield* put(submitGeneratingKeyError());
  }
}

/** The answer to the confirmation is the only one that ever holds the secret. */
function* receive({ payload: { status, actionable_type, actionable } }: ActionOf<typeof submitActionSuccess>) {
  // The event is not tied to API keys, so the type is checked first. The test for a secret comes
  // last, as "in" throws on anything but an object.
  if (actionable_type === 'ApiKey' && status === 'confirmed' && 'secret' in actionable)
    yield* put(setJustGeneratedKey(actionable as NewApiKey));
}
