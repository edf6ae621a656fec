/*
 * Asks the exchange what a game needs before it starts and puts the answers into the store. The
 * first three handlers share ask, which turns a failure into a notice and an action, so they go on
 * only with an answer. The last one opens a game's own site after checking the session.
 */
import { call, put, takeEvery } from 'typed-redux-saga';
import { failureOf, get, post, segment } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { noticeError } from '@/core/toast';
import { mappingGamesWithApi } from '@/features/rewards/gamehub';
import { openURL } from '@/platform/openURL';
import { checkUserToRedireact, checkUserValidForGame, getGameUrl, getUserCode, marketingGameFailed } from './actions';

export function* watchMarketingGame() {
  // Each request has its own watcher, so the url and the code, asked for together, are fetched
  // side by side.
  yield* takeEvery(checkUserValidForGame.request, handleCheckUser);
  yield* takeEvery(getGameUrl.request, handleGetGameUrl);
  yield* takeEvery(getUserCode.request, handleGetUserCode);
  yield* takeEvery(checkUserToRedireact.request, handleRedirect);
}

/**
 * Some games have another name at the exchange; one without an entry keeps its own.
 */
const path = (game: string, what: string) => `/api/v1/${segment(mappingGamesWithApi[game] ?? game)}/${what}`;

function* handleCheckUser({ payload: { game } }: ActionOf<typeof checkUserValidForGame.request>) {
  const answer = yield* ask(() => get<{ valid: boolean }>(path(game, 'user_valid_for_game')));
  // The test is on the whole answer, not on valid: a false must get through, since the slice makes
  // "refused" of it.
  if (answer) yield* put(checkUserValidForGame.requestSuccess(answer.valid));
}

function* handleGetGameUrl({ payload: { game } }: ActionOf<typeof getGameUrl.request>) {
  const answer = yield* ask(() => get<{ url: string }>(path(game, 'game_url')));
  if (answer) yield* put(getGameUrl.requestSuccess(answer.url));
}

function* handleGetUserCode({ payload: { game } }: ActionOf<typeof getUserCode.request>) {
  const answer = yield* ask(() => post<{ code: string }>(path(game, 'user_code')));
  if (answer) yield* put(getUserCode.requestSuccess(answer.code));
}

/** The answer; nothing when there is none, which the user is told. */
function* ask<Answer>(request: () => Promise<Answer>) {
  try {
    return yield* call(request);
  } catch (thrown) {
    // After this ask returns undefined, so the caller skips its success action and the slice keeps
    // "failed".
    noticeError(failureOf(thrown).message);
    yield* put(marketingGameFailed());
  }
}

function* handleRedirect({ payload: { url } }: ActionOf<typeof checkUserToRedireact.request>) {
  try {
    // The order matters: the site opens only once the exchange has answered who the user is.
    if (yield* call(get, '/api/v1/users/me')) yield* call(() => openURL(url, '_self'));
  } catch (error) {
    failureOf(error);
    yield* put(marketingGameFailed()); // a stranger has no game to go to
  }
}
