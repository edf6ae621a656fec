/*
 * Derives a post group from the alias in the location, reads that group's list from the slice and
 * hands it to a withLoading wrapper. The wrapper's onLoad dispatches the request; saga and slice
 * then fill the list under the same group name, where the selector finds it.
 */
import { Fragment } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '@/core/store';
import { translate } from '@/i18n';
import { type LoadedList, useLocationStateParams, withLoading } from '@/navigation';
import { Hr } from '@/ui/classic/Hr';
import { UnderlinedTitle } from '@/ui/classic/UnderlinedTitle';
import { Box } from '@/ui/kit/Box';
import { VText } from '@/ui/kit/VText';
import { getPostGroupByAlias } from '../posts';
import type { ForumPost } from '../posts/records';
import { loadTopPosts } from './actions';
import { topPostsSlice } from './slice';
import { TopPost } from './TopPost';

/**
 * An empty list renders nothing, not even the heading.
 */
const TopPostsList = withLoading({ displayWhileLoading: true })<LoadedList & { posts: ForumPost[] }>(
  ({ posts }) =>
    posts.length > 0 && (
      <Box testID="top-posts" backgroundColor="white" padding="4x">
        <VText heading={2} type="h5">
          <UnderlinedTitle text={translate('top_post')} />
        </VText>
        {posts.map((post, index) => (
          <Fragment key={post.id}>
            {index > 0 && <Hr size="sm" />}
            <TopPost post={post} position={index + 1} />
          </Fragment>
        ))}
      </Box>
    ),
);

/**
 * Stands in for a group without an entry in the slice. It says loading, so a list not yet
 * requested doesn't pass for an empty one.
 */
const notAsked = { posts: [], loading: true, error: null };

/** The most read posts of the group whose page is open. */
export function TopPosts() {
  const dispatch = useDispatch();
  const { alias } = useLocationStateParams();
  const group = getPostGroupByAlias(alias as string | undefined);
  const list = useSelector((state: RootState) => topPostsSlice.select(state)[group]) ?? notAsked;
  // The key mounts the wrapper anew when the group changes, so one group's loading state isn't
  // carried over to the next.
  return <TopPostsList key={group} {...list} pageKey="top_page" onLoad={() => dispatch(loadTopPosts({ group }))} />;
}
