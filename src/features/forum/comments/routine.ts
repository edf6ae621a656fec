/*
 * Carries comments between the server, the socket and the store. Actions start the sagas that
 * load, write, report and send proof. Loading and writing put their results back as success or
 * error actions; writing, reporting and sending proof also answer through the action's optional
 * callback. For live posts, `hear` turns socket messages into store updates, and `catchUp` rereads
 * the pages that were already opened.
 */
import { call, fork, put, select, takeEvery } from 'typed-redux-saga';
import { type Callback, failureOf, get, postOnce, segment } from '@/core/http';
import type { PagingMeta } from '@/core/location/records';
import { keepFollowing, type SocketMessage, subscribe } from '@/core/socket';
import type { ActionOf, RootState } from '@/core/store';
import { noticeError } from '@/core/toast';
import {
  createPostComment,
  createPostCommentError,
  createPostCommentSuccess,
  followPostComments,
  leavePostComments,
  loadPostComments,
  loadPostCommentsError,
  loadPostCommentsSuccess,
  refreshPostComments,
  reportPostComment,
  submitSharingProof,
  updatePostComment,
} from './actions';
import type { PostComment } from './records';
import { selectPostComments } from './slice';

const PATH = '/api/v1/post_comments';

export function* watchPostComments() {
  yield* takeEvery(loadPostComments, load);
  yield* takeEvery(refreshPostComments, ({ payload }) => catchUp(payload));
  yield* takeEvery(createPostComment, create);
  yield* takeEvery(reportPostComment, report);
  yield* takeEvery(submitSharingProof, sendProof);
  yield* fork(keepFollowing, { open: followPostComments, close: leavePostComments, join, catchUp });
}

/**
 * A failure is only stored for the post; unlike `create`, this shows no toast.
 */
function* load({ payload: { postId, page = 1 } }: ActionOf<typeof loadPostComments>) {
  try {
    const query = { post_id: postId, page, per_page: 10 };
    const answer = yield* call(get<{ post_comments: PostComment[]; meta: PagingMeta }>, PATH, query);
    yield* put(loadPostCommentsSuccess({ postId, ...answer }));
  } catch (error) {
    yield* put(loadPostCommentsError({ postId, error: failureOf(error) }));
  }
}

/**
 * The callback is split off so that only the comment's own fields are posted.
 */
function* create({ payload: { callback, ...comment } }: ActionOf<typeof createPostComment>) {
  try {
    const created = yield* postOnce<PostComment>(PATH, comment);
    // Stored first, so that a callback which reads the store finds the new comment.
    yield* put(createPostCommentSuccess(created));
    callback?.(true, created);
  } catch (thrown) {
    const error = failureOf(thrown);
    yield* put(createPostCommentError({ post_id: comment.post_id, error }));
    noticeError(error.message);
    callback?.(false, error);
  }
}

function* report({ payload: { id, reason, callback } }: ActionOf<typeof reportPostComment>) {
  yield* tell(`${PATH}/${segment(id)}/report`, { reason }, callback, noticeError);
}

/** What is wrong with the address stands beside it, in the dialog. */
function* sendProof({ payload: { postId, proofUrl, callback } }: ActionOf<typeof submitSharingProof>) {
  yield* tell(`/api/v1/posts/${segment(postId)}/sharing_proof`, { proof_url: proofUrl }, callback);
}

/**
 * Posts facts whose answer is not needed: the callback gets `true` or the failure. Without
 * `onFail`, the callback alone learns what went wrong.
 */
function* tell(path: string, facts: object, callback?: Callback<true>, onFail?: (message: string) => void) {
  try {
    yield* postOnce(path, facts);
    callback?.(true, true);
  } catch (thrown) {
    const error = failureOf(thrown);
    onFail?.(error.message);
    callback?.(false, error);
  }
}

/**
 * Each post has a channel of its own: post 42 is heard on `post_comments_42`.
 */
const join = (postId: string) =>
  subscribe<{ comment: PostComment }>({
    channel: `post_comments_${postId}`,
    event: 'updated',
    callback: hear,
  });

function* hear({ comment }: SocketMessage<{ comment: PostComment }>) {
  yield* put(updatePostComment({ comment }));
}

/** Every page that the reader has opened may have changed unheard. */
function* catchUp(postId: string) {
  // Read once, before the loop, because each successful load replaces the stored `meta`: with
  // `current_page` 3, loading page 1 sets it back to 1, yet pages 2 and 3 still follow. With
  // nothing loaded, page 1 alone is read.
  const { meta } = yield* select((state: RootState) => selectPostComments(state, Number(postId)));
  // Runs `load` directly instead of dispatching, so the pages come one after another and the
  // `loading` flag is not raised. A failed page does not end the loop, since `load` catches its
  // own errors.
  for (let page = 1; page <= (meta.current_page ?? 1); page += 1)
    yield* load(loadPostComments({ postId: Number(postId), page }));
}
