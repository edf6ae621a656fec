/*
 * Brings together the thread from `useComments`, the signed-in reader and the post's own count.
 * The thread goes whole to the list, while the summary gets the larger of two numbers: what the
 * post says and what can be counted in the thread. The form for a new comment appears only for a
 * signed-in reader.
 */
import { View } from 'react-native';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { VerticalLayout } from '@/ui/components/VerticalLayout';
import type { ForumPost } from '../posts/records';
import { CommentsList } from './CommentsList';
import { CommentsSummary } from './CommentsSummary';
import { isShownTo } from './isShownTo';
import { NewCommentForm } from './NewCommentForm';
import type { Thread } from './thread';
import { useComments } from './useComments';

/** What readers say to a post, and the place to answer. */
export function CommentsSection({ post }: { post: ForumPost }) {
  const comments = useComments(post.id);
  // Undefined when nobody is signed in; then pending comments are not counted either.
  const reader = useCurrentUser()?.username;
  // New ones came after the post was counted.
  const commentsCount = Math.max(post.comments_count ?? 0, countSeen(comments.comments, reader));
  return (
    <View testID="post-comments-container">
      <VerticalLayout itemSpacing="xl">
        <VerticalLayout itemSpacing="lg">
          <CommentsSummary post={post} commentsCount={commentsCount} />
          {reader && <NewCommentForm postId={post.id} />}
        </VerticalLayout>
        <CommentsList {...comments} post={post} loadMoreText={translate('load_more_comments')} />
      </VerticalLayout>
    </View>
  );
}

/**
 * Counts comments and their answers alike, each by its own status. The thread holds only the pages
 * loaded so far, so this can be less than the post's number. With 5 on the post and 4 comments
 * plus 3 answers held, one of them pending from somebody else, this gives 6 and the summary shows
 * 6.
 */
const countSeen = (comments: Thread['comments'], reader: string | undefined) =>
  Object.values(comments)
    .flatMap(comment => [comment, ...Object.values(comment.children.replies)])
    .filter(isShownTo(reader)).length;
