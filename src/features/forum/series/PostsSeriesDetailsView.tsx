import { useEffect } from 'react';
import { translate } from '@/i18n';
import { PAGE_HEADING } from '@/ui/base/pageHeading';
import { Section } from '@/ui/classic/Section';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { Box } from '@/ui/kit/Box';
import { VText } from '@/ui/kit/VText';
import type { ForumPost, PostSeries } from '../posts/records';
import { PostsListView } from '../posts-list';
import { PostSeriesSection } from './PostSeriesSection';

interface Props {
  id: string;
  label?: string;
  /** Absent until the list of all series is there. */
  series?: PostSeries;
  posts: ForumPost[];
  loading: boolean;
  error: string | null;
  onLoadPostsList(): void;
}

/** The posts of a series, and the way to the others. */
export function PostsSeriesDetailsView({ id, label, series, posts, loading, error, onLoadPostsList }: Props) {
  useEffect(onLoadPostsList, [id, label]);
  return (
    <Section size="sm">
      <VerticalLayout itemSpacing="xxl" testID="post-series-details">
        <Box backgroundColor="white" padding="4x" style={{ gap: 12 }}>
          <VText heading={series ? undefined : PAGE_HEADING} size={32} bold>
            {translate('post')}
          </VText>
          {series && (
            <VText heading={PAGE_HEADING} type="h4">
              {series.name}
            </VText>
          )}
          <PostsListView
            enlargeFirstItem
            hideMeta
            posts={posts}
            loading={loading}
            error={error}
            onReload={onLoadPostsList}
          />
        </Box>
        <PostSeriesSection />
      </VerticalLayout>
    </Section>
  );
}
