import { call, put, select, takeEvery } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { failureOf, get, post } from '@/core/http';
import type { ActionOf, RootState } from '@/core/store';
import { noticeError } from '@/core/toast';
import {
  likePost,
  likePostSuccess,
  loadPostInteraction,
  loadPostInteractionSuccess,
  loadPostInteractions,
  loadPostInteractionsSuccess,
  unlikePost,
  unlikePostSuccess,
} from './actions';
import type { PostInteraction, PostLikeRecord } from './records';
import { selectPostInteraction } from './slice';

export function* watchPostInteractions() {
  yield* takeEvery(loadPostInteraction, loadOne);
  yield* takeEvery(loadPostInteractions, loadSeveral);
  /** Posts whose heart was pressed and has not turned yet: a second press changes nothing. */
  const turning = new Set<number>();
  yield* takeEvery([likePost, unlikePost], function* (pressed) {
    const { id } = pressed.payload;
    if (turning.has(id)) return;
    turning.add(id);
    yield* turn(id, pressed.type === likePost.type);
    turning.delete(id);
  });
}

function* loadOne({ payload: { postId, likesCount } }: ActionOf<typeof loadPostInteraction>) {
  try {
    const postInteraction = yield* call(get<PostInteraction>, `/api/v1/posts/${postId}/interaction`);
    yield* put(loadPostInteractionSuccess({ postId, likesCount, postInteraction }));
  } catch (error) {
    reportError(error); // the heart stays as it was
  }
}

function* loadSeveral({ payload: { posts } }: ActionOf<typeof loadPostInteractions>) {
  try {
    const query = { post_ids: Object.keys(posts) };
    const { post_likes } = yield* call(get<{ post_likes: PostLikeRecord[] }>, '/api/v1/post_likes', query);
    yield* put(loadPostInteractionsSuccess({ postLikes: post_likes, posts }));
  } catch (error) {
    reportError(error); // the hearts stay as they were
  }
}

function* turn(id: number, isLike: boolean) {
  try {
    if (!(yield* select((state: RootState) => selectPostInteraction(state, id)))) {
      // Most lists do not know what the user likes. Who pressed an empty heart may have liked the post long ago.
      const postInteraction = yield* call(get<PostInteraction>, `/api/v1/posts/${id}/interaction`);
      yield* put(loadPostInteractionSuccess({ postId: id, likesCount: postInteraction.likes_count, postInteraction }));
      if (postInteraction.liked_by_current_user === isLike) return;
    }
    yield* call(post, `/api/v1/posts/${id}/${isLike ? 'like' : 'unlike'}`);
    yield* put((isLike ? likePostSuccess : unlikePostSuccess)({ id }));
  } catch (error) {
    noticeError(failureOf(error).message); // the heart stays as it was, and can be pressed again
  }
}
