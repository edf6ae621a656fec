/** What somebody wrote about a lesson: a story, a question, or the answer to one. */
export interface LaeSharing {
  id: number;
  mlm_lesson_id: number;
  /** The story or question that it answers; empty for those themselves. */
  parent_id?: number | null;
  /** One level of answers. */
  children?: LaeSharing[];
  /** Pending until we have read it: until then only its author sees it. */
  status: 'approved' | 'pending' | 'rejected';
  username: string;
  content: string;
  is_question: boolean;
  created_at_timestamp: number;
  like_counts: number;
  /** By the user who asks. News goes to everybody and doesn't say it. */
  liked?: boolean;
}

export type NewSharing = Pick<LaeSharing, 'content' | 'mlm_lesson_id'> &
  (Pick<LaeSharing, 'is_question'> | { parent_id: number });
