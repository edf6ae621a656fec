/*
 * Draws the held comments in the order of their ids and leaves out those this reader may not see.
 * withLoadMore adds the loading of further pages around it.
 */
import { useSelector } from 'react-redux';
import { isShownTo } from '@/core/discussions';
import { selectCurrentUser } from '@/core/session';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { type GrowingList, withLoadMore } from '@/ui/shared/withLoadMore';
import type { ForumPost } from '../posts/records';
import { CommentItem } from './CommentItem';
import type { HeldComment } from './slice';

interface Props extends GrowingList {
  comments: Record<string, HeldComment>;
  commentIds: number[];
  post: ForumPost;
}

function Comments({ comments, commentIds, post }: Props) {
  const reader = useSelector(selectCurrentUser)?.username;
  // An id without a held comment becomes an empty array and vanishes. The reader is part of the
  // filter, so a login or logout changes the rows without a new request.
  const shown = commentIds.flatMap(id => comments[id] ?? []).filter(isShownTo(reader));
  // Asked after the filter: if all that is held is hidden from this reader, no empty layout
  // remains.
  if (shown.length === 0) return null;
  return (
    <VerticalLayout testID="comments-list" itemSpacing="xl">
      {shown.map(comment => (
        <CommentItem key={comment.id} comment={comment} post={post} />
      ))}
    </VerticalLayout>
  );
}

/** The comments of a post, page after page. */
export const CommentsList = withLoadMore({ testID: 'load-more-comments' })(Comments);
