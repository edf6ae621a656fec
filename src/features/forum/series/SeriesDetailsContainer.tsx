/*
 * Brings together what the page of one series needs from two places in the store: its posts, filed
 * under the id from the address, and its record, found in the list of all series. That list is
 * loaded by the section at the foot of the view, so the posts may be there before the name and
 * picture are.
 */
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { setDynamicTitle } from '@/core/env/actions';
import type { PageProps } from '@/navigation';
import { isNativeApp } from '@/platform/target';
import { useNotIndexed } from '@/platform/useNotIndexed';
import { loadPostsBySeries } from './actions';
import { PostsSeriesDetailsView } from './PostsSeriesDetailsView';
import { SeriesHead } from './SeriesHead';
import { usePostSeries, usePostsOfSeries } from './slices';

export function SeriesDetailsContainer({ match: { params } }: Pick<PageProps, 'match'>) {
  const dispatch = useDispatch();
  const { id, label } = params;
  const details = usePostsOfSeries(id);
  const all = usePostSeries();
  // The address gives the id as text and the record as a number, so "12" has to match 12.
  const series = all.find(one => String(one.id) === String(id));
  // A failed request alone could be a passing fault, and an empty list may just not be loaded yet;
  // only together with a filled list that lacks the id do they mean that the series is gone.
  const isGone = Boolean(details.error) && all.length > 0 && !series;
  useNotIndexed(isGone);
  // Depends on the name and not the record, so a reloaded list with the same name sets no title
  // again.
  useEffect(() => {
    if (series && !isNativeApp) dispatch(setDynamicTitle(series.name)); // a phone's header has less room
  }, [dispatch, series?.name]);
  return (
    <>
      {series && <SeriesHead series={series} posts={details.posts} />}
      <PostsSeriesDetailsView
        {...details}
        {...{ id, label, series, isGone }}
        onLoadPostsList={() => void dispatch(loadPostsBySeries({ seriesId: id, label }))}
      />
    </>
  );
}
