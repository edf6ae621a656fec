/*
 * Puts together the number of comments, the form for a new one and the list. The post gives the id
 * for loading and the starting point for the count, and a login decides whether the form is there.
 */
import { View } from 'react-native';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import type { ForumPost } from '../posts/records';
import { CommentsList } from './CommentsList';
import { CommentsSummary } from './CommentsSummary';
import { NewCommentForm } from './NewCommentForm';
import { useComments } from './useComments';
import { useCommentsCount } from './useCommentsCount';

/** What readers say to a post, and the place to answer. */
export function CommentsSection({ post }: { post: ForumPost }) {
  const comments = useComments(post.id);
  // Decides about the form alone. useCommentsCount is a hook too, though it is called within the
  // JSX below, so it must not move behind this condition: the order of hooks would change at
  // login.
  const reader = useCurrentUser()?.username;
  return (
    <View testID="post-comments-container">
      <VerticalLayout itemSpacing="xl">
        <VerticalLayout itemSpacing="lg">
          <CommentsSummary post={post} commentsCount={useCommentsCount(post)} />
          {reader && <NewCommentForm postId={post.id} />}
        </VerticalLayout>
        <CommentsList {...comments} post={post} loadMoreText={translate('load_more_comments')} />
      </VerticalLayout>
    </View>
  );
}
