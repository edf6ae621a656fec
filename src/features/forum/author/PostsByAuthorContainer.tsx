/*
 * Takes the author from the address, picks that author's list from the store and hands both to the
 * view, whose wish to load goes back as an action with the author added.
 */
import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '@/core/store';
import type { PageProps } from '@/navigation';
import { loadPostsByAuthor } from './actions';
import { PostsByAuthorView } from './PostsByAuthorView';
import { OPERATOR, postsListByAuthorSlice } from './slice';

/**
 * Stands in until the store has an entry for the author. It says loading, so that the view does
 * not take an unasked list for an empty one.
 */
const notAsked = { posts: [], loading: true, error: null };

export function PostsByAuthorContainer({ match: { params } }: Pick<PageProps, 'match'>) {
  const dispatch = useDispatch();
  // Lists are held under lower case, so 'Linh' and 'linh' in the address share one list and one
  // request.
  const author = String(params.author ?? OPERATOR).toLowerCase();
  const list = useSelector((state: RootState) => postsListByAuthorSlice.select(state)[author]) ?? notAsked;
  return (
    <PostsByAuthorView
      // Another author has another list.
      key={author}
      {...list}
      author={author}
      onLoad={asked => dispatch(loadPostsByAuthor({ ...asked, author }))}
    />
  );
}
