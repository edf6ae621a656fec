/*
 * Loads the post a reader asks for and puts it in the store, then does what depends on it. An
 * answer first passes the check that its post is still wanted; then the address is corrected, the
 * post stored, the reader's own likes asked for, and a moved post followed.
 */
import { call, put, select, takeEvery } from 'typed-redux-saga';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { failureOf, get, segment } from '@/core/http';
import { selectLocation } from '@/core/location';
import { stateGo } from '@/core/location/actions';
import { selectIsLoggedIn } from '@/core/session';
import type { ActionOf, RootState } from '@/core/store';
import { isWeb } from '@/platform/target';
import { loadPostInteraction } from '../likes';
import { getPostDetailsToParams } from '../posts';
import type { WholePost } from '../posts/records';
import { loadPost, loadPostError, loadPostSuccess } from './actions';
import { followMovedPost } from './followMovedPost';

export function* watchPostDetails() {
  /** What the reader asked for last: the answer for a post that was left meanwhile is dropped. */
  let wanted: unknown;
  yield* takeEvery(
    loadPost,
    endsRefresh(function* handleLoadPost(action: ActionOf<typeof loadPost>) {
      // Set before the request, as takeEvery lets earlier loads run on: after 1 and then 2, the
      // answer for 1 finds "2" here and is dropped, and so is its failure.
      wanted = action.payload.id;
      const isLeft = () => String(wanted) !== String(action.payload.id);
      try {
        const post = yield* call(get<WholePost>, `/api/v1/posts/${segment(action.payload.id)}`);
        if (!isLeft()) yield* show(post, action.payload.canonical);
      } catch (error) {
        if (!isLeft()) yield* put(loadPostError({ error: failureOf(error) }));
      }
    }),
  );
}

function* show(post: WholePost, canonical: string) {
  if (post.slug !== canonical) yield* correctAddress(post);
  yield* put(loadPostSuccess(post));
  if (yield* select(selectIsLoggedIn))
    yield* put(loadPostInteraction({ postId: post.id, likesCount: post.likes_count }));
  yield* followMovedPost(post);
}

/** An old or shortened name gives way to the post's own. Who sent the reader here stays in the address. */
function* correctAddress(post: WholePost) {
  const { type, payload, query } = yield* select((state: RootState) => selectLocation(state));
  // The reader may have gone to a page of another kind, which `wanted` does not tell; its address
  // must stay.
  const isOpen = type.startsWith('root.postDetails') && String(payload.id) === String(post.id);
  if (!isWeb || !isOpen) return;
  const page = getPostDetailsToParams(post, query);
  yield* put(stateGo({ ...page, payload: { ...page.payload, redirect: true, noScrollTop: true } }));
}
