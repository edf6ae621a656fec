/*
 * Fits a comment to the shared view of written words. The type leaves out the children, so answers
 * fit as well as comments, and the note is false unless the comment is pending.
 */
import { translate } from '@/i18n';
import { WrittenWords } from '@/ui/shared/discussion/WrittenWords';
import type { PostComment } from './records';

export const CommentWords = ({ comment }: { comment: Omit<PostComment, 'children'> }) => (
  <WrittenWords
    username={comment.author.username}
    content={comment.content}
    writtenAt={comment.created_at_timestamp}
    pendingNote={comment.status === 'pending' && translate('comment_pending')}
  />
);
