/*
 * Draws the posts in the chosen layout, the first one larger if asked, or else a placeholder.
 */
import { translate } from '@/i18n';
import { Row } from '@/ui/classic/Row';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import type { ForumPost } from '../posts/records';
import { Layouts } from './Layouts';
import { LeadPost } from './LeadPost';

export interface PostsProps {
  posts: ForumPost[];
  loading?: boolean;
  error?: string | null;
  /** One of `Layouts`. */
  itemLayout?: (typeof Layouts)[keyof typeof Layouts];
  enlargeFirstItem?: boolean;
  /**
   * Heeded by the enlarged first post only; the item layouts are not told of it.
   */
  notShowCoverImage?: boolean;
  hideMeta?: boolean;
  /** As many as are on their way. */
  perPage?: number;
}

/** The posts themselves, or what stands in their place. */
export function Posts({
  posts,
  loading,
  error,
  itemLayout: Item = Layouts.DEFAULT,
  enlargeFirstItem,
  notShowCoverImage,
  hideMeta,
  perPage = 10,
}: PostsProps) {
  // Posts that are there stay in view while others load or after a failure.
  if (posts.length === 0) {
    if (loading) return <Skeleton rows={perPage} rowHeight={80} />;
    // After a failure it is unknown whether there are posts, so the box saying there are none is
    // held back.
    return error ? null : <EmptyBox title={translate('forum_no_posts')} />;
  }
  return (
    <Row {...(Item === Layouts.DEFAULT ? { noGutter: true } : { verticalSpacing: 'lg' })}>
      {posts.map((post, index) =>
        enlargeFirstItem && index === 0 ? (
          <LeadPost key={post.id} post={post} index={index} hideMeta={hideMeta} hasCover={!notShowCoverImage} />
        ) : (
          <Item key={post.id} post={post} index={index} hideMeta={hideMeta} />
        ),
      )}
    </Row>
  );
}
