import type { ForumPost } from '../posts/records';

export interface PostItemProps {
  post: ForumPost;
  /** Its place in the list. */
  index: number;
  hideMeta?: boolean;
}
