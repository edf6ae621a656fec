/*
 * Connects the pinned posts in the store to their view. The wrapper receives the list's state and
 * a load callback, which dispatches the request. The answer comes back through the slice and draws
 * the posts.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { type LoadedList, withLoading } from '@/navigation';
import { useLgScreen } from '@/ui/kit/config/screens';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import type { ForumPost } from '../posts/records';
import { loadPinnedPosts } from './actions';
import { CryptoJourneyPostsView } from './CryptoJourneyPostsView';
import { pinnedPostsSlice } from './slice';

const LoadedPosts = withLoading({ displayWhileLoading: true })<LoadedList & { posts: ForumPost[] }>(
  ({ posts, loading }) => {
    // What stands below keeps its place when they come.
    const rowHeight = useLgScreen() ? 134 : 243;
    // The skeleton appears only while there is nothing to show. A reload keeps the earlier posts
    // in the slice, so they stay on screen until the new ones arrive.
    if (loading && posts.length === 0) return <Skeleton rows={3} rowHeight={rowHeight} />;
    return <CryptoJourneyPostsView posts={posts} />;
  },
);

/** What the operator wants everybody to read. */
export function PinnedPosts() {
  const dispatch = useDispatch();
  const { loading, ...list } = useSelector(pinnedPostsSlice.select);
  // Before the first request the slice is empty and not loading, which looks just like a finished
  // load without posts. Counting "not asked yet" as loading keeps the two apart.
  const [isAsked, setAsked] = useState(false);
  const load = () => {
    setAsked(true);
    dispatch(loadPinnedPosts());
  };
  return <LoadedPosts {...list} loading={loading || !isAsked} onLoad={load} />;
}
