import { translate } from '@/i18n';
import { CommentForm } from './CommentForm';

/** Where a comment on the post itself is written. */
export const NewCommentForm = ({ postId }: { postId: number }) => (
  <CommentForm label={translate('comment_new')} target={{ post_id: postId }} />
);
