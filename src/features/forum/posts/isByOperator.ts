import type { ForumPost } from './records';

/** The operator's own posts carry its name, or none. */
export const isByOperator = ({ author_name }: Pick<ForumPost, 'author_name'>) =>
  !author_name || author_name.toLowerCase() === 'vantorix';
