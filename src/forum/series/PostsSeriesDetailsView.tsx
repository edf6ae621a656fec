/*
 * Shows the posts of one series under its name, followed by the section with all series. It holds
 * no state: the posts, the loading flag and the error come from outside, and the view only says
 * when to load. The heading waits for `series`, while the posts can already be shown without it.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { translate } from '@/i18n';
import { PlainText } from '@/ui/components/PlainText';
import { Section } from '@/ui/components/Section';
import { VerticalLayout } from '@/ui/components/VerticalLayout';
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
  /**
   * Null when there is nothing to report; the list gets it together with the means to load again.
   */
  error: string | null;
  /**
   * Serves both the first load and a reload from the list. It is passed to the effect directly, so
   * it must not return a value: React would take that for a cleanup function.
   */
  onLoadPostsList(): void;
}

/** The posts of a series, and the way to the others. */
export function PostsSeriesDetailsView({ id, label, series, posts, loading, error, onLoadPostsList }: Props) {
  // Loads on mount and again when another series is opened in the same view. The callback is left
  // out of the dependencies, since a parent that makes a new one on each render would otherwise
  // start a load every time.
  useEffect(onLoadPostsList, [id, label]);
  return (
    <Section size="sm">
      <VerticalLayout itemSpacing="xxl" testID="post-series-details">
        <View>
          <PlainText size={32} bold color="base">
            {translate('post')}
          </PlainText>
          {series && (
            <VText heading={1} type="h4">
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
        </View>
        <PostSeriesSection />
      </VerticalLayout>
    </Section>
  );
}
