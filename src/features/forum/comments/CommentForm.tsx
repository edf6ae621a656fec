/*
 * Joins the shared writing form to the action that sends a comment. A target with a parent_id is
 * an answer, whose field takes the focus as soon as it opens. The outcome comes back to the form
 * through the callback, which travels with the content in the action.
 */
import { useDispatch } from 'react-redux';
import { translate } from '@/i18n';
import { WritingForm } from '@/ui/shared/discussion/WritingForm';
import { createPostComment } from './actions';
import type { NewComment } from './records';

interface Props {
  label: string;
  /** What the comment is about. */
  target: Omit<NewComment, 'content'>;
}

export function CommentForm({ label, target }: Props) {
  const dispatch = useDispatch();
  return (
    <WritingForm
      label={label}
      autoFocus={target.parent_id !== undefined}
      submit={translate('comment_send')}
      send={(content, callback) => void dispatch(createPostComment({ content, ...target, callback }))}
    />
  );
}
