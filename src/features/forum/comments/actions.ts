import type { ApiError, Callback } from '@/core/http';
import type { PagingMeta } from '@/core/location/records';
import { action } from '@/core/store/action';
import type { NewComment, PostComment } from './records';

const type = (name: string) => `vantorix/forum/postComments/${name}`;

export const loadPostComments = action<{ postId: number; page?: number }>(type('LOAD_POST_COMMENTS'));
export const loadPostCommentsSuccess = action<{ postId: number; post_comments: PostComment[]; meta: PagingMeta }>(
  type('LOAD_POST_COMMENTS_SUCCESS'),
);
export const loadPostCommentsError = action<{ postId: number; error: ApiError }>(type('LOAD_POST_COMMENTS_ERROR'));

/** Looks once more at everything that is held, because news may have been missed. */
export const refreshPostComments = action<string>(type('REFRESH_POST_COMMENTS'));

/** The form keeps its text until it hears that the comment has arrived. */
export const createPostComment = action<NewComment & { callback?: Callback<PostComment> }>(type('CREATE_POST_COMMENT'));
export const createPostCommentSuccess = action<PostComment>(type('CREATE_POST_COMMENT_SUCCESS'));
export const createPostCommentError = action<{ post_id: number; error: ApiError }>(type('CREATE_POST_COMMENT_ERROR'));

/** A comment is new, or stands differently now. */
export const updatePostComment = action<{ comment: PostComment }>(type('UPDATE_POST_COMMENT'));
/** A screen shows the comments of a post live, until it leaves them. */
export const followPostComments = action<string>(type('FOLLOW_POST_COMMENTS'));
export const leavePostComments = action<string>(type('LEAVE_POST_COMMENTS'));

export const reportPostComment = action<{ id: number; reason: string; callback?: Callback<true> }>(
  type('REPORT_POST_COMMENT'),
);
export const submitSharingProof = action<{ postId: number; proofUrl: string; callback?: Callback<true> }>(
  type('SUBMIT_SHARING_PROOF'),
);
