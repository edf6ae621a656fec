import { formatDateTime } from '@/core/dates';
import { VText } from '@/ui/kit/VText';
import { isByOperator } from '../posts';
import type { ForumPost } from '../posts/records';

/** When a post was published, and by which user. */
export const PostMeta = ({ post }: { post: ForumPost }) => (
  <VText type="l4" color="text500" testID="post-item-meta">
    {[!isByOperator(post) && post.author_name, formatDateTime(post.published_at_timestamp)].filter(Boolean).join(' · ')}
  </VText>
);
