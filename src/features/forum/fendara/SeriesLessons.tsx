/*
 * Loads the first posts of one series when it appears or its id changes, and shows them below a
 * title that links to the whole series. The list gets the same `load` for its reload, and whatever
 * else `usePostsOfSeries` returns is passed straight through to it.
 */
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { Box } from '@/ui/kit/Box';
import { RootLink } from '@/ui/shared/RootLink';
import type { PostSeries } from '../posts/records';
import { Layouts, PostsListView, SectionTitle } from '../posts-list';
import { loadPostsBySeries, usePostsOfSeries } from '../series';

/**
 * Used for the request, the cut and the list's page size, so that the three agree.
 */
const COUNT = 3;

/** The first lessons of a series, and the way to all of them. */
export function SeriesLessons({ name, series: { id, slug } }: { name: string; series: PostSeries }) {
  const dispatch = useDispatch();
  const load = () => void dispatch(loadPostsBySeries({ seriesId: id, perPage: COUNT }));
  useEffect(load, [id]);
  // The cut below keeps the block at three posts even if more are held for the series.
  const { posts, ...state } = usePostsOfSeries(id);
  return (
    <Box backgroundColor="white" padding="4x" style={{ gap: 12 }}>
      <RootLink isTarget variant="none" to={{ type: 'root.seriesDetails', payload: { id, canonical: slug } }}>
        <SectionTitle level={2}>{name}</SectionTitle>
      </RootLink>
      <PostsListView
        {...state}
        posts={posts.slice(0, COUNT)}
        perPage={COUNT}
        itemLayout={Layouts.THUMBNAIL}
        onReload={load}
      />
    </Box>
  );
}
