/*
 * Lists a few related posts as links under a heading. The heading and its rule stay even when no
 * post is left to list.
 */
import { View } from 'react-native';
import { translate } from '@/i18n';
import { Hr } from '@/ui/classic/Hr';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { VText } from '@/ui/kit/VText';
import { RootLink } from '@/ui/shared/RootLink';
import { getPostDetailsToParams } from '../posts';
import type { WholePost } from '../posts/records';

const MOST = 4;

/** What to read next. */
export function RelatedPosts({ post }: { post: Pick<WholePost, 'id' | 'related_posts'> }) {
  // The post itself is removed before the list is cut. Of five entries that include it, four
  // remain, while cutting first could leave three. A missing list counts as empty.
  const others = (post.related_posts ?? []).filter(({ id }) => id !== post.id).slice(0, MOST);
  return (
    <View>
      <VText heading={2} testID="related-posts-title" size={16} color="text600" bold transform="uppercase">
        {translate('related_posts')}
      </VText>
      <Hr size="sm" />
      {others.length > 0 && (
        <VerticalLayout itemSpacing="lg">
          {others.map(other => (
            <RootLink key={other.id} isTarget testID="related-post" to={getPostDetailsToParams(other)}>
              {`• ${other.title}`}
            </RootLink>
          ))}
        </VerticalLayout>
      )}
    </View>
  );
}
