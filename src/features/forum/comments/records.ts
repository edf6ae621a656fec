/** What somebody wrote under a post, or in answer to a comment. */
export interface PostComment {
  id: number;
  post_id: number;
  /** The comment that it answers; empty for one that answers the post. */
  parent_id?: number | null;
  /** Pending until we have read it: until then only its author sees it. */
  status: 'approved' | 'pending';
  author: { username: string };
  content: string;
  created_at_timestamp: number;
  /** One level of answers. */
  children: PostComment[];
}

export interface NewComment {
  content: string;
  post_id: number;
  /** Answers only. */
  parent_id?: number;
}
