/*
 * Shows up to three posts of one forum series, chosen by matching the operator's slugs against the
 * loaded list of series. The list is asked for once, when this is first drawn; the posts follow as
 * soon as a match gives an id. "Load more" opens the forum instead of fetching a further page.
 */
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useServerEnv } from '@/core/env';
import { useStateGo } from '@/core/location';
import { CryptoJourneyPostsView } from '@/features/forum/pinned';
import { loadPostSeriesList, loadPostsBySeries, usePostSeries, usePostsOfSeries } from '@/features/forum/series';

const POSTS = 3;

/** The beginning of the first series that the operator has chosen for this page. */
export function CryptoJourneyForum() {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const slugs = useServerEnv('kovra_series_slugs', []);
  // The order of the loaded list decides, not that of the slugs: with others, second, first loaded
  // and the slugs first, second, it is "second" that is shown.
  const seriesId = usePostSeries().find(({ slug }) => slugs.includes(slug))?.id;
  const { posts } = usePostsOfSeries(seriesId ?? '');
  useEffect(() => void dispatch(loadPostSeriesList()), []);
  useEffect(() => {
    // Until the list of series is there, or when no slug matches, there is no id and nothing is
    // asked.
    if (seriesId) dispatch(loadPostsBySeries({ seriesId, perPage: POSTS }));
  }, [seriesId]);
  const openForum = () => stateGo({ type: 'root.landing', payload: { mode: 'forum' } });
  return <CryptoJourneyPostsView posts={posts} hasLoadMore={posts.length > 0} onLoadMore={openForum} />;
}
