/** What the signed-in user did with a post. */
export interface PostInteraction {
  liked_by_current_user: boolean;
  likes_count: number;
}

/** One of the posts that the user likes, among those asked about. */
export interface PostLikeRecord {
  post_id: number;
}

/** By the post's id. */
export type LikesCounts = Record<string, { likes_count: number }>;
