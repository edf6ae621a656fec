/*
 * Carries the sharings between server, socket and store. Loading, creating and liking each answer
 * an action with a request and put the outcome back as another action, while keepFollowing joins a
 * lesson's channel between the subscribe and unsubscribe actions. News from the channel goes
 * straight to the slice; catching up goes through a normal load.
 */
import { call, fork, put, select, takeEvery, takeLatest } from 'typed-redux-saga';
import { failureOf, get, post, postOnce, segment } from '@/core/http';
import type { PagingMeta } from '@/core/location/records';
import { keepFollowing, type SocketMessage, subscribe } from '@/core/socket';
import type { ActionOf, RootState } from '@/core/store';
import { oncePer } from '@/core/store/oncePer';
import { noticeError } from '@/core/toast';
import {
  createSharing,
  createSharingError,
  createSharingSuccess,
  likeSharing,
  likeSuccess,
  loadSharings,
  loadSharingsError,
  loadSharingsSuccess,
  subscribeSharingsChange,
  unsubscribeSharingsChange,
  updateSharingsChange,
} from './actions';
import type { LaeSharing } from './records';
import { laeSharings, selectSharings } from './slice';

const PATH = '/api/v1/lae_sharings';

export function* watchLaeSharings() {
  yield* takeLatest(loadSharings, load); // stories that come late don't take the place of the questions
  yield* takeEvery(createSharing, create);
  yield* takeEvery(
    likeSharing,
    oncePer(({ id }: LaeSharing) => id, like),
  );
  yield* fork(keepFollowing, {
    open: subscribeSharingsChange,
    close: unsubscribeSharingsChange,
    // The reference is a string, which is why join and catchUp take the lesson's number as text.
    refOf: ({ lessonId }: { lessonId: number }) => String(lessonId),
    join,
    catchUp,
  });
}

/**
 * With a page, loads that one alone. Without, it rereads from page 1 to the last one held: with
 * current_page 3 it asks for 1, 2 and 3 in turn. The slice has handled the action before this
 * runs, so after a change of kind meta is empty and just page 1 is read.
 */
function* load({ payload: { page, ...lesson } }: ActionOf<typeof loadSharings>) {
  const { lessonId, forQuestion } = lesson;
  const { meta } = yield* select((state: RootState) => selectSharings(state, lesson));
  const last = page ?? meta.current_page ?? 1;
  try {
    for (let next = page ?? 1; next <= last; next += 1) {
      const query = { page: next, mlm_lesson_id: lessonId, is_question: forQuestion };
      const answer = yield* call(get<{ lae_sharings: LaeSharing[]; meta: PagingMeta }>, PATH, query);
      yield* put(loadSharingsSuccess({ ...lesson, ...answer }));
    }
    // Nothing is left to be asked for, yet some are missing: they came after the first page, and stand on that one.
    const read = yield* select((state: RootState) => selectSharings(state, lesson));
    // Selected anew, because the pages just put have changed the list and its meta.
    const isMissingSome = read.sharingIds.length < (read.meta.total_items ?? 0);
    // The reread carries no page, so it can't set off another one, even if the total still doesn't
    // match.
    if (page && page > 1 && !read.meta.next_page && isMissingSome) yield* put(loadSharings(lesson));
  } catch (error) {
    yield* put(loadSharingsError({ lessonId, error: failureOf(error) }));
  }
}

/**
 * The callback is taken out first, so that the request body holds plain data.
 */
function* create({ payload: { callback, ...sharing } }: ActionOf<typeof createSharing>) {
  try {
    const created = yield* postOnce<LaeSharing>(PATH, sharing);
    yield* put(createSharingSuccess(created));
    // Called after the store has the new sharing, so it is already listed when the form hears of
    // success.
    callback?.(true, created);
  } catch (thrown) {
    const error = failureOf(thrown);
    yield* put(createSharingError({ lessonId: sharing.mlm_lesson_id, error }));
    noticeError(error.message);
    callback?.(false, error);
  }
}

/**
 * Passes on the sharing as it was when pressed. If it had 4 likes, the slice makes that at least
 * 5, whether or not news of the fifth has come.
 */
function* like(sharing: LaeSharing) {
  try {
    yield* call(post, `${PATH}/${segment(sharing.id)}/like`);
    yield* put(likeSuccess({ sharing }));
  } catch (error) {
    noticeError(failureOf(error).message);
  }
}

const join = (lessonId: string) =>
  subscribe<{ sharing: LaeSharing }>({ channel: `lae_sharings_${lessonId}`, event: 'updated', callback: hear });

function* hear({ sharing }: SocketMessage<{ sharing: LaeSharing }>) {
  yield* put(updateSharingsChange({ sharing }));
}

/**
 * Without a kind no list has been asked for yet, and there is nothing to catch up on. Otherwise
 * the load without a page refreshes all pages held so far.
 */
function* catchUp(lessonId: string) {
  const { forQuestion } = yield* select(laeSharings.select);
  if (forQuestion !== undefined) yield* put(loadSharings({ lessonId: Number(lessonId), forQuestion }));
}
