import type { PostComment } from './records';

/** What we haven't read yet is shown to who wrote it, and to nobody else. */
export const isShownTo =
  (reader: string | undefined) =>
  ({ status, author }: Pick<PostComment, 'status' | 'author'>) =>
    status === 'approved' || (status === 'pending' && Boolean(reader) && author.username === reader);
