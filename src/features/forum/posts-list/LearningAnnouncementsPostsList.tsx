import { useContext } from 'react';
import { useDispatch } from 'react-redux';
import { useUpdate } from '@/core/hooks';
import { useOpenPage } from '@/navigation';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { loadPosts, usePostsOf } from '../posts';
import { PostsListView, type PostsListViewProps } from './PostsListView';

interface Props extends Omit<PostsListViewProps, 'posts' | 'loading' | 'error' | 'meta' | 'onLoad'> {
  postGroup: string;
  /** The list is a short part of a page about several groups. */
  isTabAll?: boolean;
  /** Shows the first posts only. */
  hidePagination?: boolean;
}

/** The posts of one group. */
export function LearningAnnouncementsPostsList({ postGroup, isTabAll, hidePagination, perPage, ...list }: Props) {
  const dispatch = useDispatch();
  const { posts = [], loading, error, meta } = usePostsOf(postGroup) ?? { loading: true };
  const load = (params: object) => dispatch(loadPosts({ ...params, group: postGroup, perPage, isTabAll }));

  // A page that covered this one may have left its own, shorter or longer, list of the group.
  const page = useOpenPage();
  const isFocused = useContext(FocusedContext);
  useUpdate(() => {
    if (isFocused && !hidePagination && meta && meta.per_page !== (perPage ?? 10)) load({ page, initial: true });
  }, [isFocused]);

  return (
    <PostsListView
      {...list}
      perPage={perPage}
      posts={hidePagination ? posts.slice(0, perPage) : posts}
      loading={loading}
      error={error}
      meta={hidePagination ? null : meta}
      // The number in the address is that of the page's long list.
      pageKey={hidePagination ? `${postGroup}_page` : undefined}
      onLoad={load}
    />
  );
}
