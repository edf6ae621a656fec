/*
 * Keeps one thread per post, keyed by the post's id, and changes it as the sagas report back.
 * Loading starts a thread or keeps the one that is there, and its success merges a page into it.
 * The other changes go through `change`, which leaves posts without a thread alone. Adding and
 * updating entries is left to the shared discussion helpers, with `discussionOf` and `hold`
 * renaming the fields on the way in and out.
 */
import { addPage, type Discussion, type Held, insertOwn, update } from '@/core/discussions';
import type { ApiError } from '@/core/http';
import type { PagingMeta } from '@/core/location/records';
import { defineSlice, type RootState } from '@/core/store';
import {
  createPostCommentError,
  createPostCommentSuccess,
  loadPostComments,
  loadPostCommentsError,
  loadPostCommentsSuccess,
  updatePostComment,
} from './actions';
import type { PostComment } from './records';

export type HeldComment = Held<PostComment>;

interface PostThread {
  comments: Record<string, HeldComment>;
  /** In the order in which they are read. */
  commentIds: number[];
  /** Of the last page that came. */
  meta: PagingMeta;
  loading: boolean;
  error: ApiError | null;
  /**
   * From a failed attempt to write, be it a comment or an answer. Loading does not touch it.
   */
  createCommentError: ApiError | null;
}

/**
 * One shared object, so that the selector returns the same reference for a post without a thread
 * and `useSelector` sees no change.
 */
const empty: PostThread = {
  comments: {},
  commentIds: [],
  meta: {} as PagingMeta,
  loading: false,
  error: null,
  createCommentError: null,
};

type Threads = Partial<Record<string, PostThread>>;

const discussionOf = ({ comments, commentIds }: PostThread): Discussion<PostComment> => ({
  entries: comments,
  ids: commentIds,
});
const hold = ({ entries, ids }: Discussion<PostComment>) => ({ comments: entries, commentIds: ids });

/** Changes the comments of one post, where they are held. */
const change = (threads: Threads, postId: number, next: (thread: PostThread) => Partial<PostThread>): Threads => {
  // An unknown post gets the same object back, so a failure that arrives after a logout does not
  // create a thread.
  const thread = threads[postId];
  return thread ? { ...threads, [postId]: { ...thread, ...next(thread) } } : threads;
};

/** The comments of each post that was opened. */
export const postCommentsSlice = defineSlice({
  key: 'postComments',
  initial: {} as Threads,
  on: on => {
    // Comments already held stay in place during a reload; only the old error goes.
    on(loadPostComments, (threads, { postId }) => ({
      ...threads,
      [postId]: { ...(threads[postId] ?? empty), loading: true, error: null },
    }));
    on(loadPostCommentsSuccess, (threads, { postId, post_comments, meta }) => {
      const thread = threads[postId] ?? empty; // a logout empties what is loaded anew right away
      const read = { ...hold(addPage(discussionOf(thread), post_comments)), meta, loading: false, error: null };
      return { ...threads, [postId]: { ...thread, ...read } };
    });
    on(loadPostCommentsError, (threads, { postId, error }) =>
      change(threads, postId, () => ({ loading: false, error })),
    );
    // Spreading `false` adds nothing, so a successful answer leaves `createCommentError` as it
    // was; only a comment on the post itself clears it.
    on(createPostCommentSuccess, (threads, comment: PostComment) =>
      change(threads, comment.post_id, thread => ({
        ...hold(insertOwn(discussionOf(thread), comment)),
        ...(!comment.parent_id && { createCommentError: null }),
      })),
    );
    on(createPostCommentError, (threads, { post_id, error }) =>
      change(threads, post_id, () => ({ createCommentError: error })),
    );
    // When the last page that came names no `next_page`, nothing follows it, and `update` is told
    // that the thread is whole.
    on(updatePostComment, (threads, { comment }) =>
      change(threads, comment.post_id, thread =>
        hold(update(discussionOf(thread), comment, { isWhole: !thread.meta.next_page })),
      ),
    );
  },
  // Comments that wait to be read are their author's own.
  resetAtLogout: true,
});

export const selectPostComments = (state: RootState, postId: number) =>
  postCommentsSlice.select(state)[postId] ?? empty;
