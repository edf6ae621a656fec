import { useEffect } from 'react';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { Container } from '@/ui/base/Container';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { Box } from '@/ui/kit/Box';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { getPostGroupToParams } from '../posts';
import type { ForumPost, PostSeries } from '../posts/records';
import { PostsListView } from '../posts-list';
import { PostSeriesSection } from './PostSeriesSection';

const allSeries = getPostGroupToParams('all');

interface Props {
  id: string;
  label?: string;
  /** Absent until the list of all series is there. */
  series?: PostSeries;
  /** No series has this id: trying again would not help, and the others stand below. */
  isGone: boolean;
  posts: ForumPost[];
  loading: boolean;
  error: string | null;
  onLoadPostsList(): void;
}

/** The posts of a series, and the way to the others. */
export function PostsSeriesDetailsView({ id, label, series, isGone, posts, loading, error, onLoadPostsList }: Props) {
  useEffect(onLoadPostsList, [id, label]);
  return (
    <Container>
      <PageHead isLong={!!series} title={series?.name ?? translate('forum')} back={allSeries} />
      <VerticalLayout itemSpacing="xxl" testID="post-series-details">
        <Box backgroundColor="white" padding="4x">
          {isGone ? (
            <EmptyBox title={translate('ui_not_there')} />
          ) : (
            <PostsListView
              enlargeFirstItem
              hideMeta
              posts={posts}
              loading={loading}
              error={error}
              onReload={onLoadPostsList}
            />
          )}
        </Box>
        <PostSeriesSection />
      </VerticalLayout>
    </Container>
  );
}
