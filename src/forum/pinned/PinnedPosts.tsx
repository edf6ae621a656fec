/*
 * Connects the pinned posts' slice to their view: the slice's state is spread into the wrapped
 * view, and `onLoad` dispatches the request that fills it.
 */
import { useDispatch, useSelector } from 'react-redux';
import { type LoadedList, withLoading } from '@/navigation';
import type { ForumPost } from '../posts/records';
import { loadPinnedPosts } from './actions';
import { CryptoJourneyPostsView } from './CryptoJourneyPostsView';
import { pinnedPostsSlice } from './slice';

/**
 * Wrapped once, outside the component; wrapping during a render would make a new component type
 * each time, and React would mount it afresh.
 */
const LoadedPosts = withLoading()<LoadedList & { posts: ForumPost[] }>(CryptoJourneyPostsView);

/** What the operator wants everybody to read. */
export function PinnedPosts() {
  const dispatch = useDispatch();
  return <LoadedPosts {...useSelector(pinnedPostsSlice.select)} onLoad={() => dispatch(loadPinnedPosts())} />;
}
