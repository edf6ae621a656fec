/*
 * Remembers for each post asked about whether the user likes it, and the count to show. Loaded
 * answers are merged in by post id, and confirmed likes turn one entry. A post without an entry is
 * unknown, which differs from not liked: the routine then asks the server before it sends
 * anything.
 */
import { defineSlice, type RootState } from '@/core/store';
import { likePostSuccess, loadPostInteractionSuccess, loadPostInteractionsSuccess, unlikePostSuccess } from './actions';
import type { PostInteraction } from './records';

type Interactions = Record<string, PostInteraction>;

/** What the signed-in user likes. */
export const postInteractionsSlice = defineSlice({
  key: 'postInteractions',
  initial: { postInteractions: {} as Interactions },
  resetAtLogout: true,
  on: on => {
    // Stores the count that came with the request, not the one inside the answer.
    on(loadPostInteractionSuccess, (state, { postId, likesCount, postInteraction }) =>
      add(state, {
        [postId]: { liked_by_current_user: postInteraction.liked_by_current_user, likes_count: likesCount },
      }),
    );
    on(loadPostInteractionsSuccess, (state, { posts, postLikes }) => {
      // Object keys are strings, so the numeric ids are converted before they are compared.
      const liked = new Set(postLikes.map(({ post_id }) => String(post_id)));
      // Posts the answer leaves out are stored as not liked. Asked about 5 and 6 and told of 5,
      // the slice knows both afterwards.
      const entries = Object.entries(posts).map(([id, { likes_count }]) => [
        id,
        { liked_by_current_user: liked.has(id), likes_count },
      ]);
      return add(state, Object.fromEntries(entries));
    });
    on(likePostSuccess, (state, { id }) => turn(state, id, true));
    on(unlikePostSuccess, (state, { id }) => turn(state, id, false));
  },
});

const add = ({ postInteractions }: { postInteractions: Interactions }, more: Interactions) => ({
  postInteractions: { ...postInteractions, ...more },
});

/** The count moves with the heart, and only with it. */
function turn(state: { postInteractions: Interactions }, id: number, isLiked: boolean) {
  const known = state.postInteractions[id];
  // Without an entry there is no count to start from, and a heart that is already turned must not
  // be counted twice. Going from 1, a like gives 2 and a second success leaves it at 2.
  if (!known || known.liked_by_current_user === isLiked) return state;
  const likes_count = known.likes_count + (isLiked ? 1 : -1);
  return add(state, { [id]: { liked_by_current_user: isLiked, likes_count } });
}

export const selectPostInteraction = (state: RootState, id: number): PostInteraction | undefined =>
  postInteractionsSlice.select(state).postInteractions[id];
