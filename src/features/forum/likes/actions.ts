/*
 * Names what can be asked about likes and what the server has confirmed. The plain actions start
 * the work in the routine, and the slice changes on the success actions alone.
 */
import { action } from '@/core/store/action';
import type { LikesCounts, PostInteraction, PostLikeRecord } from './records';

/**
 * The prefix keeps these types apart from those of other features: LIKE_POST ends up as
 * "post-interactions/LIKE_POST" behind it.
 */
const type = (name: string) => `vantorix/forum/post-interactions/${name}`;

/** What the user did with one post. The count is that of the post as it came. */
interface Asked {
  postId: number;
  likesCount: number;
}
export const loadPostInteraction = action<Asked>(type('LOAD_POST_INTERACTION'));
/**
 * Brings the asked count along with the answer, because the slice stores that one.
 */
export const loadPostInteractionSuccess = action<Asked & { postInteraction: PostInteraction }>(
  type('LOAD_POST_INTERACTION_SUCCESS'),
);

export const loadPostInteractions = action<{ posts: LikesCounts }>(type('LOAD_POST_INTERACTIONS'));
export const loadPostInteractionsSuccess = action<{ postLikes: PostLikeRecord[]; posts: LikesCounts }>(
  type('LOAD_POST_INTERACTIONS_SUCCESS'),
);

export const likePost = action<{ id: number }>(type('LIKE_POST'));
export const likePostSuccess = action<{ id: number }>(type('LIKE_POST_SUCCESS'));
export const unlikePost = action<{ id: number }>(type('UNLIKE_POST'));
export const unlikePostSuccess = action<{ id: number }>(type('UNLIKE_POST_SUCCESS'));
